import type { UserRecord } from '@/core/records'
import { isOwner } from '@/core/roles'
import { read, text } from '@/core/shapes'

/**
 * A user's widgets in the order they chose, or as they come. Only owners have bills to pay.
 * What the order leaves out is not shown.
 */
export function inOrder<Widget extends { id: string }>(
  widgets: readonly Widget[],
  { order, id_role }: { order?: unknown } & Pick<UserRecord, 'id_role'>,
): Widget[] {
  const own = widgets.filter(({ id }) => id !== 'ov2' || isOwner({ id_role }))
  const numbers = read(text, order)
  if (!numbers) return own
  const ids = new Set(numbers.split(',').map((number) => `ov${parseInt(number, 10)}`))
  return [...ids].flatMap((id) => own.find((widget) => widget.id === id) ?? [])
}
