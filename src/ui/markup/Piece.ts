import { Element, type MixedStyleDeclaration } from '@native-html/render'
import type { PictureSource } from './source'

export const pieceTags = ['div', 'span', 'a', 'ul', 'ol', 'table', 'figure'] as const

/** An element of the app's own making. The renderer gets no other, and no style but this one. */
export class Piece extends Element {
  look: MixedStyleDeclaration
  picture?: PictureSource

  constructor(
    tag: (typeof pieceTags)[number] | 'br',
    look: MixedStyleDeclaration,
    children: Element['children'] = [],
    attributes: Record<string, string> = {},
  ) {
    super(tag, attributes, children)
    this.look = look
  }
}
