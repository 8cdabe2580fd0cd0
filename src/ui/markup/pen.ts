// All that an author may say about how words look. Sizes of boxes, margins and positions are not among it.
import type { Element, MixedStyleDeclaration } from '@native-html/render'
import { getAppFont, theme } from '@/core/theme'
import { colorOf, paper, readableOn } from './colors'
import { declarationsOf } from './source'

const alignments = ['left', 'center', 'right', 'justify'] as const
const directions = ['ltr', 'rtl'] as const

/** What words are written with, as an element hands it on to those within. */
export interface Pen {
  /** As it was asked for, which may be far too small or too large. */
  size: number
  color: string
  ground: string
  isBold?: boolean
  isItalic?: boolean
  keepsSpaces?: boolean
  line?: 'underline' | 'line-through' | 'none'
  align?: (typeof alignments)[number]
  direction?: (typeof directions)[number]
  link?: string
}

export const plainPen: Pen = { size: theme.typography.body.s, color: theme.colors.black, ground: paper }

const bold = { isBold: true }
const italic = { isItalic: true }
const struck = { line: 'line-through' } as const
const underlined = { line: 'underline' } as const
const small = { size: 12 }

/** What a tag means by itself. */
export const pensOfTags = new Map<string, Partial<Pen>>(
  Object.entries({
    h1: { ...bold, size: 24 },
    h2: { ...bold, size: 20 },
    h3: { ...bold, size: 18 },
    h4: { ...bold, size: 16 },
    h5: { ...bold, size: theme.typography.headH5.s },
    h6: bold,
    ...{ b: bold, strong: bold, th: bold, dt: bold },
    ...{ i: italic, em: italic, cite: italic },
    ...{ s: struck, strike: struck, del: struck },
    ...{ u: underlined, ins: underlined },
    ...{ small, sub: small, sup: small },
    mark: { ground: '#ffff00' },
    center: { align: 'center' },
    pre: { keepsSpaces: true },
  } as const),
)

const namedSizes = ['x-small', 'small', 'medium', 'large', 'x-large', 'xx-large', 'xxx-large']
const sizeSteps = [10, 13, 16, 18, 24, 32, 48]

function sizeOf(written = '', around: number) {
  const [, amount, unit = 'px'] =
    /(?:^|\s)(\d{1,4}(?:\.\d+)?|\.\d+)(px|pt|r?em|%)?(?:$|\/)/.exec(written) ?? []
  if (!amount) return sizeSteps[namedSizes.indexOf(written)]
  return Number(amount) * { px: 1, pt: 4 / 3, rem: plainPen.size, em: around, '%': around / 100 }[unit]!
}

/** `<font size>` counts the steps from the first, or with a sign from the third. */
const sizeOfFont = (written = '') => sizeSteps[Number(written) + (/^[+-]/.test(written) ? 2 : -1)]

const oneOf = <T extends string>(allowed: readonly T[], written = '') =>
  allowed.find((one) => one === written.toLowerCase())

/** Yes or no, where anything was said. */
const says = (pattern: RegExp, written?: string) => (written ? pattern.test(written) : undefined)

/** The pen within an element: the one around it, changed by what its tag means and by what it asks for. */
export function penOf(element: Element, around: Pen, ofTag?: Partial<Pen>): Pen {
  const { name, attribs } = element
  const css = declarationsOf(element)
  const link = name === 'a' && attribs.href?.trim()
  const font = name === 'font' ? attribs : {}
  const decoration = css['text-decoration-line'] ?? css['text-decoration']
  const wishes: Partial<Pen> = {
    size: sizeOf(css['font-size'], around.size) ?? sizeOfFont(font.size),
    color: colorOf(css.color ?? font.color),
    ground: colorOf(css['background-color'] ?? css.background ?? attribs.bgcolor),
    isBold: says(/^(bold|[6-9]00)/, css['font-weight']),
    isItalic: says(/^(italic|oblique)/, css['font-style']),
    keepsSpaces: says(/^pre/, css['white-space']),
    line: oneOf(['underline', 'line-through', 'none'], decoration?.split(' ')[0]),
    // A table's `align` places the table, not the words in it.
    align: oneOf(alignments, css['text-align'] ?? (name === 'table' ? undefined : attribs.align)),
    direction: oneOf(directions, css.direction ?? attribs.dir),
  }
  return {
    ...around,
    ...(link && { link, color: theme.colors.linkColor, ...underlined }),
    ...(name === 'table' && { align: undefined }),
    ...ofTag,
    ...Object.fromEntries(Object.entries(wishes).filter(([, wish]) => wish !== undefined)),
  }
}

/** The letters that a pen writes: always of a size and a colour that can be read. */
export const lettersOf = (pen: Pen) =>
  ({
    ...getAppFont(pen.isBold ? 'Bold' : 'Regular'),
    fontSize: Math.round(Math.min(Math.max(pen.size || 0, 11), 28)),
    fontStyle: pen.isItalic ? 'italic' : 'normal',
    color: readableOn(pen.ground, pen.color),
    whiteSpace: pen.keepsSpaces ? 'pre' : 'normal',
  }) satisfies MixedStyleDeclaration
