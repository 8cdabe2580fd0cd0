import { sameId, type Selection } from '@/core/records'
import type { Totals } from '@/flows/payment/bills'

interface Button {
  disabled: boolean
  /** Told to whoever presses it all the same. */
  disabledMessage?: string
}

/** Which of the two ways to pay are open. A reason is given only where choosing other units helps. */
export function waysToPay(
  { communities, units }: Selection,
  { cost }: Totals,
  isReady: boolean,
): { payNow: Button; expressPay: Button } {
  const [first] = units
  const isClosed = !isReady || cost <= 0 || first?.finance_option === 'N'
  const isSingle = units.length <= 1
  const isOnePrecinct = units.every((unit) => sameId(unit.id_precinct, first?.id_precinct))
  const button = (isFitting: boolean, advice: string): Button => ({
    disabled: isClosed || !isFitting,
    disabledMessage: isFitting ? undefined : advice,
  })
  return {
    payNow: button(isSingle, 'Please choose single unit to proceed with Payment'),
    expressPay:
      communities[0]?.owner_type === 'U'
        ? button(isSingle, 'Please choose single unit to proceed with Express Pay')
        : button(isOnePrecinct, 'Please choose units from same precinct to proceed'),
  }
}

/** What the field stands for. A comma left in it is the decimal sign, the only one that some keypads have. */
export const amountIn = (field: string) => Number(field.replace(',', '.')) || 0

/**
 * The amount field while somebody types: figures with at most two decimals, and never more than the total,
 * which takes the place of anything else. A comma stays as typed until a third figure shows that it groups
 * thousands; then it goes. What the field shows is what is paid.
 */
export function typedAmount(text: string, total: number) {
  const ungrouped = text.trim().replace(/,(?=\d{3})/g, '')
  const typed = /^(\d*[.,]?\d{0,2})\d*$/.exec(ungrouped)?.[1]
  return typed !== undefined && amountIn(typed) <= total ? typed : total.toFixed(2)
}
