import { roundAmount, toAmount } from '@/core/amounts'
import type { Fields } from '@/core/records'

/** 0 for what is missing, empty or no number. */
export const amountOf = (value?: string | number | null) => toAmount(value ?? 0) || 0

/** What staying on costs the tenant: the days, and the notice that came too late. */
export const overstayOf = ({ amount, non_renewal_amount }: Fields) =>
  roundAmount(amountOf(amount) + amountOf(non_renewal_amount))
