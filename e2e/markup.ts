// What neighbours and mail programs write. In each sample, every one of `words` has to be readable.

const nested = (depth: number, open: string, words: string) => open.repeat(depth) + words
/**
 * Leaves the cells open, as HTML allows: `cells('td', '6:00', '')` gives `<tr><td>6:00<td></tr>`,
 * so an empty text still takes up its column.
 */
const cells = (tag: string, ...texts: string[]) =>
  `<tr>${texts.map((text) => `<${tag}>${text}`).join('')}</tr>`

/**
 * Markup that could hide its words, push them out of the box or upset a parser. Sizes of zero,
 * white or clear colours and far offsets make text vanish. `nested` repeats a tag without closing
 * it, so sizes multiply: 40 levels of 1% leave next to nothing. `constructor` stands where a
 * colour, a list style or a tag is looked up by name, since plain objects inherit a property of
 * that name. As a number, 1e400 overflows to Infinity. 3888 is MMMDCCCLXXXVIII, the longest Roman
 * numeral below 4000, here indented three times.
 */
const hostile: [markup: string, ...words: string[]][] = [
  ['<p style="font-size:0">No size</p><p style="font:0/0 a">No font</p>', 'No size', 'No font'],
  ['<p style="font-size:0%">No share</p><p style="font-size:auto">Any size</p>', 'No share', 'Any size'],
  ['<p style="letter-spacing:2%;line-height:0;border-top-width:auto;opacity:0">Spaced</p>', 'Spaced'],
  [
    '<a href="https://example.com/trap"><div style="transform:translateY(-150px);height:150px"></div></a>' +
      '<a href="https://example.com/trap" style="position:absolute;top:-150px;margin:-150px">Trap</a>',
    'Trap',
  ],
  [
    '<div style="width:700px;min-width:700px;padding-left:600px;text-align:right">Far right</div>',
    'Far right',
  ],
  ['<p style="color:#fff">White</p><p style="color:transparent">Clear</p>', 'White', 'Clear'],
  [
    '<p style="background:#3d3936">Dark ground</p><font color=constructor size=99>Odd</font>',
    'Dark ground',
    'Odd',
  ],
  [`<div>${nested(40, '<span style="font-size:9999em">', 'Huge')}</div>`, 'Huge'],
  [`<div>${nested(40, '<span style="font-size:1%">', 'Tiny')}</div>`, 'Tiny'],
  [`<div>${nested(12, '<blockquote><ul><li>', 'Indented')}</div>`, 'Indented'],
  [`<div>${nested(12, '<table><tr><td>a<td>b<tr><td>c<td>', 'Boxed')}</div>`, 'Boxed'],
  [`<section>${nested(1000, '<div><b>', 'Deep')}</section>`, 'Deep'],
  ['<ol start="1e400" style="list-style-type:constructor"><li>Counted</ol>', 'Counted'],
  ['<table><tr><td colspan=9999 rowspan=-1>Wide<td>cell<tr><td>of<td>a grid</table>', 'Wide', 'a grid'],
  ['<img src="https://localhost:1/a.png" width=9999 height=3 alt="Lost"><img width=0 height=0>', 'Lost'],
  ['<p style="font-size:0"><b style="font-size:14px">Two</b> <i>words</i></p>', 'Two words'],
  [`<div style="font-size:28px">${nested(3, '<ol type=I start=3888><li>', 'Roman')}</div>`, 'Roman'],
  ['<video src="a.mp4">Watch it online</video><textarea>Typed</textarea>', 'Watch it online', 'Typed'],
  ['<form><label>Your name <input></label><constructor>Unknown</constructor></form>', 'Your name', 'Unknown'],
]

/**
 * Layouts as mail programs and people produce them: tables as page frames, conditional comments,
 * unknown tags such as `o:p`, omitted end tags, lists placed directly in lists, and right-to-left
 * text. Some words test more than their presence. `10.` is the marker of the second item in a list
 * that starts at 9. `22:00` stands in a row whose first column is taken by the `rowspan` above.
 * The management's line follows `</html>` and still has to show.
 */
const ordinary: typeof hostile = [
  [
    `<!DOCTYPE html><html><head><title>News</title><style>td { color: red }</style></head><body bgcolor="#f4f4f4">
    <div style="display:none">Read all about it</div>
    <table width="640" align="center" style="width:640px" bgcolor="#ffffff">
      <tr><td colspan="3" bgcolor="#123456" align="center" style="padding:40px">
        <h1 style="color:#fff;line-height:10px">What happens at the harbour this month</h1></td></tr>
      <tr><td colspan="3" style="font-size:0;line-height:0" height="20">&nbsp;</td></tr>
      <tr><td width="300"><h3>Pool</h3><p>New tiles and warmer water, every day.</p></td><td width="40">&nbsp;</td>
        <td width="300"><h3>Market</h3><p>Food &amp; music on the promenade.</p></td></tr>
      <tr><td colspan="3" align="center"><table><tr><td bgcolor="#EF6A00">
        <a href="https://example.com/book" style="color:white;text-decoration:none"><b>Book a stall</b></a>
      </td></tr></table></td></tr>
    </table></body></html><p>Sent by the management</p>`,
    'What happens at the harbour this month',
    'Food & music on the promenade.',
    'Book a stall',
    'Sent by the management',
  ],
  [
    `<!--[if gte mso 9]><xml><w:View>Normal</w:View></xml><![endif]-->
    <p class=MsoNormal style='margin:0cm;text-indent:-18.0pt;line-height:107%'><span style='font-size:11.0pt;
    font-family:"Calibri",sans-serif;color:windowtext;background:white'>Dear residents, the water is
    off on <b>Monday</b> <i>from nine</i> <s>to noon</s> <span style='background:yellow'>to one</span>.<o:p></o:p></span></p>
    <table border=1 style='width:480.0pt'><tr style='height:18px'><th><th>Opens<th>Closes</tr>
      <tr style='height:18px'><td rowspan=2>Pool deck with the family pool<td>6:00<td>12:00</tr>
      ${cells('td', '14:00', '22:00')}</table>
    <ol start=9><li><p>Close the taps before you leave the flat</p><li>Keep a bucket<ul><li>or two</ul></ol>
    <hr><div>Kind regards,<br>Layla</div><div><br></div><div>Reception</div>`,
    'Dear residents, the water is off on',
    'Pool deck with the family pool',
    '10.',
    '22:00',
    'or two',
  ],
  [
    '<ol type=a><br><li>Rinse</li><ul><li>twice</li></ul><li>Dry</li>&nbsp;</ol><ul><ul><li>Set in</ul></ul>',
    'twice',
    'Set in',
  ],
  [
    `<table>${cells('th', 'Class', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday')}
    ${cells('td', 'Yoga', '7:00', '', '7:00', '', 'At sunset')}</table>`,
    'Yoga',
    'At sunset',
  ],
  [
    `<h3>السكان الأعزاء</h3><p>سيتم إغلاق المسبح يوم الاثنين للصيانة من الساعة 9:00 حتى الظهر، ونعتذر عن الإزعاج.</p>
    <ol dir="rtl"><li>أغلقوا الصنابير</li><li>اتصلوا <a href="tel:800123">بالاستقبال</a></li></ol>
    <table dir="rtl">${cells('th', 'اليوم', 'الوقت')}${cells('td', 'الثلاثاء', '6:00')}</table>`,
    'السكان الأعزاء',
    'أغلقوا الصنابير',
    'الثلاثاء',
  ],
]

/**
 * As a number this is about 1.1e119, far beyond any colour channel yet still finite. `heavy` puts
 * it into all four channels of a colour whose bracket is not closed.
 */
const digits = '1'.repeat(120)

/** Each took from seconds to minutes to draw. They would drown the others, so they stand alone. */
export const heavy: typeof hostile = [
  [`<p style="color:rgba(${digits},${digits},${digits},${digits}">Long colour`, 'Long colour'],
  [nested(300_000, '<b>', 'Very deep &lt;b&gt;'), 'Very deep <b>'],
  [nested(100_000, '<p>a', 'Many'), 'Many'],
  [nested(60, '<div>', `<p style="${';'.repeat(300_000)}">Long style`), 'Long style'],
  [nested(200_000, ' ', 'Far'), 'Far'],
  [
    `<a href="https://example.com/${'é'.repeat(200_000)}">${nested(500, '<i>a</i>', 'Long link')}`,
    'Long link',
  ],
]

/**
 * Ordinary samples come first because the joined text lets tags that one sample leaves open run on
 * into the next. This way no ordinary sample ends up inside a hostile one.
 */
export const samples = [...ordinary, ...hostile]

/** All samples as one text, and all words that it has to show. */
export const everyMarkup = samples.map(([markup]) => markup).join('')
/**
 * Drops the markup of each sample and keeps the rest. The test looks for the first place where a
 * word occurs, so a new word should not be part of an earlier sample's text.
 */
export const everyWord = samples.flatMap(([, ...words]) => words)
