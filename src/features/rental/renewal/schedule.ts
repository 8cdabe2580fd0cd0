import { dayjs, yearDayMonth } from '@/core/dates'
import type { Offer } from './offer'

/** Whole dirhams in equal parts; the first also takes what is left over. */
export function installmentCalculation(amount: number, count: number) {
  const whole = Math.round(amount)
  const each = Math.trunc(whole / count)
  return Array.from({ length: count }, (_, i) => (i ? each : whole - each * (count - 1)))
}

export interface Installment {
  name: string
  /** Empty where the contract's end is unknown. */
  day: string
  amount?: number
}

/** The new year's rent, less what a letter of intent covers, spread over the year from its first day. */
export function scheduleOf({ userDetails, propertyUsers }: Offer): Installment[] {
  const { current_rent = NaN, current_installments = 0, loi_amount = 0 } = userDetails
  const end = dayjs(yearDayMonth(propertyUsers.end_date))
  return installmentCalculation(current_rent - Math.max(loi_amount, 0), current_installments).map(
    (amount, i) => ({
      name: `Installment ${i + 1}`,
      day: yearDayMonth(end.add(Math.round((i * 12) / current_installments), 'month').add(1, 'day')),
      amount: Number.isNaN(amount) ? undefined : amount,
    }),
  )
}

/** A quarter's rent, however many instalments there are. */
export const guaranteeOf = ({ userDetails: { current_rent } }: Offer) =>
  current_rent ? Math.round(current_rent / 4) : undefined

/** The days on which a short period may end. */
export function shortPeriodDays(end_date: string, now = dayjs()) {
  const end = dayjs(yearDayMonth(end_date))
  return {
    minDate: yearDayMonth(end.isAfter(now) ? end.add(1, 'day') : now),
    maxDate: yearDayMonth(end.add(1, 'year').subtract(3, 'day')) || undefined,
  }
}
