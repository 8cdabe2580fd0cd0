import { roundAmount } from '@/core/amounts'
import { amount, read } from '@/core/shapes'
import type { Texts } from './texts'

/** What staying on costs the tenant: the days, and the notice that came too late. Unknown where neither is named. */
export function overstayOf(record: Texts) {
  const [days, notice] = [read(amount, record.amount), read(amount, record.non_renewal_amount)]
  return (days ?? notice) === undefined ? undefined : roundAmount((days ?? 0) + (notice ?? 0))
}
