/*
 * Feeds markup to both readers: one joins everything into a single line, the other keeps the line
 * ends. The expected texts also fix which tags vanish with their content and which leave a gap.
 */
import { plainLines, stripHtmlTags } from './stripHtmlTags'

// Entities are decoded once, after the tags are gone: "&#60;b&#62;" ends as the words "<b>", and
// "&amp;lt;" stops at "&lt;". A text without tags keeps its typed line end.
test.each([
  ['', null],
  ['<p class="a">Pool<br/>closed</p>', 'Pool closed'],
  [
    '<p>Dear residents,</p>\n<p>Join us for food &amp; music. It&rsquo;s <b>f</b>ree&nbsp;</p>',
    'Dear residents, Join us for food & music. It’s free',
  ],
  ['<TABLE><tr><td>Pool</td><td>6:00</td></tr></TABLE>', 'Pool 6:00'],
  [
    '<!--[if mso]><xml><w:View>Normal</w:View></xml><![endif]--><style>p > b { margin: 0 }</style><p><![if !supportLists]>1. <![endif]>Bring\na towel<o:p></o:p></p>',
    '1. Bring a towel',
  ],
  ['It&#39;s &#128512;&nbsp;&#x41;', "It's 😀 A"],
  ['&#60;b&#62; &amp;lt;', '<b> &lt;'],
  ['2 <> 3, 2 < 3 and 4 > 3', '2 <> 3, 2 < 3 and 4 > 3'],
  ['The tap drips.\nSee example.com/?a=1&region=2', 'The tap drips.\nSee example.com/?a=1&region=2'],
  ['<div style="max-height:0; DISPLAY: none">Read <b>all</b></div><p style="mso-display:none">Pool', 'Pool'],
  ['<svg><text>Logo</text></svg><svg /><select><option>One</select>Pool', 'Pool'],
  ['<a title="More > Pool" href="a">Pool</a> <b class=a">closed</b>', 'Pool closed'],
  ['<!-->Pool <!--[if !mso]><!-->closed<!--<![endif]--><![CDATA[ a ]]>', 'Pool closed'],
  ['&#99999999999;', '\ufffd'],
])('markup %p reads %p', (markup, text) => {
  expect(stripHtmlTags(markup)).toBe(text)
})

// Three breaks in a row come out as two line ends, hence one empty line. Typed line ends count
// beside "</b>", but not beside a block tag.
test.each([
  ['<p>Please send:</p>\n<ul>\n <li>Passport</li>\n <li>Visa</li>\n</ul>', 'Please send:\nPassport\nVisa'],
  ['Unit 12<br />\r\n500 AED is <b>d</b>ue', 'Unit 12\n500 AED is due'],
  ['<b>Please send:</b>\r\nPassport\n\nThank  you', 'Please send:\nPassport\n\nThank you'],
  ['<br>Dear Mariam,<br><br><br>It&rsquo;s done<p>&nbsp;</p>', 'Dear Mariam,\n\nIt’s done'],
])('markup %p keeps its lines where it is shown whole', (markup, text) => {
  expect(plainLines(markup)).toBe(text)
})
