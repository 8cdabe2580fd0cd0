import { dateMonthYear, overdueDate, simpleDateDifference } from '@/core/dates'
import { amount, id, mapped, record, rows, text, type Read } from '@/core/shapes'

const Bill = record({ id_billing: id, due_date: text, balance_amount: amount })

/** Each quarter comes as a record that holds its bill first. Its place in the list is its number. */
export const Quarters = mapped(rows(rows(Bill)), (quarters) =>
  quarters.flatMap(([bill], i) => (bill ? [{ ...bill, name: `Q${i + 1}` }] : [])),
)
export type Quarter = Read<typeof Quarters>[number]

export const isPaid = ({ balance_amount }: Quarter) => balance_amount === 0

export function describeQuarter(quarter: Quarter) {
  const { name, due_date } = quarter
  const age = simpleDateDifference(due_date, 'FULL')
  if (!age) return isPaid(quarter) ? `${name} Services paid` : ''
  if (isPaid(quarter)) return `${name} Services paid on ${dateMonthYear(due_date)}`
  return overdueDate(due_date) ? `Overdue by ${age} to pay ${name}` : `${age} left to pay ${name}`
}
