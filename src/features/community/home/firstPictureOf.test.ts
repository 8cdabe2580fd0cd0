/*
 * Checks quoted and bare addresses, a line break in the tag, a `data-src` decoy and markup without
 * pictures.
 */
import { firstPictureOf } from './firstPictureOf'

test.each([
  ['<p>Words</p>', undefined],
  ['<img alt="Pool" data-src="no" src="a.jpg?w=1&amp;h=2"><img src="b.jpg">', 'a.jpg?w=1&h=2'],
  ["<IMG\nsrc='a b.jpg'/>", 'a b.jpg'],
  ['<img src=a.jpg>', 'a.jpg'],
])('%s', (markup, address) => expect(firstPictureOf(markup)).toBe(address))
