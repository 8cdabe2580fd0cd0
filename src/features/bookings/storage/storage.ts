/*
 * Holds the shapes and rules that booking and renewing a storage unit share, without any interface
 * code. Server answers are read through the records into typed values. The date functions then set
 * contract ends and limits, and the body functions join details, statement and wish into what is
 * sent back. Days travel as year-first text, so they can be compared as strings, and are put into
 * words only in the bodies.
 */
import { dayjs, yearDayMonth } from '@/core/dates'
import { sameId, type UserRecord } from '@/core/records'
import { isOwner, isTenant } from '@/core/roles'
import {
  amount,
  asIs,
  id,
  mapped,
  part,
  read,
  record,
  rows,
  text,
  within,
  type Id,
  type Read,
} from '@/core/shapes'
import { countOf, Pictures } from '../offer/values'

/**
 * Fields read as `amount` become numbers for reckoning or display. `rent_wo_vat` is read as `id`,
 * which keeps it as it came, '2400.00' for instance, because it goes back in the body.
 */
const Unit = record({
  id_community_storage: id,
  storage_name: text,
  location: text,
  rent: amount,
  rent_wo_vat: id,
  deposit: text,
  is_vat_included: text,
  min_duration: amount,
  store_width_hight: amount,
  no_of_keys: text,
  store_type: text,
  storage_number: id,
  is_active: text,
})

const Terms = part({
  percentage: amount,
  no_of_days: amount,
  within_contract: text,
  validity_from: text,
  validity_to: text,
  min_duration: amount,
})
/** There is none where the record is missing or empty. */
const Offer = mapped(asIs, (offer) => (offer && Object.keys(offer).length ? read(Terms, offer) : undefined))
export type Offer = Read<typeof Terms>

/**
 * Shared by both records, so a `Renewal` also fits wherever a `Storage` is expected, as in
 * `unitTerms`.
 */
const shown = { storage: Unit, images: Pictures, discountDetails: Offer }
export const Storage = record(shown)
export type Storage = Read<typeof Storage>

/**
 * The key fields pass through untouched, because `renewalBody` sends them back. Only `check_out`
 * is converted, losing its time: '2026-12-31 00:00:00' becomes '2026-12-31'.
 */
const Contract = record({
  check_out: mapped(text, yearDayMonth),
  renewal_no_of_keys: asIs,
  key_handover_file_url: asIs,
  key_handover_file_name: asIs,
  key_handover_on: asIs,
  key_handover_by: asIs,
})

/**
 * A fee and its `_org` partner belong together: the fee is a number to test against 0, the partner
 * is kept as it came.
 */
export const Renewal = record({
  ...shown,
  booked_status: rows(Contract),
  renewal_booked_id: id,
  renewal_fee: amount,
  renewal_org: id,
  late_penalty_fee: amount,
  late_penalty_org: id,
  renewal_storage: amount,
  short_term_applied: amount,
  id_user: id,
  id_unit: id,
})
export type Renewal = Read<typeof Renewal>

/** Under this name the renewal of a contract is paid for. */
export const renewalOf = (contract?: Id) => `renewal of storage contract ${contract}`

/** Figures that go back to the server are kept as they came. */
export const Statement = record({
  rent_amount: amount,
  discounted_amt: id,
  discount_aft_amt: id,
  pay_amount: id,
  rent_aft_discount: id,
  discount_msg: text,
  discountCheckoutDate: text,
})
export type Statement = Read<typeof Statement>

/** The last day of the user's tenancy; empty where there is none. */
export const TenancyEnd = within('end_date', mapped(text, yearDayMonth))

/** Discounts are for long terms only. */
export const payableOf = ({ discount_aft_amt, pay_amount }: Statement, isShort = false) =>
  !isShort && (read(amount, discount_aft_amt) ?? 0) > 0 ? discount_aft_amt : pay_amount

/**
 * An unknown size gives an empty text, while 0 gives '0.00'. 10 becomes '107.64'.
 */
export const squareFeet = (metres?: number) => (metres === undefined ? '' : (metres * 10.7639).toFixed(2))

export const daysAfter = (day: string, days: number) => yearDayMonth(dayjs(day).add(days, 'day'))

/** The last day of a contract that begins on `start`. */
export const contractEnd = (start: string, months: string) =>
  yearDayMonth(dayjs(start).add(countOf(months), 'month').subtract(1, 'day'))

/**
 * Asking for the role alone lets the rules be called with less than a whole user record.
 */
type Role = Pick<UserRecord, 'id_role'>

/** Tenants, and the residents who are treated like them. */
export const isLodger = (user: Role) => isTenant(user) || sameId(user.id_role, 18)

/**
 * The limit where no tenancy end applies.
 */
const usualMost = (user: Role) => (isOwner(user) ? 24 : 12)

/** A tenant books no longer than the tenancy lasts. */
export const bookingMonths = (user: Role, least: number | undefined, tenancyEnd: string, today: string) => ({
  minimumValue: least ?? 3,
  maximumValue:
    isTenant(user) && tenancyEnd ? dayjs(tenancyEnd).add(1, 'day').diff(today, 'month') : usualMost(user),
})

/**
 * Unlike `bookingMonths`, this lets a known tenancy end limit users of every role, and holds only
 * tenants to the unit's least duration.
 */
export function renewalMonths(user: Role, least: number | undefined, tenancyEnd: string, today: string) {
  // The fraction is kept for the rounding below. With no tenancy end this is not a number, which
  // does no harm because the limit then comes from `usualMost`.
  const left = dayjs(tenancyEnd).diff(today, 'month', true)
  // Where today's day of the month is past that of the end, the last month is incomplete and is
  // dropped: 20 December to 19 June is about 5.97 and gives 5. Otherwise the nearest whole number
  // counts: 1 December to 30 June is about 6.97 and gives 7. An end already past can make the
  // limit negative.
  const round = dayjs(today).date() > dayjs(tenancyEnd).date() ? Math.floor : Math.round
  return {
    minimumValue: isTenant(user) ? (least ?? 3) : 1,
    maximumValue: tenancyEnd ? round(left) : usualMost(user),
  }
}

/** The days on which a short renewal may end. */
export const shortTermDays = (checkOut: string, today: string) => ({
  minDate: daysAfter(checkOut, daysAfter(checkOut, 1) > today ? 1 : 2),
  maxDate: daysAfter(checkOut, 30),
})

/**
 * Turns '2027-01-01' into 'January 1, 2027', the form the bodies use for most of their days.
 */
const inWords = (day: string) => dayjs(day).format('MMMM D, YYYY')

/**
 * The part of the body that a booking and a renewal have in common.
 */
const unitTerms = ({ storage }: Storage) => ({
  min_book_duation: storage.min_duration,
  rent_yearly: storage.rent_wo_vat,
  deposit: storage.deposit,
})

/**
 * What the two bodies need besides the server's record. `start` and `end` are year-first days, and
 * `months` stays the text that was entered.
 */
interface Wish {
  user: UserRecord
  id_community?: Id
  statement: Statement
  start: string
  end: string
  months: string
  purpose: string
}

/**
 * User and unit come from the wish, as there is no contract yet. The discount fields are added
 * only where the unit has an offer, and an empty promotional date is left undefined.
 */
export function storageBody(details: Storage, wish: Wish & { id_unit?: Id; moveIn: string }) {
  const { user, statement } = wish
  return {
    id_community_storage: details.storage.id_community_storage,
    id_community: wish.id_community,
    id_user: user.id_user,
    id_unit: wish.id_unit,
    ...unitTerms(details),
    storage_number: details.storage.storage_number,
    id_user_type: user.id_user_type,
    check_in: inWords(wish.start),
    checkOut: inWords(wish.end),
    storage_movein_date: inWords(wish.moveIn),
    payAmount: payableOf(statement),
    applicant_name: user.first_name,
    months: wish.months,
    description: wish.purpose,
    ...(details.discountDetails && {
      discountPayableAmount: statement.discounted_amt,
      PromoDate: statement.discountCheckoutDate || undefined,
    }),
  }
}

/**
 * User and unit come from the contract being renewed, while the applicant's name and user type are
 * those of the present user. A short renewal omits months and discount, and `payableOf` is told so
 * as well, so that the sum matches.
 */
export function renewalBody(renewal: Renewal, wish: Wish & { id_community_storage?: Id; isShort: boolean }) {
  const { user, statement, isShort } = wish
  // A missing fee counts as 0, so neither it nor its partner is sent.
  const { renewal_fee = 0, renewal_org, late_penalty_fee = 0, late_penalty_org } = renewal
  // Takes the first contract row and removes its old end, which would otherwise travel along with
  // the key fields. Without a row nothing is left to spread.
  const { check_out: _end, ...keys } = renewal.booked_status[0] ?? { check_out: '' }
  return {
    id_community_storage: wish.id_community_storage,
    id_community: wish.id_community,
    id_user: renewal.id_user,
    id_unit: renewal.id_unit,
    ...unitTerms(renewal),
    id_user_type: user.id_user_type,
    applicant_name: user.first_name,
    ...(!isShort && { months: wish.months }),
    check_in: inWords(wish.start),
    checkOut: isShort ? wish.end : inWords(wish.end),
    ...(!isShort &&
      renewal.discountDetails && {
        discountPayableAmount: statement.rent_aft_discount,
        PromoDate: statement.discountCheckoutDate || undefined,
      }),
    storage_movein_date: inWords(wish.start),
    payAmount: payableOf(statement, isShort),
    description: wish.purpose,
    renewal_booked_id: renewal.renewal_booked_id,
    ...keys,
    is_short_term: isShort ? 1 : 0,
    ...(renewal_fee > 0 && { renewal_fee, renewal_org }),
    ...(late_penalty_fee > 0 && { late_penalty_fee, late_penalty_org }),
  }
}
