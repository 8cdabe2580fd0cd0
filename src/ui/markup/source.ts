// Reads markup as its author wrote it.
import { isDomElement, isDomText, type Element, type Node } from '@native-html/render'
import { unreadTags } from '@/core/stripHtmlTags'

export type Declarations = Partial<Record<string, string>>

/** What an element's `style` says, by property. */
export const declarationsOf = ({ attribs }: Element): Declarations =>
  Object.fromEntries(
    (attribs.style ?? '')
      .toLowerCase()
      .replaceAll('!important', '')
      .split(';')
      .map((declaration) => declaration.split(':', 2).map((part) => part.trim())),
  )

/** What the parser is to leave out, with all that is in it. */
export const isHidden = (node: Node) =>
  isDomElement(node) &&
  (unreadTags.includes(node.name) || 'hidden' in node.attribs || declarationsOf(node).display === 'none')

/** A node and all within it, in reading order. It does not call itself, so no depth is too much. */
function* nodesIn(root: Node) {
  const waiting = [root]
  for (let node = waiting.pop(); node; node = waiting.pop()) {
    if (isDomElement(node)) for (const child of [...node.children].reverse()) waiting.push(child)
    yield node
  }
}

export const wordsOf = (root: Node) =>
  Array.from(nodesIn(root), (node) => (isDomText(node) ? node.data : ' '))
    .join('')
    .replace(/\s+/g, ' ')

const letter = /[a-z\u0590-\u08ff]/i

/** The direction of the first letter, where there is one. */
export function directionOf(root: Node) {
  for (const node of nodesIn(root)) {
    const [first] = (isDomText(node) && letter.exec(node.data)) || []
    if (first) return first > 'z' ? 'rtl' : 'ltr'
  }
  return undefined
}

/** A whole number of at most four digits, as attributes give sizes and counts. */
export const countOf = (written = '') =>
  /^\d{1,4}(\.\d+)?(px)?$/.test(written) ? parseInt(written, 10) : undefined

export interface PictureSource {
  address: string
  label?: string
  width?: number
  height?: number
}

/** The picture that a node shows. The slivers that hold a layout open or count its readers are none. */
export function pictureOf(node: Node): PictureSource | undefined {
  if (!isDomElement(node) || node.name !== 'img') return undefined
  const { attribs } = node
  const css = declarationsOf(node)
  const address = attribs.src?.trim() ?? ''
  const width = countOf(css.width) ?? countOf(attribs.width)
  const height = countOf(css.height) ?? countOf(attribs.height)
  const isSliver = [width, height].some((side) => side !== undefined && side < 3)
  if (isSliver || !/^(https?:\/\/|data:image\/)/i.test(address)) return undefined
  return { address, label: attribs.alt, width, height }
}

function holds(root: Node, isWanted: (node: Node) => unknown) {
  for (const node of nodesIn(root)) if (isWanted(node)) return true
  return false
}

export const hasPicture = (root: Node) => holds(root, pictureOf)

/** Is there anything to see? */
export const isFilled = (root: Node) =>
  holds(root, (node) =>
    isDomText(node) ? node.data.trim() : pictureOf(node) || (isDomElement(node) && node.name === 'hr'),
  )
