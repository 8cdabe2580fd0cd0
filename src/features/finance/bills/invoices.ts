import { roundAmount } from '@/core/amounts'
import { overdueDate, simpleDateDifference } from '@/core/dates'
import { sameId, type UnitRecord, type UserRecord } from '@/core/records'
import { amount, id, record, requiredId, rows, text, type Id, type Read } from '@/core/shapes'
import { sumOf, type FinanceRow } from '@/flows/payment/bills'

const Invoice = record({
  id_billing: requiredId,
  id_unit: id,
  billing_number: text,
  due_date: text,
  balance_amount: amount,
  inv_type: text,
  unit_key: text,
})
export type Invoice = Read<typeof Invoice>
export const Invoices = rows(Invoice)

/** The unit's own invoices, each of them once. */
export const invoicesOf = (unit: UnitRecord | undefined, invoices: readonly Invoice[] = []) =>
  invoices
    .filter(({ id_unit }) => sameId(id_unit, unit?.id_property))
    .filter(({ id_billing }, i, all) => all.findIndex((one) => sameId(one.id_billing, id_billing)) === i)

/** What is due has to be paid: it cannot be left out. */
export const isDue = ({ due_date }: Invoice) => overdueDate(due_date)

export const isSelected = (invoice: Invoice, ticked: readonly Id[]) =>
  isDue(invoice) || ticked.includes(invoice.id_billing)

/** How late a bill is, or how much time is left in the caller's words. Without a date there is nothing to say. */
export function dueText(due_date: string, ahead: (length: string) => string) {
  const length = simpleDateDifference(due_date, 'FULL')
  return length && (overdueDate(due_date) ? `${length} overdue` : ahead(length))
}

const typeCodes = { 'Service Charges': 'SC', 'Penalty Charges': 'Fines', All: undefined }
export type InvoiceType = keyof typeof typeCodes
export const invoiceTypes = Object.keys(typeCodes) as InvoiceType[]

export const ofType = (invoices: readonly Invoice[], type: InvoiceType) =>
  invoices.filter(({ inv_type }) => type === 'All' || inv_type === typeCodes[type])

/**
 * What is paid for the selected invoices, less a credit on the account. Each of the two totals is what ticking it
 * would pay; the account's own figures stand in where no invoice is listed.
 */
export function billFigures(
  invoices: readonly Invoice[],
  selected: readonly Invoice[],
  amounts: readonly FinanceRow[],
) {
  const credit = Math.min(amounts[0]?.pending_outstanding ?? 0, 0)
  const priceOf = (some: readonly Invoice[]) =>
    Math.max(roundAmount(some.reduce((sum, { balance_amount = 0 }) => sum + balance_amount, credit)), 0)
  const isListed = invoices.length > 0
  return {
    payable: priceOf(selected),
    total: isListed ? priceOf(invoices) : sumOf(amounts, 'total_outstanding_amt'),
    due: isListed ? priceOf(invoices.filter(isDue)) : Math.max(sumOf(amounts, 'pending_outstanding'), 0),
  }
}

/** A community that lists no invoices is paid all at once. */
export function lumpFigures([row]: readonly FinanceRow[]) {
  const total = row?.total_outstanding_amt_dub ?? 0
  return { payable: Math.max(total, 0), total, due: total }
}

interface Payer {
  user: UserRecord
  unit: UnitRecord
  isDubai: boolean
}

/** What the card page has to know. The server is told an amount, not which invoices it is for. */
export const billPayment = ({ user, unit, isDubai }: Payer, payable: number, row?: FinanceRow) => ({
  payable_amount: payable,
  amount: payable,
  id_precinct: Number(unit.id_precinct),
  id_user: user.id_partners,
  ...(isDubai
    ? { post_type: 'LT', id_unit: unit.id_property, id_unit_arr: [unit.id_property] }
    : { post_type: 'OT', penality_amount: row?.total_penalty_amount ?? '', id_unit: unit.id_property }),
})
