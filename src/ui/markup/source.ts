// Reads markup as its author wrote it.
import { isDomElement, isDomText, type Element, type Node } from '@native-html/render'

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

/** Nothing that runs, loads or takes an answer. */
const silent = /^(script|style|title|template|xml|iframe|object|svg|video|audio|select|textarea)$/

export const isShown = (element: Element) =>
  !silent.test(element.name) && !('hidden' in element.attribs) && declarationsOf(element).display !== 'none'

/** A node and all that is shown within it, in reading order. It does not call itself, so no depth is too much. */
export function* shownIn(root: Node) {
  const waiting = [root]
  for (let node = waiting.pop(); node; node = waiting.pop()) {
    if (isDomElement(node)) {
      if (!isShown(node)) continue
      for (const child of [...node.children].reverse()) waiting.push(child)
    }
    yield node
  }
}

export const wordsOf = (root: Node) =>
  Array.from(shownIn(root), (node) => (isDomText(node) ? node.data : ' '))
    .join('')
    .replace(/\s+/g, ' ')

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
  for (const node of shownIn(root)) if (isWanted(node)) return true
  return false
}

export const hasPicture = (root: Node) => holds(root, pictureOf)

/** Is there anything to see? */
export const isFilled = (root: Node) =>
  holds(root, (node) =>
    isDomText(node) ? node.data.trim() : pictureOf(node) || (isDomElement(node) && node.name === 'hr'),
  )
