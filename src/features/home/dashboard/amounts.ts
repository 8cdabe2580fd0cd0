import { amountOf, roundAmount } from '@/core/amounts'
import { sameId, type Fields, type Selection, type UserRecord } from '@/core/records'

/** What is owed of one type of bill. Communities of owner type U have their amounts in a field of their own. */
export interface FinanceRow {
  post_type?: string
  total_outstanding_amt?: number | string
  total_outstanding_amt_dub?: number | string
  total_penalty_amount?: number | string
}

export interface Totals {
  cost: number
  /** The late-payment part of it. */
  penalityAmount: number
}

const sum = (rows: readonly FinanceRow[], ...fields: (keyof FinanceRow)[]) =>
  roundAmount(rows.reduce((total, row) => fields.reduce((so, field) => so + amountOf(row[field]), total), 0))

/** What the chosen units owe together. The first row tells how a single community writes its amounts. */
export function totalsOf(
  rows: readonly FinanceRow[],
  { communities }: Pick<Selection, 'communities'>,
): Totals {
  if (communities.length > 1)
    return { cost: sum(rows, 'total_outstanding_amt', 'total_outstanding_amt_dub'), penalityAmount: 0 }
  switch (rows[0]?.post_type) {
    case 'U':
      return { cost: sum(rows, 'total_outstanding_amt_dub'), penalityAmount: 0 }
    case 'P': {
      const due = rows.filter((row) => amountOf(row.total_outstanding_amt) !== 0)
      return { cost: sum(due, 'total_outstanding_amt'), penalityAmount: sum(due, 'total_penalty_amount') }
    }
    default:
      return { cost: 0, penalityAmount: 0 }
  }
}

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

/**
 * The amount field while somebody types: figures with at most two decimals, and never more than the total,
 * which takes the place of anything else. What the field shows is what is paid.
 */
export function typedAmount(text: string, total: number) {
  const typed = /^(\d*[.,]?\d{0,2})\d*$/.exec(text.trim())?.[1]?.replace(',', '.')
  return typed !== undefined && !(Number(typed) > total) ? typed : total.toFixed(2)
}
