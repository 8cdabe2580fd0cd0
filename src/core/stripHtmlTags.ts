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
const inPlaceOf = (_tag: string, name: string) => (isBlockTag(name) || /^br$/i.test(name) ? ' ' : '')

/** Server markup as plain text, to be shown in previews and single lines. A text without tags keeps its lines. */
export function stripHtmlTags(markup?: string | null) {
  if (!markup) return null
  const bare = markup.replace(unread, '').replace(hidden, '').replace(tag, inPlaceOf)
  // Only with its semicolon is it an entity: "?a=1&region=2" holds no "®".
  const words = decodeHTMLStrict(bare).replaceAll('\u00a0', ' ')
  return bare === markup ? words : words.replace(/\s+/g, ' ').trim()
}
