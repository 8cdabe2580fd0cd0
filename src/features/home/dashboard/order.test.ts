/*
 * Gives inOrder eight widgets and checks that junk, unknown and repeated numbers drop out: 'x,
 * 4,9,2x,4' leaves 42, and role 4 gets no 2.
 */
import { inOrder } from './order'

const widgets = [1, 2, 3, 4, 5, 6, 7, 8].map((number) => ({ id: `ov${number}` }))
const all = '12345678'

test.each([
  [null, '3', all],
  ['', 3, all],
  [null, 4, '1345678'],
  ['3,1', 3, '31'],
  ['1,2,3', 4, '13'],
  ['x, 4,9,2x,4', 3, '42'],
])('the order "%s" shows a user of role %s the widgets %s', (order, id_role, expected) => {
  expect(inOrder(widgets, { order, id_role }).map(({ id }) => id.slice(2))).toEqual([...expected])
})
