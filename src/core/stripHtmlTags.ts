import { decodeHTMLStrict } from 'entities/decode'
import { isBlockTag } from './isBlockTag'

/** What a page holds besides its words. A word processor leaves much of it in a pasted text. */
export const unreadTags = ['script', 'style', 'title', 'template', 'xml', 'svg', 'select']

const unread = new RegExp(
  String.raw`<!(?=--)[^]*?(?:-->|$)|<(${unreadTags.join('|')})(?=[\s>])(?![^<>]*/>)[^]*?(?:</\1\s*>|$)`,
  'gi',
)
/** As a newsletter hides its opening line. This ends at the first closing tag of the same name. */
const hidden = /<(div|span|p)(?=\s)(?=[^<>]*["';\s=]display\s*:\s*none)[^]*?(?:<\/\1\s*>|$)/gi
/** Within quotes, a ">" does not end it. */
const tag = /<[/!?]?([a-z[][^\s/<>]*)(?:[\s/](?:[^<>"]*(?:"[^<"]*"[^<>"]*)*|[^<>]*))?>/gi

/** Both count as white space, so each ends up in one gap with the blanks around it. */
const [blockEdge, lineBreak] = ['\u2029', '\u2028']
const inPlaceOf = (_tag: string, name: string) =>
  isBlockTag(name) ? blockEdge : /^br$/i.test(name) ? lineBreak : ''

/** The words of markup, with each gap between them written anew. A text without tags keeps its own gaps. */
function plainText(markup: string | null | undefined, writeGap: (gap: string) => string) {
  if (!markup) return null
  const bare = markup.replace(unread, '').replace(hidden, '').replace(tag, inPlaceOf)
  // Only with its semicolon is it an entity: "?a=1&region=2" holds no "®".
  const words = decodeHTMLStrict(bare).replaceAll('\u00a0', ' ')
  return bare === markup ? words : words.replace(/\s+/g, writeGap).trim()
}

/** Server markup as plain text, to be shown in previews and single lines. */
export const stripHtmlTags = (markup?: string | null) => plainText(markup, () => ' ')

/** At most one line stays empty. A new line that is typed beside a tag only lays the markup out. */
function lineEndsIn(gap: string) {
  const count = (mark: string) => gap.split(mark).length - 1
  return Math.min(count(lineBreak) || Math.sign(count(blockEdge)) || count('\n'), 2)
}

/** The same for a text that is shown whole: a block or a line break ends a line. */
export const plainLines = (markup?: string | null) =>
  plainText(markup, (gap) => '\n'.repeat(lineEndsIn(gap)) || ' ')
