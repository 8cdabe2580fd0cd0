import { roundAmount } from '@/core/amounts'
import { getTodaysDate } from '@/core/dates'
import type { UnitRecord, UserRecord } from '@/core/records'
import { amount, record, rows, text, type Read } from '@/core/shapes'

const Line = record({
  invoice_date: text,
  billing_number: text,
  receipt_no: text,
  descriptions: text,
  amount,
  inv_type: text,
})
export type Line = Read<typeof Line>

export const Statement = record({ old_invoice: amount, invoices: rows(Line) })
export type Statement = Read<typeof Statement>

export const sides = ['Credit', 'Debit'] as const
export type Side = (typeof sides)[number]

export const sideOf = ({ amount = 0 }: Pick<Line, 'amount'>): Side => (amount > 0 ? 'Credit' : 'Debit')

/** Each line counts as it is shown, to the fils. Both totals are without a sign; a balance above 0 is owed. */
export function statementTotals({
  old_invoice = 0,
  invoices = [],
}: { old_invoice?: number; invoices?: readonly Pick<Line, 'amount'>[] } = {}) {
  const sum = (side: Side) =>
    roundAmount(
      invoices
        .filter((line) => sideOf(line) === side)
        .reduce((all, { amount = 0 }) => all + Math.abs(roundAmount(amount)), 0),
    )
  const [Debit, Credit] = [sum('Debit'), sum('Credit')]
  return { Debit, Credit, balance: roundAmount(old_invoice + Debit - Credit) }
}

/** The statement as a document always reaches until today. */
export const documentBody = (
  { id_user, id_user_type }: UserRecord,
  unit: UnitRecord,
  start_date: string,
) => ({
  id_user,
  id_user_type,
  id_property: unit.id_property,
  start_date,
  end_date: getTodaysDate(),
})
