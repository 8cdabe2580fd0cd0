import { isDomElement, type Element, type MixedStyleDeclaration, type Node } from '@native-html/render'
import { theme } from '@/core/theme'
import { countOf, hasPicture, isFilled, wordsOf } from './source'

/** Room for a long word, and for three columns on the smallest phone. */
export const columnWidth = 84

/** Beyond this it is no table that anybody reads, and too much to line up. */
const mostColumns = 50

/** What a cell of a page asks for before it shares a line with another. */
const pageColumnWidth = 130
const padding = 4
const rule = { borderBottomWidth: 1, borderBottomColor: theme.colors.borderColor }

/** How the rows and cells of a table lie, and the room within a cell. Those not named stand one below the other. */
export type Places = Map<Node, { box: MixedStyleDeclaration; room?: number }>

const elementsIn = ({ children }: Element) => children.filter(isDomElement)
export const isCell = (node: Node) => isDomElement(node) && /^t[dh]$/.test(node.name)

const rowsOf = (table: Element) =>
  elementsIn(table)
    .flatMap((part) => (/^t(head|body|foot)$/.test(part.name) ? elementsIn(part) : part))
    .filter(({ name, children }) => name === 'tr' && children.filter(isFilled).every(isCell))

const spanOf = (written?: string) => Math.min(countOf(written) || 1, 50)

/** The rows with their filled cells, each from one column up to another. */
function gridOf(table: Element) {
  /** For each column, the first row that no cell from above reaches into. */
  const freeFrom: number[] = []
  return rowsOf(table).map((row, rowIndex) => {
    let next = 0
    const cells = elementsIn(row)
      .filter(isCell)
      .map((cell) => {
        while ((freeFrom[next] ?? 0) > rowIndex) next++
        const from = next
        for (const to = from + spanOf(cell.attribs.colspan); next < to; next++)
          freeFrom[next] = rowIndex + spanOf(cell.attribs.rowspan)
        return { cell, from, to: next }
      })
    return { row, cells: cells.filter(({ cell }) => isFilled(cell)) }
  })
}
type Row = ReturnType<typeof gridOf>[number]

const isShared = ({ cells }: Row) => cells.length > 1
const isGrid = (rows: Row[]) => rows.filter(isShared).length > 1

/** Looks as deep as newsletters wrap their tables, and no deeper: that would take seconds. */
const holdsGrid = (element: Element, depth = 16): boolean =>
  depth > 0 &&
  elementsIn(element).some(
    (child) => (child.name === 'table' && isGrid(gridOf(child))) || holdsGrid(child, depth - 1),
  )

const isShort = (cell: Element) => wordsOf(cell).trim().length < 12 && !hasPicture(cell)

/**
 * Lays a table out anew, for a phone. Where several rows have to line up it is a grid, with a least `width`.
 * Any other table only arranges a page, as does a row with a grid in it.
 */
export function layOut(table: Element, isRtl: boolean, room: number): { places: Places; width?: number } {
  const places: Places = new Map()
  const flexDirection = isRtl ? 'row-reverse' : 'row'
  const rows = gridOf(table).filter(({ cells }) => cells.length > 0)
  // A column in which nothing begins is only there for its width.
  const columns = [...new Set(rows.flatMap(({ cells }) => cells.map(({ from }) => from)))]

  const place = (cell: Element, width: number, box: MixedStyleDeclaration) =>
    places.set(cell, { box: { padding, ...box }, room: Math.min(width, room) - 2 * padding })

  /** The cells stand side by side as far as they fit. A grid needs a line of its own. */
  function arrange({ row, cells }: Row, box?: MixedStyleDeclaration) {
    places.set(row, { box: { flexDirection, flexWrap: 'wrap', ...box } })
    for (const { cell } of cells)
      if (holdsGrid(cell)) place(cell, room, { width: '100%' })
      else
        place(cell, pageColumnWidth, {
          maxWidth: '100%',
          ...(!isShort(cell) && { flexGrow: 1, flexBasis: pageColumnWidth }),
        })
  }

  if (!isGrid(rows) || columns.length > mostColumns) {
    for (const row of rows.filter(isShared)) arrange(row)
    return { places }
  }

  const width = columns.length * columnWidth
  const share = (from: number, to: number) =>
    columns.filter((column) => column >= from && column < to).length / columns.length
  const percent = (from: number, to: number) => `${(100 * share(from, to)).toFixed(3)}%`
  function lineUp({ row, cells }: Row) {
    places.set(row, { box: { flexDirection, ...rule } })
    cells.forEach(({ cell, from, to }, i) =>
      place(cell, share(from, to) * Math.max(width, room), {
        width: percent(from, to),
        [isRtl ? 'marginRight' : 'marginLeft']: percent(cells[i - 1]?.to ?? 0, from),
      }),
    )
  }
  for (const row of rows)
    if (holdsGrid(row.row)) arrange(row, rule)
    else lineUp(row)
  return { places, width }
}
