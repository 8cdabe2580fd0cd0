/*
 * Pins down the rules of the storage module with fixed days, so no result depends on when the
 * tests run. The first tables cover contract ends, month limits, the days for a short renewal and
 * the choice of the payable sum. The rest pass one server record and one wish through the shapes
 * and compare the bodies built for a booking and a renewal.
 */
import { read } from '@/core/shapes'
import {
  bookingMonths,
  contractEnd,
  payableOf,
  Renewal,
  renewalBody,
  renewalMonths,
  shortTermDays,
  Statement,
  storageBody,
} from './storage'

// One month from 31 January is clamped to 28 February, and a day less gives the 27th. No months at
// all lead to the day before the start.
test.each([
  ['2027-01-31', '1', '2027-02-27'],
  ['2026-12-20', '6', '2027-06-19'],
  ['2027-01-01', '', '2026-12-31'],
])('from %s, %j months end on %s', (start, months, end) => expect(contractEnd(start, months)).toBe(end))

// Each pair is least and most months, first for booking, then for renewing. A tenancy until
// 2027-06-19 allows a booking of 6 months, as its last day counts in full, but a renewal of 5,
// since about 5.97 is rounded down.
test.each([
  [4, '2027-06-19', [6, 6], [6, 5]],
  [4, '2027-06-18', [6, 5], [6, 5]],
  [4, '2027-06-30', [6, 6], [6, 6]],
  [4, '2026-12-01', [6, 0], [6, -1]],
  [3, '2027-06-30', [6, 24], [1, 6]],
  [18, '', [6, 12], [1, 12]],
])(
  'on 20 December role %i, staying until %j, books %j months and renews for %j',
  (id_role, end, booked, renewed) => {
    // Turns a negative zero into a plain one, because `toEqual` tells the two apart.
    const bounds = (rule: typeof bookingMonths) =>
      Object.values(rule({ id_role }, 6, end, '2026-12-20')).map((bound) => bound || 0)
    expect([bounds(bookingMonths), bounds(renewalMonths)]).toEqual([booked, renewed])
  },
)

// On 31 December, a contract that ended on the 30th would be extended to today by one day, so it
// takes two and reaches 1 January.
test.each([
  ['2026-12-31', '2027-01-01'],
  ['2027-01-01', '2027-01-02'],
  ['2026-12-30', '2027-01-01'],
])('on New Year’s Eve a contract that ends on %s is extended to %s at least', (end, minDate) =>
  expect(shortTermDays(end, '2026-12-31')).toMatchObject({ minDate }),
)

/**
 * The thousands comma in `1,400.00` matters: the figure must be read as a number to be compared
 * with 0, yet be returned with its comma.
 */
const statement = read(Statement, {
  ...{ rent_amount: 1000, discounted_amt: '100.00', rent_aft_discount: '900.00' },
  ...{ discount_aft_amt: '1,400.00', pay_amount: '1500.00', discountCheckoutDate: 'Jul 15, 2027' },
})!

test.each([
  [statement, false, '1,400.00'],
  [statement, true, '1500.00'],
  [{ ...statement, discount_aft_amt: '0.00' }, false, '1500.00'],
])('what is payable, case %#', (one, isShort, payable) => expect(payableOf(one, isShort)).toBe(payable))

/**
 * `id_user` is 8 here and 1 in `user`, so a body shows which of the two it took. `min_duration`
 * and `renewal_fee` are text that must come out as numbers.
 */
const record = {
  storage: {
    id_community_storage: 6,
    min_duration: '3',
    rent_wo_vat: '2400.00',
    deposit: '500.00',
    storage_number: 'A1',
  },
  discountDetails: { percentage: 10 },
  booked_status: [{ check_out: '2026-12-31 00:00:00', renewal_no_of_keys: 2 }],
  ...{
    renewal_booked_id: 44,
    renewal_fee: '50',
    renewal_org: '47.62',
    late_penalty_fee: 0,
    id_user: 8,
    id_unit: 9,
  },
}
const user = { id_user: 1, id_user_type: '1', first_name: 'Mo' }
const wish = {
  user,
  id_community: 12,
  statement,
  start: '2027-01-01',
  end: '2027-06-30',
  months: '6',
  purpose: 'Bikes',
}
const unit = { min_book_duation: 3, rent_yearly: '2400.00', deposit: '500.00' }
/**
 * Drops undefined fields and gives pairs, so the comparisons below also depend on the order in
 * which a body names its fields.
 */
const sent = (body: object) => Object.entries(body).filter(([, value]) => value !== undefined)

test('the booking of a unit names its offer only where there is one', () => {
  const book = (fields: object) =>
    sent(storageBody(read(Renewal, { ...record, ...fields })!, { ...wish, id_unit: 5, moveIn: '2027-01-03' }))
  const plain = {
    ...{
      id_community_storage: 6,
      id_community: 12,
      id_user: 1,
      id_unit: 5,
      ...unit,
      storage_number: 'A1',
      id_user_type: '1',
    },
    ...{ check_in: 'January 1, 2027', checkOut: 'June 30, 2027', storage_movein_date: 'January 3, 2027' },
    ...{ payAmount: '1,400.00', applicant_name: 'Mo', months: '6', description: 'Bikes' },
  }
  // An empty array stands for no offer, just as a missing record does.
  expect(book({ discountDetails: [] })).toEqual(sent(plain))
  expect(book({})).toEqual(sent({ ...plain, discountPayableAmount: '100.00', PromoDate: 'Jul 15, 2027' }))
})

// A short renewal sends no months and no discount, states its end as a plain date and costs the
// undiscounted sum.
test.each([
  [
    false,
    {
      months: '6',
      check_in: 'January 1, 2027',
      checkOut: 'June 30, 2027',
      discountPayableAmount: '900.00',
      PromoDate: 'Jul 15, 2027',
    },
    '1,400.00',
  ],
  [true, { check_in: 'January 1, 2027', checkOut: '2027-06-30' }, '1500.00'],
])('a renewal, short: %s', (isShort, period, payAmount) =>
  expect(sent(renewalBody(read(Renewal, record)!, { ...wish, id_community_storage: 6, isShort }))).toEqual(
    sent({
      ...{
        id_community_storage: 6,
        id_community: 12,
        id_user: 8,
        id_unit: 9,
        ...unit,
        id_user_type: '1',
        applicant_name: 'Mo',
      },
      ...{
        ...period,
        storage_movein_date: 'January 1, 2027',
        payAmount,
        description: 'Bikes',
        renewal_booked_id: 44,
      },
      ...{ renewal_no_of_keys: 2, is_short_term: Number(isShort), renewal_fee: 50, renewal_org: '47.62' },
    }),
  ),
)
