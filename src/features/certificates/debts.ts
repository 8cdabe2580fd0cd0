import * as v from 'valibot'
import { dateMonthYear } from '@/core/dates'
import type { Fields, UnitRecord, UserRecord } from '@/core/records'
import { amount, asIs, mapped, ofReply, part, read, record, rows, text, type Shape } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import { whole } from '@/flows/certificates/fees'
import { nocSaleChargeDetails, nocSaleChargePay } from '@/server/actions/noc'
import { expressPay } from '@/server/actions/payments'
import { serviceScCal } from '@/server/actions/tawtheeq'
import type { Outcome } from '@/server/call'

/** Something that a unit owes. */
export interface Debt {
  /** The amount as the server wrote it, after its currency. */
  written: string
  caption: string
  cost: number
  penalityAmount: number
  /** False for what has to wait until the older debts are paid. */
  isPayable: boolean
  /** Asks for the transaction that pays it. */
  order: (unit: UnitRecord, user: UserRecord) => Thunk<Promise<Outcome>>
}

/** Where a form learns what a unit owes. */
export interface Ledger {
  load: (body: Fields) => Thunk<Promise<Outcome>>
  body: (unit: UnitRecord, user: UserRecord) => Fields
  /** Null where the server has no charges for the unit at all, paid or not. */
  shape: Shape<Debt[] | null>
  /** No form opens until it has answered. */
  isBinding?: true
}

const owed = { outstanding_amount: asIs, penality_amount: amount }
const outstanding = 'Outstanding charges'

const figuresOf = (currency: string, row: { outstanding_amount: unknown; penality_amount?: number }) => ({
  written: `${currency} ${read(text, row.outstanding_amount)}`,
  cost: read(amount, row.outstanding_amount) ?? 0,
  penalityAmount: row.penality_amount ?? 0,
})

const isDue = ({ cost }: { cost: number }) => cost > 0

/** The whole service charge in one sum. */
export const serviceCharge: Ledger = {
  load: serviceScCal,
  body: ({ id_property }, { id_user }) => ({ id_user, id_unit: id_property }),
  shape: ofReply(
    mapped(record({ status: v.literal('success'), data: part(owed) }), ({ data }) => {
      const debt: Debt = {
        ...figuresOf('ADE', data),
        caption: outstanding,
        isPayable: true,
        order: ({ id_precinct, id_property }, { id_partners }) =>
          expressPay({
            payable_amount: data.outstanding_amount,
            id_precinct,
            id_unit_arr: [String(id_property)],
            id_user: id_partners,
          }),
      }
      return [debt].filter(isDue)
    }),
  ),
}

const SaleChargeRow = record({
  ...owed,
  calculate_amount: asIs,
  current_year_sc: asIs,
  start_date: asIs,
  end_date: asIs,
})

const day = (date: unknown) => dateMonthYear(read(text, date)) || '--'

/** A sale settles the service charge period by period, up to the day of the sale. */
export const saleCharges: Ledger = {
  load: nocSaleChargeDetails,
  body: ({ id_property, id_community }, { id_user }) => ({ id_user, id_unit: id_property, id_community }),
  isBinding: true,
  shape: mapped(record({ sc_details: rows(SaleChargeRow) }), ({ sc_details: all }) => {
    // What has been paid stays listed, and holds up nothing.
    const due = all.filter((row) => isDue(figuresOf('AED', row)))
    const debts = due.map((row): Debt => {
      const { start_date, end_date, current_year_sc, calculate_amount } = row
      const flags = read(text, calculate_amount) + '/' + read(text, current_year_sc)
      const captions: Record<string, string> = {
        'Y/N': 'Current year invoice has not been issued',
        'Y/Y': `Service charge calculated from ${day(start_date)} to ${day(end_date)}`,
      }
      return {
        ...figuresOf('AED', row),
        caption: captions[flags] ?? outstanding,
        isPayable: due.length === 1 || flags === 'N/N',
        order: (unit, { id_user }) =>
          nocSaleChargePay({
            id_user,
            id_unit: whole(unit.id_property),
            id_precinct: whole(unit.id_precinct),
            id_community: whole(unit.id_community),
            start_date,
            end_date,
            total_amount: row.outstanding_amount,
            current_year_sc,
            calculate_amount,
          }),
      }
    })
    return all.length ? debts : null
  }),
}
