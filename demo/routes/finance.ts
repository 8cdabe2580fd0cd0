/*
 * Shows a resident's open bills grouped by type and takes payments against them. A payment starts
 * in billPayment, which checks the units and the amount and opens a transaction; the bills change
 * only when that transaction is paid and its callback runs payBills. All amounts are read from and
 * written to the rows of `town.bills`, so the summary reflects a payment as soon as it settles.
 */
import { bookPayment } from '../ledger.ts'
import { Refusal, required } from '../route.ts'
import type { Routes } from '../route.ts'
import { residentOf, unitsOf } from '../town.ts'
import type { Bill, Town } from '../town.ts'
import { gateway, openTransaction, payTransaction } from './gateway.ts'
import { statements } from './statements.ts'
import { transfers } from './transfers.ts'

/**
 * Rounds to two decimals after each sum, so binary fractions don't pile up: 0.1 + 0.2 becomes 0.3,
 * not 0.30000000000000004.
 */
const inFils = (amount: number) => Math.round(amount * 100) / 100
const open = (bill: Bill) => inFils(bill.amount + bill.penalty - bill.paid)

/** The oldest bills are paid first. */
function payBills(town: Town, bills: Bill[], amount: number) {
  // With 120 to spend on bills that have 100 and 50 open, the first takes 100, the second the
  // remaining 20, and `rest` ends at 0.
  let rest = amount
  // The sorted list is a new array holding the same bill objects, so changing `paid` below changes
  // the town's own rows. Dates are compared as text, which needs them written year first.
  for (const bill of bills.toSorted((a, b) => a.due_date.localeCompare(b.due_date))) {
    const part = Math.min(open(bill), rest)
    bill.paid = inFils(bill.paid + part)
    rest = inFils(rest - part)
    // Bills reached after the money has run out get a part of 0 and no ledger entry.
    if (part > 0) bookPayment(town, bill.id_property, part)
  }
}

const sum = (bills: Bill[], part: (bill: Bill) => number) =>
  bills.reduce((total, bill) => total + part(bill), 0).toFixed(2)

/** What the resident owes and how it can be paid. */
export function finance(town: Town): Routes {
  const ownerTypes = new Map(town.communities.map((one) => [one.id_community, one.owner_type]))

  /** One row for each type of bill. Communities of owner type U have their amounts in fields of their own. */
  function overview(id_user: string, chosen: string[]) {
    // An empty choice means all units of the resident. The bills are copied here to carry their
    // community's owner type.
    const bills = unitsOf(town, id_user)
      .filter((unit) => !chosen.length || chosen.includes(unit.id_property))
      .flatMap(({ id_property, id_community }) =>
        town.bills
          .filter((bill) => bill.id_property === id_property)
          .map((bill) => ({ ...bill, post_type: ownerTypes.get(id_community) })),
      )
    // One group for each pair of owner type and bill type. A group holds at least one bill, so its
    // first one can speak for the rest.
    return [...Map.groupBy(bills, (bill) => `${bill.post_type} ${bill.inv_type}`).values()].map((same) => {
      // The suffix becomes part of the field names below: owner type U yields
      // `total_outstanding_amt_dub`, others `total_outstanding_amt`.
      const suffix = same[0]?.post_type === 'U' ? '_dub' : ''
      return {
        inv_type: same[0]?.inv_type,
        post_type: same[0]?.post_type,
        [`total_outstanding_amt${suffix}`]: sum(same, open),
        [`pending_outstanding${suffix}`]: sum(same, open),
        ...(suffix && { total_invoices_amt_dub: '0.00' }),
        total_penalty_amount: sum(same, (bill) => Math.min(bill.penalty, open(bill))),
        paid_amount: sum(same, (bill) => bill.paid),
      }
    })
  }

  /** Opens the payment of so much of what is owed for these units. */
  function billPayment(id_user: string, units: string[], amount: number) {
    const own = unitsOf(town, required(residentOf(town, id_user), 'Please login again').id_user)
    // Starting from the resident's own units drops foreign ids and counts a unit sent twice once.
    const chosen = own.filter((unit) => units.includes(unit.id_property)).map((unit) => unit.id_property)
    if (!chosen.length) throw new Refusal('Please choose a unit')
    // Written as a negation so that NaN, from text that is no number, is refused too.
    if (!(amount > 0)) throw new Refusal('The amount must be above 0')
    // The bills are picked when the payment settles, not when it is opened.
    return openTransaction(town, amount, () =>
      payBills(
        town,
        town.bills.filter((bill) => chosen.includes(bill.id_property)),
        amount,
      ),
    )
  }

  return {
    ...gateway(town),
    ...statements(town),
    ...transfers(town),
    '/finance/expresspay': ({ text, list }) => ({
      status: 'success',
      data: {
        billing_details: {
          payment_trans_id: billPayment(
            text('id_user'),
            [text('id_unit'), ...list('id_unit_arr')],
            Number(text('payable_amount')),
          ),
        },
      },
    }),
    '/finance/apiPayments': ({ text }) => {
      // Checked before anything is opened, so a refused wallet leaves no transaction behind.
      if (text('merchantSKey') !== 'demo' || !text('fluidDataval'))
        throw new Refusal('The wallet was refused')
      // A `trans_id` pays a transaction opened earlier; without one, opening and paying happen in
      // this one call.
      payTransaction(
        town,
        text('trans_id') || billPayment(text('id_user'), [text('id_unit')], Number(text('payable_amount'))),
      )
      return {}
    },
    '/finance/apiLogger': () => ({}),
    '/V2/Finance/getallunitinvoicesamount': ({ text, list }) =>
      overview(required(residentOf(town, text('id_user')), 'Please login again').id_user, list('unit_arr')),
    '/MyProfile/getPaymentMid': ({ text }) => {
      required(
        town.precincts.find((one) => one.id_precinct === text('id_precinct')),
        'Online payment is not available',
      )
      return {
        payment_geteway_type: 'ADCB',
        api_key: 'demo',
        api_public_key: 'demo',
        public_key: 'demo',
        api_secret_key: 'demo',
        account_mid: 'demo',
        apple_pay: 'Y',
        bank_account_name: 'Morlen Owners Association',
        bank_name: 'Sandpiper Demo Bank',
        bank_account_number: '0123456789012',
        bank_branch_name: 'Lantern Quay',
        bank_iban: 'AE070331234567890123456',
        bank_swfit_code: 'DEMOAEAA',
      }
    },
    '/ServiceCharge/scPaymentTransferCategory': () => [
      { id_service: '53', service_name: 'Bank Transfer' },
      { id_service: '54', service_name: 'Cheque' },
      { id_service: '55', service_name: 'Cash Deposit' },
    ],
    // Nobody here owes a fee that is on no invoice.
    '/ServiceRequest/nocPMChargeDetails': () => ({ pm_charges: null }),
  }
}
