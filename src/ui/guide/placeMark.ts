/** A distance, or a share of the room that the square leaves, such as "50%". */
type Offset = number | string

export interface Placing {
  left: Offset
  top: Offset
  markSize: number
}

export const textWidth = 300
const margin = 15

const resolve = (offset: Offset, room: number) =>
  typeof offset === 'number' ? offset : (room * parseFloat(offset)) / 100

/** Where the square stands, and where its text: under it, or above it near the bottom edge. */
export function placeMark(
  { left, top, markSize }: Placing,
  { width, height }: { width: number; height: number },
) {
  const x = resolve(left, width - markSize)
  const y = resolve(top, height - markSize)
  const side = x < width / 5 ? 'left' : x < (width * 4) / 5 - markSize ? 'center' : 'right'
  const textLeft = { left: margin, center: (width - textWidth) / 2, right: width - textWidth - margin }[side]
  const below = y + markSize
  return { x, y, side, textLeft, textTop: below < height - markSize ? below : y - markSize - 30 } as const
}

/** The four panes that darken everything around the square. */
export const panesAround = (x: number, y: number, markSize: number) => [
  { top: 0, left: 0, right: 0, height: y },
  { top: y, left: 0, width: x, height: markSize },
  { top: y, left: x + markSize, right: 0, height: markSize },
  { top: y + markSize, left: 0, right: 0, bottom: 0 },
]
