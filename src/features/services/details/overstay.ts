import { amountOf, roundAmount } from '@/core/amounts'
import type { Fields } from '@/core/records'

/** What staying on costs the tenant: the days, and the notice that came too late. */
export const overstayOf = ({ amount, non_renewal_amount }: Fields) =>
  roundAmount(amountOf(amount) + amountOf(non_renewal_amount))
