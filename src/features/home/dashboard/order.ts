import type { Value } from '@/core/records'
import { isOwner } from '@/core/roles'

/**
 * A user's widgets in the order they chose, or as they come. Only owners have bills to pay.
 * What the order leaves out is not shown.
 */
export function inOrder<Widget extends { id: string }>(
  widgets: readonly Widget[],
  { order, id_role }: { order?: string | null; id_role: Value },
): Widget[] {
  const own = widgets.filter(({ id }) => id !== 'ov2' || isOwner({ id_role }))
  if (!order) return own
  const ids = new Set(order.split(',').map((number) => `ov${parseInt(number, 10)}`))
  return [...ids].flatMap((id) => own.find((widget) => widget.id === id) ?? [])
}
