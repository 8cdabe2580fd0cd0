import { inOrder } from '../dashboard/order'

/** The user's widgets as they stand now and, after them, those that the stored order does not know. */
export const allInOrder: typeof inOrder = (widgets, { order, id_role }) => [
  ...new Set([...inOrder(widgets, { order, id_role }), ...inOrder(widgets, { id_role })]),
]
