/*
 * Lets residents see the cheques they handed in and ask to have them replaced or postponed.
 * `chosen` guards the forms and the submissions, and the charge is then worked out from the fees
 * below. `charged` opens the payment and marks the cheques as pending only when its callback runs.
 * All calls share one list per town, and the lists a call sends are matched to its cheques by
 * position.
 */
import dayjs from 'dayjs'
import { addressOf, cities, courierCharge } from '../courier.ts'
import { dayFromNow, daysUntil, now, timeFromNow } from '../dates.ts'
import { bank_name } from '../requestSamples.ts'
import { Refusal, Reply, required } from '../route.ts'
import type { Routes } from '../route.ts'
import type { Town } from '../town.ts'
import { openTransaction } from './gateway.ts'
import { ownerCheques } from './ownerCheques.ts'

/** A cheque that a resident has handed in. Status: 1 held, 2 cleared, 6 waits for a request about it. */
interface Cheque {
  id: string
  id_user: string
  id_property: string
  /**
   * The key under which `newDatesOf` reports postponed dates, so it has to be unique among a
   * resident's cheques.
   */
  cheque_number: string
  /**
   * Stays as first written: a postponement is noted in `new_date` beside it, and both the fee and
   * the 30-day rule go by this date.
   */
  cheque_date: string
  cheque_amount: string
  bank_name: string
  status: '1' | '2' | '6'
  /** Where an earlier postponement has put it. */
  new_date?: string
  /** Of type 1 for a replacement, 2 for a postponement. */
  request?: { ctype: '1' | '2'; created_on: string; new_date?: string; tracking_id?: string }
}

const statusNames = { 1: 'Open', 2: 'Closed', 6: 'Pending' }
const banks = [bank_name, 'Palm Coast Bank', 'Desert Rose Bank', 'Harbour Savings'].map((name, index) => ({
  id: 11 + index,
  bank_name: name,
}))
/**
 * Taken for each cheque in a postponement, but once for a whole replacement.
 */
const adminFee = 105
const feePerDay = 5

function createCheques(): Cheque[] {
  const created_on = timeFromNow(-3, '09:15')
  // `days` counts from today, negative for the past, so the samples stay equally far from today
  // whenever they are created.
  const samples: [id_user: string, id_property: string, days: number, more?: Partial<Cheque>][] = [
    ['1001', '1213', -40, { status: '2' }],
    ['1001', '1213', 50],
    ['1001', '1213', 140],
    ['1002', '1212', -70, { status: '2' }],
    ['1002', '1212', 20],
    ['1002', '1212', 45],
    ['1002', '1212', 75, { new_date: dayFromNow(82) }],
    ['1002', '1212', 105],
    ['1004', '1223', 60, { status: '6', request: { ctype: '1', created_on, tracking_id: '44097655' } }],
    ['1004', '1223', 150, { status: '6', request: { ctype: '2', created_on, new_date: dayFromNow(164) } }],
    ['1004', '1223', 240],
  ]
  // `more` comes last so that it can replace the default status '1'. Ids run from 6101 and cheque
  // numbers from 410021.
  return samples.map(([id_user, id_property, days, more], index) => ({
    id: `${6101 + index}`,
    id_user,
    id_property,
    cheque_number: `${410_021 + index}`,
    cheque_date: dayFromNow(days),
    cheque_amount: '18500.00',
    bank_name,
    status: '1',
    ...more,
  }))
}

/**
 * Cheques without an earlier postponement are left out. A date that is only requested sits inside
 * `request` and does not appear here.
 */
const newDatesOf = (all: Cheque[]) =>
  Object.fromEntries(
    all.flatMap(({ cheque_number, new_date }) => (new_date ? [[cheque_number, { new_date }]] : [])),
  )

/** Shipping the old cheques back is a second way. */
const shippingCharge = (city: string, way: string) => courierCharge(city) * (way === '1' ? 2 : 1)

/**
 * Adds up the fees for pairs of old and new dates. Postponing one cheque by 7 days and another by
 * 14 costs 105 + 35 and 105 + 70, together 315.
 */
const postponementCharge = (from: string[], to: string[]) =>
  from.reduce((sum, day, index) => {
    // A missing new date becomes an invalid one, and its difference is NaN.
    const days = dayjs(to[index] ?? '').diff(day, 'day')
    // Written as a negated range because NaN fails both comparisons and is refused too; testing
    // for `days < 0 || days > 29` would let it through. 0 and 29 are both allowed.
    if (!(days >= 0 && days <= 29)) throw new Refusal('A cheque can be postponed by 29 days at most')
    return sum + adminFee + feePerDay * days
  }, 0)

/** The cheques that residents have handed in: their replacement and their postponement. */
export function cheques(town: Town): Routes {
  const all = createCheques()

  // Returns the cheques in the order of the ids, which the callers need to pair them with banks,
  // copies and dates. A single unsuitable cheque refuses the whole call: it has to be the
  // resident's, held, and dated at least 30 days ahead, so one due in 45 days passes and one due
  // in 20 does not.
  function chosen(id_user: string, ids: string[]) {
    if (!ids.length) throw new Refusal('Please select one or more valid cheques.')
    return ids.map((id) =>
      required(
        all.find(
          (one) =>
            one.id === id &&
            one.id_user === id_user &&
            one.status === '1' &&
            daysUntil(one.cheque_date) >= 30,
        ),
        'This cheque can no longer be changed',
      ),
    )
  }
  /** A request counts once it is paid. */
  const charged = (
    amount: number,
    some: Cheque[],
    request: (index: number) => Omit<NonNullable<Cheque['request']>, 'created_on'>,
  ) => ({
    payment_trans_id: openTransaction(town, amount, () =>
      some.forEach((one, index) =>
        Object.assign(one, { status: '6', request: { ...request(index), created_on: now() } }),
      ),
    ),
  })

  return {
    ...ownerCheques(town),
    '/contracts/myCheques': ({ text }) => {
      const own = all.filter(
        (one) => one.id_user === text('id_user') && one.id_property === text('id_property'),
      )
      // The request is spread after the cheque, so its `new_date` replaces that of an earlier
      // postponement. `status` is set last, to show the word in place of the code.
      const requests = (ctype: string) =>
        own
          .filter((one) => one.request?.ctype === ctype)
          .map(({ request, ...one }) => ({ ...one, ...request, bank_id: one.bank_name, status: 'Pending' }))
      // The request is taken out of the plain list and shown under `replacement` or `postpone`
      // instead. The latter maps each cheque's id to a list of one.
      return {
        cheques: own.map(({ request: _request, ...one }) => ({ ...one, name: statusNames[one.status] })),
        postp: newDatesOf(own),
        replacement: requests('1'),
        postpone: Object.fromEntries(requests('2').map((one) => [one.id, [one]])),
      }
    },
    '/Contracts/checkChequeRequestsExists': ({ text }) =>
      all.some((one) => one.id_user === text('id_user') && one.request?.ctype === text('ctype'))
        ? new Reply({
            status: 'success',
            data: '1',
            message: 'You already have an open request of this kind.',
          })
        : '0',

    '/contracts/myChequeReplacementForm': ({ text, list }) => {
      // Called only for its refusals; the cheques themselves are not needed for the form.
      chosen(text('id_user'), list('cheque'))
      return {
        banks: Object.fromEntries(banks.map((bank) => [bank.id, bank])),
        city_list: cities,
        unit_address: addressOf(town, text('id_property')).address,
        admin_fee: adminFee,
      }
    },
    '/contracts/getAramexChargeByCity': ({ text }) => {
      // Way '1' doubles the courier's charge for the city, as the old cheques travel too.
      const price = shippingCharge(text('cityId'), text('way'))
      return new Reply({
        status: 'success',
        price,
        total: price + (text('noAdminCharge') === 'Y' ? 0 : adminFee),
      })
    },
    '/contracts/uploadReplacementCheque': ({ text, list }) => {
      const some = chosen(text('id_user'), list('master_cheque'))
      // Banks and copies are matched by position, so a gap at any index refuses the whole call
      // before a payment is opened.
      if (some.some((_, index) => !list('bank')[index] || !list('replacementCopy')[index]))
        throw new Refusal('Every new cheque needs its bank and a copy')
      const ships = text('aramex') === '1'
      if (ships && !text('prefered_address')) throw new Refusal('Please enter an address')
      // The admin fee is added once, however many cheques are replaced; shipping is added only
      // when it was chosen.
      const amount = adminFee + (ships ? shippingCharge(text('prefered_city'), text('way')) : 0)
      // Without shipping the tracking id stays undefined and so drops out of the JSON.
      return charged(amount, some, () => ({ ctype: '1', tracking_id: ships ? '44097690' : undefined }))
    },

    '/contracts/myChequePostPoneForm': ({ text, list }) => ({
      postp: newDatesOf(chosen(text('id_user'), list('cheque'))),
    }),
    '/contracts/getPostponementChequeAmount': ({ list }) => ({
      amount: postponementCharge(list('cheque_date'), list('selectedDate')),
    }),
    '/contracts/postPoneChequeDate': ({ text, list }) => {
      const some = chosen(text('id_user'), list('master_cheque'))
      const days = list('postpone_date')
      // Worked out from the stored cheque dates, not from dates sent with the call.
      const amount = postponementCharge(
        some.map((one) => one.cheque_date),
        days,
      )
      // `index` is the cheque's place in `some`, which is also the place of its new date in
      // `days`.
      return charged(amount, some, (index) => ({ ctype: '2', new_date: days[index] }))
    },
  }
}
