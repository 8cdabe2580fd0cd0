/** A distance, or a share of the room that the square leaves, such as "50%". */
type Offset = number | string

export interface Placing {
  left: Offset
  top: Offset
  markSize: number
}

export const textWidth = 300
const margin = 15
/** Between the square and a text that stands above it. */
const gap = 30

const resolve = (offset: Offset, room: number) =>
  typeof offset === 'number' ? offset : (room * parseFloat(offset)) / 100

/** Where the square stands, and where its text: under it, else above it, else wherever all of it shows. */
export function placeMark(
  { left, top, markSize }: Placing,
  { width, height }: { width: number; height: number },
  textHeight = markSize,
) {
  const x = resolve(left, width - markSize)
  const y = resolve(top, height - markSize)
  const side = x < width / 5 ? 'left' : x < (width * 4) / 5 - markSize ? 'center' : 'right'
  const textLeft = { left: margin, center: (width - textWidth) / 2, right: width - textWidth - margin }[side]
  const lowest = height - textHeight - margin
  const textTop = [y + markSize, y - gap - textHeight].find((at) => at >= 0 && at <= lowest) ?? lowest
  return { x, y, side, textLeft, textTop } as const
}

/** The four panes that darken everything around the square. */
export const panesAround = (x: number, y: number, markSize: number) => [
  { top: 0, left: 0, right: 0, height: y },
  { top: y, left: 0, width: x, height: markSize },
  { top: y, left: x + markSize, right: 0, height: markSize },
  { top: y + markSize, left: 0, right: 0, bottom: 0 },
]
