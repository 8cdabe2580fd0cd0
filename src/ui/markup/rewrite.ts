import {
  isDomElement,
  isDomText,
  Text,
  type Element,
  type MixedStyleDeclaration,
  type Node,
} from '@native-html/render'
import { isBlockTag } from '@/core/isBlockTag'
import { theme } from '@/core/theme'
import { isList, listOf, writeMarks } from './lists'
import { lettersOf, penOf, pensOfTags, plainPen, type Pen } from './pen'
import { Piece } from './Piece'
import { declarationsOf, directionOf, isFilled, pictureOf, wordsOf } from './source'
import { columnWidth, isCell, layOut, type Places } from './tables'

/** How the app sets a kind of text. */
export interface Setting {
  /** Above and below a paragraph. */
  gap: number
  /** What these tags mean here. */
  pens?: Map<string, Partial<Pen>>
}

/** Where a node stands. */
interface Spot extends Setting {
  pen: Pen
  /** The ground that the blocks around it have painted. */
  painted: string
  /** The width that is left for it on the smallest phone, roughly. */
  room: number
  depth: number
  isRtl: boolean
  places?: Places
}

type Written = (Piece | Text)[]

/** Views within views use up a phone's stack. Below this depth only the words are kept. */
const deepest = 64
/** Nothing is indented any further where it would leave its words less than this. */
const leastRoom = 48

const paragraphs = /^(p|h[1-6]|ul|ol|dl|blockquote|pre|figure|hr)$/

/**
 * Writes a stranger's markup anew, as a few kinds of pieces. Its words, links and pictures are carried over,
 * with what a `Pen` can say about them. Every other measure is the app's own.
 */
export function rewrite(page: Element, setting: Setting) {
  const spot = { ...setting, pen: plainPen, painted: plainPen.ground, room: 240, depth: 0, isRtl: false }
  return block(page, spot)
}

function write(node: Node, around: Spot): Written {
  if (isDomText(node)) return words(node.data, around)
  if (!isDomElement(node)) return []
  if (around.depth > deepest) return words(wordsOf(node), around)

  const { name } = node
  const pen = penOf(node, around.pen, around.pens?.get(name) ?? pensOfTags.get(name))
  const spot = { ...around, pen, depth: around.depth + 1 }
  if (name === 'br') return [new Piece('br', {})]
  if (name === 'img') return picture(node, spot)
  if ((isCell(node) || name === 'tr') && !isFilled(node)) return []
  const isBlock = isBlockTag(name) || declarationsOf(node).display === 'block'
  return isBlock ? [block(node, spot)] : within(node.children, spot)
}

const within = (nodes: Node[], spot: Spot) => nodes.flatMap((node) => write(node, spot))

/** The address is not the `href`, which the renderer would parse anew for every piece of a link that it draws. */
const linkTo = (address: string) => ({ href: '#', role: 'link', address })

/** A link is no more than its words and pictures: nothing unseen can be pressed. */
function words(written: string, { pen, painted }: Spot): Written {
  // The renderer takes seconds over a long row of blanks.
  const text = written.replace(/(\s{80})\s+/g, '$1')
  // E-mails hold their layout open with blanks of next to no size. A plain one takes no line of its own.
  if (!text.trim()) return [new Text(pen.size < 4 ? ' ' : text)]
  const look = {
    ...lettersOf(pen),
    textDecorationLine: pen.line ?? 'none',
    ...(pen.ground !== painted && { backgroundColor: pen.ground }),
  }
  const children = [new Text(text)]
  return [pen.link ? new Piece('a', look, children, linkTo(pen.link)) : new Piece('span', look, children)]
}

function picture(element: Element, spot: Spot): Written {
  const source = pictureOf(element)
  const { link } = spot.pen
  const label = element.attribs.alt?.trim() ?? ''
  if (!source) return words(label, spot)
  const standIn = words(label, { ...spot, pen: { ...spot.pen, link: undefined } })
  const figure = Object.assign(new Piece('figure', { marginVertical: 4 }, standIn), { picture: source })
  return [link ? new Piece('a', {}, [figure], linkTo(link)) : figure]
}

function block(element: Element, around: Spot): Piece {
  const { name } = element
  const { pen, gap } = around
  const direction = pen.direction ?? directionOf(element)
  const isRtl = direction ? direction === 'rtl' : around.isRtl
  // Figures alone stand at the side of the words around them, but the groups of a phone number keep their order.
  const writingDirection = direction ?? 'ltr'
  const place = around.places?.get(element)
  const spot = { ...around, painted: pen.ground, isRtl, room: place?.room ?? around.room }
  const box: MixedStyleDeclaration = { ...place?.box, ...(paragraphs.test(name) && { marginVertical: gap }) }

  /** Gives this much of the width away, if it can be spared. */
  function spares(width: number) {
    if (spot.room - width < leastRoom) return false
    spot.room -= width
    return true
  }
  function piece(tag: ConstructorParameters<typeof Piece>[0], attributes = {}, nodes = element.children) {
    const children = within(nodes, spot)
    return new Piece(tag, { ...linesOf(children, spot), writingDirection, ...box }, children, attributes)
  }

  if (pen.ground !== around.painted) {
    Object.assign(box, { backgroundColor: pen.ground })
    if (!place && name !== 'table' && spares(16)) box.padding = 8
  }
  if (name === 'hr') Object.assign(box, { borderTopWidth: 1, borderTopColor: theme.colors.lightGray })
  if (name === 'li') {
    // A gap above its first line would part that from its number.
    spot.gap = 0
    box.marginBottom = gap / 2
  }
  if ((name === 'blockquote' || name === 'dd') && spares(16)) box[isRtl ? 'marginRight' : 'marginLeft'] = 16

  if (name === 'table' && spot.room >= 2 * columnWidth) {
    const { places, width } = layOut(element, isRtl, spot.room)
    spot.places = places
    if (width) {
      Object.assign(box, { minWidth: width, marginVertical: gap })
      return piece('table')
    }
  }
  if (isList(element)) {
    const list = listOf(element, lettersOf(pen).fontSize)
    const { items, start, marks, indent } = list
    if (spares(indent)) {
      box.listStyleType = marks
      return piece(name === 'ul' ? 'ul' : 'ol', { start: String(start), dir: isRtl ? 'rtl' : 'ltr' }, items)
    }
    writeMarks(list)
  }
  return piece('div', /^h[1-6]$/.test(name) ? { role: 'heading' } : {})
}

/** A phone gives all lines of a paragraph one height, so it is that of the largest letters. */
function linesOf(children: Written, { pen, room, isRtl }: Spot): MixedStyleDeclaration {
  const letters = lettersOf(pen)
  const largest = children.reduce(
    (size, child) =>
      child instanceof Piece && /^(span|a)$/.test(child.name)
        ? Math.max(size, Number(child.look.fontSize ?? 0))
        : size,
    letters.fontSize,
  )
  // Left to itself, or justifying, a phone begins the lines of any script at the left.
  // And a justified column is full of holes.
  const start = isRtl ? 'right' : 'left'
  const canJustify = !isRtl && room >= 2 * columnWidth
  const textAlign = pen.align === 'justify' && !canJustify ? start : (pen.align ?? start)
  return {
    ...letters,
    lineHeight: Math.round(1.2 * largest + 3.5),
    textAlign,
  }
}
