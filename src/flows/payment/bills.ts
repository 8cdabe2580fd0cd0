import { roundAmount } from '@/core/amounts'
import type { Fields, Selection, UserRecord } from '@/core/records'
import { amount, asIs, read, record, rows, text, type Read } from '@/core/shapes'

/** What is owed of one type of bill. Communities of owner type U have their amounts in fields of their own. */
export const FinanceRow = record({
  inv_type: text,
  post_type: text,
  total_outstanding_amt: amount,
  total_outstanding_amt_dub: amount,
  pending_outstanding: amount,
  pending_outstanding_dub: amount,
  total_invoices_amt_dub: amount,
  paid_amount: amount,
  /** A payment sends it back as it came. */
  total_penalty_amount: asIs,
})
export type FinanceRow = Partial<Read<typeof FinanceRow>>
export const FinanceRows = rows(FinanceRow)

export interface Totals {
  cost: number
  /** The late-payment part of it. */
  penalityAmount: number
}

type Figure = Exclude<keyof FinanceRow, 'inv_type' | 'post_type'>

/** These fields of all rows together, rounded once. */
export const sumOf = (rows: readonly FinanceRow[], ...fields: Figure[]) =>
  roundAmount(
    rows.flatMap((row) => fields.map((field) => read(amount, row[field]) ?? 0)).reduce((a, b) => a + b, 0),
  )

/** What the chosen units owe together. The first row tells how a single community writes its amounts. */
export function totalsOf(
  rows: readonly FinanceRow[],
  { communities }: Pick<Selection, 'communities'>,
): Totals {
  if (communities.length > 1)
    return { cost: sumOf(rows, 'total_outstanding_amt', 'total_outstanding_amt_dub'), penalityAmount: 0 }
  switch (rows[0]?.post_type) {
    case 'U':
      return { cost: sumOf(rows, 'total_outstanding_amt_dub'), penalityAmount: 0 }
    case 'P': {
      const due = rows.filter((row) => row.total_outstanding_amt)
      return { cost: sumOf(due, 'total_outstanding_amt'), penalityAmount: sumOf(due, 'total_penalty_amount') }
    }
    default:
      return { cost: 0, penalityAmount: 0 }
  }
}

/** What the card page has to know. Each kind of community has its bills posted in its own way. */
export function paymentDetailsOf(
  { communities, units }: Selection,
  { id_partners }: UserRecord,
  rows: readonly FinanceRow[],
  payable_amount: number,
): Fields {
  const ids = units.map(({ id_property }) => id_property)
  const common = { payable_amount, id_precinct: units[0]?.id_precinct, id_user: id_partners }
  if (communities[0]?.owner_type === 'U')
    return { ...common, id_unit: ids[0], id_unit_arr: ids, post_type: 'LT' }
  return {
    ...common,
    ...(ids.length > 1 ? { id_unit_arr: ids } : { id_unit: ids[0] }),
    post_type: 'OT',
    penality_amount: rows[0]?.total_penalty_amount || '',
  }
}
