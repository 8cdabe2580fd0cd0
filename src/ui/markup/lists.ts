import { defaultListStyleSpecs, Element, isDomElement, Text, type Node } from '@native-html/render'
import { countOf, declarationsOf, isFilled } from './source'

const numberings = [
  ['a', 'lower-alpha'],
  ['A', 'upper-alpha'],
  ['i', 'lower-roman'],
  ['I', 'upper-roman'],
] as const

function numberingOf(list: Element) {
  const style = declarationsOf(list)['list-style-type']
  return numberings.find(([type, name]) => name === style || type === list.attribs.type)?.[1] ?? 'decimal'
}

const isItem = (node: Node) => isDomElement(node) && node.name === 'li'

export const isList = ({ name, children }: Element) => /^[ou]l$/.test(name) && children.some(isItem)

/** The renderer counts every child of a list. Editors put an inner list after its item, not into it. */
function itemsOf(list: Element) {
  const groups: Element['children'][] = []
  for (const child of list.children) {
    if (!isItem(child) && !isFilled(child)) continue
    if (isItem(child) || groups.length === 0) groups.push([])
    groups.at(-1)!.push(child)
  }
  return groups.map((group) => (group.length > 1 ? new Element('div', {}, group) : group[0]!))
}

/** A list's items, how they are marked, and the width that the longest mark may take in letters of this size. */
export function listOf(list: Element, fontSize: number) {
  const items = itemsOf(list)
  const start = countOf(list.attribs.start) ?? 1
  const marks = list.name === 'ul' ? 'disc' : numberingOf(list)
  // A Roman number takes up to four letters for a digit. A dot and a blank follow.
  const letters = String(start + items.length - 1).length * (marks.endsWith('roman') ? 4 : 1) + 2
  return { items, start, marks, indent: 8 + 0.6 * fontSize * (marks === 'disc' ? 2 : letters) } as const
}

/** Puts a text before the first thing that there is to see, within whatever paragraph holds that. */
function putFirst(text: string, item: Node) {
  for (let holder: Node | undefined = item; holder && isDomElement(holder);) {
    const { children }: Element = holder
    const first = children.find(isFilled)
    if (!first || !isDomElement(first) || !first.children.length || isList(first)) {
      children.splice(first ? children.indexOf(first) : 0, 0, new Text(text))
      return
    }
    holder = first
  }
}

/** Where there is no room for the marks beside the items, each item begins with its own. */
export function writeMarks({ items, start, marks }: ReturnType<typeof listOf>) {
  const counter = defaultListStyleSpecs[marks].counterStyleRenderer
  items.forEach((item, i) => putFirst(marks === 'disc' ? '• ' : counter.renderMarker(start + i), item))
}
