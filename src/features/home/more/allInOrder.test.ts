/*
 * Checks that allInOrder keeps the stored order and appends what it lacks: '3,1' becomes 3124, and
 * role 4 gets no 2.
 */
import { allInOrder } from './allInOrder'

const widgets = [1, 2, 3, 4].map((number) => ({ id: `ov${number}` }))

test.each([
  ['3,1', 3, '3124'],
  ['3,9,1', 4, '314'],
  [null, 4, '134'],
  [[], 4, '134'],
  [3, 4, '314'],
])('with the order %j a user of role %s can sort the widgets %s', (order, id_role, expected) => {
  expect(allInOrder(widgets, { order, id_role }).map(({ id }) => id.slice(2))).toEqual([...expected])
})
