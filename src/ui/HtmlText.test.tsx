/*
 * Renders markup through HtmlText and checks the resulting host views rather than snapshots. The
 * helpers at the top flatten a view's style, merge it with those of its ancestors, gather its
 * words and pick out values that break the layout. The sample tests apply these to whole pieces of
 * markup, and the later ones pin single rules: reading order, kept styling, paragraph settings,
 * text direction and link presses.
 */
import { StyleSheet, type TextStyle } from 'react-native'
import { fireEvent, screen } from '@testing-library/react-native'
import { renderInApp } from '@/testing/inApp'
import { heavy, samples } from '../../e2e/markup'
import { refusalsOf } from '../../e2e/phone/refusals'
import { HtmlText } from './HtmlText'

type View = NonNullable<typeof screen.root>

/**
 * Flattening a missing style gives undefined, so the empty object lets callers spread and list the
 * result.
 */
const styleOf = (view: View): TextStyle => StyleSheet.flatten(view.props.style) ?? {}

/** Nested texts hand their styles on, so the nearest one that says anything holds. */
const lookOf = (view: View | null): TextStyle => (view ? { ...lookOf(view.parent), ...styleOf(view) } : {})

const textOf = (view: View | string): string =>
  typeof view === 'string' ? view : view.children.map(textOf).join('')

/** What would move a view out of its place, or make it wider than a small phone. */
const strayIn = (style: TextStyle) =>
  Object.entries(style)
    .filter(([name, value]) =>
      typeof value === 'number'
        ? value < 0 || (value > 280 && /^(width|margin|padding|top|left|right|bottom)/.test(name))
        : name === 'transform' || value === 'absolute',
    )
    .filter(([name]) => name !== 'width' || style.maxWidth !== '100%')

// The first entry of a sample is its markup, and the rest are words that must be readable in it.
test.each(samples.map(([html, ...words]) => ({ html, words })))(
  '$words can be read, and stay in their box',
  async ({ html, words }) => {
    await renderInApp(<HtmlText html={html} />)

    const styles = screen.container.queryAll(() => true).map(styleOf)
    expect(styles.flatMap((style) => refusalsOf({ ...style }))).toEqual([])
    // A width above 280 passes only beside a maxWidth of 100%, which lets it shrink; negative
    // numbers fail under any name.
    expect(styles.flatMap(strayIn)).toEqual([])

    // Pictures fail before the words are sought, so the words must be readable without them.
    for (const picture of screen.container.queryAll(({ props }) => Boolean(props.source)))
      await fireEvent(picture, 'error', { nativeEvent: { error: 'Not found' } })
    for (const word of words) {
      const look = lookOf(screen.getAllByText(word, { exact: false })[0]!)
      expect(look.fontSize).toBeGreaterThanOrEqual(11)
      expect(look.lineHeight).toBeGreaterThan(1.2 * look.fontSize!)
      // Where no ancestor sets a background, the words are taken to stand on white.
      expect(look.color).not.toBe(look.backgroundColor ?? '#ffffff')
      expect(look.height).toBeUndefined()
    }
  },
)

test.each(heavy.map(([html, word]) => ({ html, word: word! })))(
  '$word is drawn at once',
  async ({ html, word }) => {
    const began = performance.now()
    await renderInApp(<HtmlText html={html} />)
    expect(performance.now() - began).toBeLessThan(5000)
    expect(screen.getByText(word, { exact: false })).toBeOnTheScreen()
  },
)

test.each([
  ['<ol><br><li>One</li><ul><li>Inner</ul><li>Two</li>&nbsp;</ol>', ['1.', 'One', 'Inner', '2.', 'Two']],
  ['<b style="display:block">Layla</b><b style="display:block">Reception</b>', ['Layla', 'Reception']],
  ['<div style="display:none"><div>Read</div>all</div><p hidden>about</p><style>b {}</style>Pool', ['Pool']],
])('%p reads %p', async (html, lines) => {
  await renderInApp(<HtmlText html={html} />)
  // Only outermost texts count, since textOf already gathers the nested ones and their words would
  // appear twice.
  const paragraphs = screen.container.queryAll(
    ({ type, parent }) => type === 'Text' && parent?.type !== 'Text',
  )
  // Trimming also removes non-breaking spaces, so the stray break and blank in the first list add
  // no line.
  expect(paragraphs.map((paragraph) => textOf(paragraph).trim()).filter(Boolean)).toEqual(lines)
})

// The expected values are converted: 12pt times 4/3 is 16, and 200 in hex is c8.
test.each([
  [
    '<table><tr><td bgcolor="#123456"><font color="white">Words</table>',
    { color: '#ffffff', backgroundColor: '#123456' },
  ],
  [
    '<p style="color:rgb(200, 0, 0);font-size:12pt;text-align:center">Words',
    { color: '#c80000', fontSize: 16, textAlign: 'center' },
  ],
  ['<p dir="rtl">Words', { textAlign: 'right', writingDirection: 'rtl' }],
])('what is harmless in %p is kept', async (html, look) => {
  await renderInApp(<HtmlText html={html} />)
  expect(lookOf(screen.getByText('Words'))).toMatchObject(look)
})

test.each([
  ['page', { marginTop: 6, textAlign: 'left' }],
  ['description', { marginTop: 6, textAlign: 'justify' }],
  ['value', { marginTop: 0, textAlign: 'left' }],
] as const)('a paragraph of a %s is set with %p', async (look, setting) => {
  await renderInApp(<HtmlText html="<p>One</p><p>Two</p>" look={look} />)
  // The second paragraph is measured because the gap shows in its top margin.
  expect(lookOf(screen.getByText('Two'))).toMatchObject(setting)
})

test('a phone number among Arabic words stands at their side, in its own order', async () => {
  await renderInApp(<HtmlText html="<p>الوقت</p><p>800 123</p>" />)
  expect(lookOf(screen.getByText('800 123'))).toMatchObject({ textAlign: 'right', writingDirection: 'ltr' })
})

test('of a link around blocks, only the words can be pressed', async () => {
  const onLink = jest.fn()
  // The escape puts a real line break inside the address; URL parsing drops it before onLink is
  // called.
  const html = '<a href="https://example.com/\na"><div style="height:150px">&nbsp;</div><p>Book</p></a>'
  await renderInApp(<HtmlText html={html} onLink={onLink} />)
  const links = screen.container.queryAll(({ props }) => Boolean(props.onPress ?? props.onClick))
  // Exactly one pressable view may exist, so the tall blank block must carry no handler.
  expect(links).toEqual([screen.getByRole('link', { name: 'Book' })])
  await fireEvent.press(links[0]!)
  expect(onLink).toHaveBeenCalledWith('https://example.com/a')
})
