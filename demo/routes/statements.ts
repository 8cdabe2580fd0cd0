/*
 * Answers what a resident owes and has paid, worked out anew on each call from the ledger's
 * settled bills and receipts and the town's bills. Most routes first narrow the units sent to
 * those of the resident, then collect bills or receipts for them and shape the rows. In a
 * statement the two are merged, payments as positive and bills as negative amounts, so that a
 * plain sum gives the balance. Days are compared as text, which relies on the year-month-day form.
 */
import dayjs from 'dayjs'
import { dayFromNow } from '../dates.ts'
import { ledgerOf } from '../ledger.ts'
import { Refusal, required } from '../route.ts'
import type { Routes } from '../route.ts'
import { residentOf, unitsOf } from '../town.ts'
import type { Bill, Town } from '../town.ts'

/**
 * Rows on a page of the payment history; the invoices and the statement are not paged.
 */
const pageSize = 20

/**
 * What is still open, as text with two decimals: 1000 with a penalty of 50 and 400 paid gives
 * "650.00". Callers turn it back into a number to compare it.
 */
const balanceOf = ({ amount, penalty, paid }: Bill) => (amount + penalty - paid).toFixed(2)
/**
 * Adds the plain numbers and rounds once at the end. An empty list gives "0.00".
 */
const total = (all: { amount: number }[]) => all.reduce((sum, { amount }) => sum + amount, 0).toFixed(2)
/**
 * A type without a name here is shown under its own code.
 */
const nameOf = ({ inv_type }: Bill) =>
  ({ SC: 'Service charge', Fines: 'Late payment fee', PSC: 'Special contribution' })[inv_type] ?? inv_type

/** Invoices, statements of account and the history of payments. */
export function statements(town: Town): Routes {
  /** The units asked for, as far as they are the resident's own. */
  function own(id_user: string, ids: string[]) {
    // Ids that are not the resident's are dropped silently: asking for A and B while holding A
    // gives A. The refusal comes when none is left. The result follows the order of unitsOf, not
    // that of the ids sent.
    const resident = required(residentOf(town, id_user), 'Please login again')
    const units = unitsOf(town, resident.id_user).filter((unit) => ids.includes(unit.id_property))
    if (!units.length) throw new Refusal('Please choose a unit')
    return units.map((unit) => unit.id_property)
  }
  const unitName = (id: string) => town.units.find((unit) => unit.id_property === id)?.unit_name
  // Settled bills come from the ledger and the rest from the town, so both must be joined for a
  // full picture.
  const billsOf = (units: string[]) =>
    [...ledgerOf(town).settled, ...town.bills].filter((bill) => units.includes(bill.id_property))
  // The newest day first, and within a day the higher id in text order, which keeps the pages of
  // the history stable.
  const receiptsOf = (units: string[]) =>
    ledgerOf(town)
      .receipts.filter((receipt) => units.includes(receipt.id_property))
      .toSorted((a, b) => b.day.localeCompare(a.day) || b.id.localeCompare(a.id))

  /** The newest first. A bill that is not due yet was written yesterday; what is paid counts above 0. */
  const linesOf = (units: string[]) =>
    [
      ...receiptsOf(units).map(({ id, day, amount, trtype }) => ({
        invoice_date: day,
        billing_number: `TXN-${id}`,
        receipt_no: `RC-${id}`,
        descriptions: '',
        amount,
        inv_type: trtype,
      })),
      ...billsOf(units).map((bill) => ({
        invoice_date: bill.due_date > dayFromNow(0) ? dayFromNow(-1) : bill.due_date,
        billing_number: bill.billing_number,
        receipt_no: bill.id_billing,
        descriptions: nameOf(bill),
        amount: -(bill.amount + bill.penalty),
        inv_type: bill.inv_type,
      })),
    ].toSorted((a, b) => b.invoice_date.localeCompare(a.invoice_date))

  // The invoice list leaves out what is paid, judged by the rounded balance, so 0.004 counts as
  // nothing. The quarterly summary keeps service charges whatever their balance.
  return {
    '/Finance/getallunitinvoices': ({ text, list }) =>
      billsOf(own(text('id_user'), list('unit_arr')))
        .filter((bill) => Number(balanceOf(bill)) > 0)
        .map((bill) => ({
          id_billing: bill.id_billing,
          id_unit: bill.id_property,
          billing_number: bill.billing_number,
          due_date: bill.due_date,
          balance_amount: balanceOf(bill),
          inv_type: bill.inv_type,
          unit_key: unitName(bill.id_property),
        })),
    '/V2/Finance/getajaxinvoicedetails': ({ text, list }) => {
      // Looks through settled bills as well, so an invoice can still be opened after it has been
      // paid.
      const bill = required(
        billsOf(list('id_unit_arr')).find((one) => one.id_billing === text('id')),
        'This invoice does not exist',
      )
      const { billing_number, due_date, amount, penalty } = bill
      // The total and the lines below it agree: 1000 with a penalty of 50 shows 1050 and two
      // lines, and a penalty of 0 drops its line. What has been paid is not deducted. An asterisk
      // parts the name from its detail, as in "Service charge*March 2025".
      return {
        billInfo: {
          billing_number,
          due_date,
          property_name: unitName(bill.id_property),
          amount: amount + penalty,
        },
        billDetails: [
          { descriptions: `${nameOf(bill)}*${dayjs(due_date).format('MMMM YYYY')}`, gross_amount: amount },
          { descriptions: 'Late payment fee*Charged once', gross_amount: penalty },
        ].filter((line) => line.gross_amount),
      }
    },
    '/Finance/getquaterbillssummery': ({ text, list }) =>
      billsOf(own(text('id_user'), list('unit_arr')))
        .filter((bill) => bill.inv_type === 'SC')
        .map((bill) => ({
          [bill.id_property]: {
            id_billing: bill.id_billing,
            due_date: bill.due_date,
            balance_amount: balanceOf(bill),
          },
        })),
    '/Finance/breakdown': () =>
      Object.entries({
        Maintenance: 31.5,
        Security: 22,
        Cleaning: 16.4,
        Utilities: 14.1,
        'Reserve fund': 10,
        Insurance: 6,
      }).map(([category, share]) => ({ category, share_percentage: share.toFixed(2) })),

    '/Finance/getactStatement': ({ text }) => {
      // linesOf dates a bill that is not yet due to yesterday, which puts it inside the default
      // period ending today.
      const lines = linesOf(own(text('id_user'), [text('id_unit')]))
      const [start, end] = [text('start_date') || dayFromNow(-365), text('end_date') || dayFromNow(0)]
      // Lines before the start are summed up and the sign is turned: a bill of 500 and a payment
      // of 300 make -200, so old_invoice is 200 owed. Both end days belong to the period, and
      // later lines appear in neither part.
      return {
        old_invoice: -Number(total(lines.filter((line) => line.invoice_date < start))),
        invoices: lines.filter((line) => line.invoice_date >= start && line.invoice_date <= end),
      }
    },
    '/V2/Finance/getactstatementPDF': ({ text }) => {
      // One id goes in, so one comes back or the call is refused; the path is built from the unit
      // that passed.
      const [unit] = own(text('id_user'), [text('id_property')])
      return `/documents/statement-of-account-${unit}.pdf`
    },

    '/Finance/paymenthistory': ({ text, list }) => {
      const page = Number(text('page'))
      // Both days count. The period is applied before the cut, so pages are filled from matching
      // receipts: page 1 takes rows 0 to 19, page 2 rows 20 to 39.
      return receiptsOf(own(text('id_user'), list('id_units_array')))
        .filter(({ day }) => day >= text('from_date') && day <= text('to_date'))
        .slice((page - 1) * pageSize, page * pageSize)
        .map(({ id, id_property, day, amount, trtype }) => ({
          id,
          transaction_no: `TXN-${id}`,
          created: day,
          paid_amount: amount.toFixed(2),
          unit_name: unitName(id_property),
          receipt_no: `RC-${id}`,
          post_type: 'AR',
          document_no: id,
          trtype,
        }))
    },
    '/Finance/paymenthistorycount': ({ text, list }) => {
      const receipts = receiptsOf(own(text('id_user'), list('id_units_array')))
      // Sums the receipts from the given day on, that day included.
      const since = (first: string) => total(receipts.filter(({ day }) => day >= first))
      // The month starts on its first day, so on 15 March it counts from 1 March. The year instead
      // reaches back 365 days from today and does not start in January.
      return {
        totalPaid: since(''),
        monthPaid: since(dayjs().format('YYYY-MM-01')),
        yearPaid: since(dayFromNow(-365)),
      }
    },
    '/Finance/getreceipt': ({ text }) => {
      // txn_id is the bare id, without the TXN- that the history puts before it.
      const { id } = required(
        ledgerOf(town).receipts.find((one) => one.id === text('txn_id')),
        'There is no receipt for this payment',
      )
      return `/documents/receipt-${id}.pdf`
    },
  }
}
