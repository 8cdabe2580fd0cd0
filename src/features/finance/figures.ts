import { roundAmount } from '@/core/amounts'
import { sumOf, type FinanceRow } from '@/flows/payment/bills'

type Rows = readonly FinanceRow[]

const outstanding = (rows: Rows) => sumOf(rows, 'total_outstanding_amt')
const ofTypes = (rows: Rows, ...types: string[]) => rows.filter((row) => types.includes(row.inv_type ?? ''))
const without = (rows: Rows, some: Rows) => rows.filter((row) => !some.includes(row))

/** The figures of the finance home. The first row tells how the community writes its amounts. */
export function homeFigures(rows: Rows) {
  const [first] = rows
  if (first?.post_type === 'U') {
    const { total_outstanding_amt_dub: charges, total_invoices_amt_dub: others } = first
    return {
      cost: sumOf(rows, 'total_outstanding_amt_dub'),
      penalityAmount: 0,
      serviceCharges: charges ?? 0,
      payable: charges === undefined || others === undefined ? 0 : roundAmount(charges + others),
      others: others ?? 0,
    }
  }
  const owed = rows.filter((row) => row.total_outstanding_amt !== undefined)
  const charges = ofTypes(rows, 'SC', 'Fines')
  return {
    cost: outstanding(owed),
    penalityAmount: sumOf(owed, 'total_penalty_amount'),
    serviceCharges: outstanding(charges.slice(-1)),
    payable: sumOf(rows, 'pending_outstanding'),
    others: outstanding(without(rows, charges)),
  }
}

/** The figures of the page behind the home's cards. Here fines count among the others, and so does the admin fee. */
export function chargeFigures(rows: Rows, adminFee: number) {
  const charges = ofTypes(rows, 'SC')
  const utilities = outstanding(without(rows, charges))
  return {
    serviceCharges: outstanding(charges.slice(-1)),
    payable: sumOf(rows, 'pending_outstanding'),
    others: roundAmount(adminFee + utilities),
    utilities,
  }
}
