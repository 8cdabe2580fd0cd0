/*
 * Quotes, signs, renews and ends contracts for storage units, and lists them as rows for the desk.
 * Quoting and signing use the same price calculation, and signing refuses an amount that differs
 * from it. A contract is not added when it is signed: that step is handed to the payment
 * transaction as a callback. The routes and the rows work on one list of contracts, whose objects
 * are changed in place, so a renewal or termination shows in the next answer.
 */
import dayjs from 'dayjs'
import { dayFromNow, daysUntil, now } from '../dates.ts'
import { holderOf, storageContracts, storageUnits } from '../offerings.ts'
import type { StorageContract } from '../offerings.ts'
import { Refusal, Reply, required } from '../route.ts'
import type { Call } from '../route.ts'
import { tenuresOf } from '../town.ts'
import type { Town } from '../town.ts'
import { communityName, dayOf, nameOf, nextId, numberOf, ownUnit } from './bookingRows.ts'
import type { Desk } from './bookingRows.ts'
import { openTransaction } from './gateway.ts'

/**
 * Added to the rent of a renewal in place of the deposit. With the late fee on top, an overdue
 * renewal costs 150 besides the rent.
 */
const renewalFee = 50
const lateFee = 100

const storeOf = (id: string) =>
  required(
    storageUnits.find((one) => one.id_community_storage === id),
    'This storage unit does not exist',
  )

/**
 * The offer is taken off the storage record and sent separately as discountDetails, an empty list
 * when there is none.
 */
function shown(id: string) {
  const { offer, ...storage } = storeOf(id)
  return { storage, images: [{ pimages: storage.image_name }], discountDetails: offer ?? [] }
}

/**
 * A flat sum, however many days the contract is overdue.
 */
const lateFeeOf = (contract: StorageContract) => (daysUntil(contract.check_out) < 0 ? lateFee : 0)
/**
 * A rejected termination, 67, does not count, so the resident may ask again after one.
 */
const isEnding = (contract: StorageContract) => contract.terminations.some(({ status }) => status !== 67)
/**
 * Opens 30 days before the end and stays open after it, as overdue days are negative; lateFeeOf
 * then adds its fee. Once renewed, a contract cannot be renewed again.
 */
const canRenew = (contract: StorageContract) =>
  contract.is_renewed === 'N' && daysUntil(contract.check_out) <= 30

/**
 * The order decides: a renewed contract is closed whatever its terminations say. Past the second
 * test, the terminations that are left have been rejected.
 */
function statusOf(contract: StorageContract) {
  if (contract.is_renewed === 'Y') return 'Closed'
  if (isEnding(contract)) return 'Termination Requested'
  return contract.terminations.length ? 'Termination Rejected' : 'Approved'
}

/** What some months cost, or some days: a new contract with its deposit, a renewal with its fees. */
function statement(
  id: string,
  period: { months?: number; days?: number; end: string },
  renews?: StorageContract,
) {
  const { rent, deposit, offer } = storeOf(id)
  const { months = 0, days = 0, end } = period
  // The rent is for a year, and months and days are shares of it: 1200 for 6 months gives 600. The
  // result is rounded to two decimals.
  const amount = Math.round(Number(rent) * (months / 12 + days / 365) * 100) / 100
  // Written as a negation so that NaN, from a duration that is not a number, is refused along with
  // zero and negative amounts.
  if (!(amount > 0)) throw new Refusal('Please say for how long')
  const besides = renews ? renewalFee + lateFeeOf(renews) : Number(deposit)
  // A stay counted in days has months at 0 and so misses an offer with a minimum duration above
  // that.
  const promotion = offer && months >= offer.min_duration ? offer : undefined
  // Dividing by 100 turns the percentage into a share and leaves two decimals: 10 percent of 600
  // is 6000 / 100 = 60.
  const discount = Math.round(amount * (promotion?.percentage ?? 0)) / 100
  // pay_amount is the full price even with an offer; the reduced one is in discount_aft_amt, which
  // is '0' without an offer. With 600 rent, 60 off and a deposit of 200 they are 800.00 and
  // 740.00.
  return {
    rent_amount: amount.toFixed(2),
    discounted_amt: discount.toFixed(2),
    rent_aft_discount: (amount - discount).toFixed(2),
    discount_aft_amt: promotion ? (amount - discount + besides).toFixed(2) : '0',
    pay_amount: (amount + besides).toFixed(2),
    discount_msg: promotion ? `${promotion.percentage}% off the rent, VAT included` : '',
    discountCheckoutDate: promotion && dayjs(end).add(promotion.no_of_days, 'day').format('MMM DD, YYYY'),
  }
}

/**
 * Both days count: 1 to 10 March is 10 days, and a single day is 1. An end before the start gives
 * 0 or less, which statement refuses.
 */
const daysFrom = (start: string, end: string) => dayjs(end).diff(start, 'day') + 1

/** Storage units: their contracts stand once they are paid. */
export function storageBookings(town: Town): Desk {
  const all = storageContracts(town)
  // Ids of contracts whose signed document was sent in. strdocument adds to it, and details reads
  // it for is_contract_submitted.
  const signed = new Set<string>()
  const contractOf = (id: string) =>
    required(
      all.find((one) => one.id_storage_booking === id),
      'This booking does not exist',
    )
  // Tells two cases apart: contractOf deals with an unknown id, and the search in a list of one
  // fails if the contract is another resident's.
  const ownContract = (id: string, id_user: string) =>
    required(
      [contractOf(id)].find((one) => one.id_user === id_user),
      'This booking is not yours',
    )

  /** An owner's stay has no end: the back end names a day two years ahead. */
  const tenancyEnd = (id_user: string) =>
    required(tenuresOf(town, id_user)[0], 'You have no unit in a community').end ??
    dayjs().add(2, 'year').format('YYYY-MM-DD')

  // Serves new contracts and renewals; renews is the old contract, or undefined for a new one. The
  // checks come before the transaction is opened, so a refusal leaves nothing to pay.
  function sign({ text }: Call, renews?: StorageContract) {
    const { id_community_storage, id_community, storage_name } = storeOf(text('id_community_storage'))
    const [id_user, check_in, check_out] = [text('id_user'), dayOf(text('check_in')), dayOf(text('checkOut'))]
    const unit = ownUnit(town, id_user, text('id_unit'), id_community)
    // One comparison covers both cases: a new contract needs a unit without a holder, a renewal
    // needs the holder to be the very contract being renewed. It compares objects, so a copy of
    // the contract would be refused.
    if (holderOf(town, id_community_storage) !== renews) throw new Refusal('This storage unit is taken')
    // Compared as text in year-month-day form. Ending on the last day of the tenancy is allowed.
    if (check_out > tenancyEnd(id_user)) throw new Refusal('The contract cannot outlast your tenancy')
    const isShort = text('is_short_term') === '1'
    // Short stays are priced by the days between the two dates, others by the number of months
    // sent.
    const period = isShort ? { days: daysFrom(check_in, check_out) } : { months: Number(text('months')) }
    const { discount_aft_amt, pay_amount } = statement(
      id_community_storage,
      { ...period, end: check_out },
      renews,
    )
    // Without an offer discount_aft_amt is '0', which is falsy, so the full price applies: 740
    // with the offer above, 800 without.
    const due = Number(discount_aft_amt) || Number(pay_amount)
    // Compared as numbers, so "740" and "740.00" are equal.
    if (Number(text('payAmount')) !== due) throw new Refusal('The amount has changed')

    const storage_movein_date = dayOf(text('storage_movein_date'))
    // The list and the old contract stay untouched until the callback runs. It then marks the old
    // one as renewed and adds its successor together, so one does not happen without the other.
    const payment_trans_id = openTransaction(town, due, () => {
      if (renews) renews.is_renewed = 'Y'
      // The new id is taken inside the callback, so contracts added while this payment was open
      // are counted in.
      all.push({
        ...{ id_community_storage, id_user, check_in, check_out, storage_movein_date },
        id_storage_booking: nextId(all.map((one) => one.id_storage_booking)),
        id_unit: unit.id_property,
        created_at: now(),
        duration: text('months'),
        payable_amount: due.toFixed(2),
        description: text('description'),
        req_payment_status: 'Y',
        is_renewed: 'N',
        is_short_term: isShort ? '1' : '0',
        renewal_booked_id: renews?.id_storage_booking ?? '0',
        terminations: [],
      })
    })
    const msg = `${storage_name} is yours until ${dayjs(check_out).format('D MMMM YYYY')}.`
    return new Reply({ status: 'success', msg, data: { payment_trans_id } })
  }

  function details(contract: StorageContract) {
    const { terminations, ...record } = contract
    const { id_storage_booking: id, id_user } = contract
    const { storage_name, storage_number, rent, deposit } = storeOf(contract.id_community_storage)
    const first_name = nameOf(town, id_user)
    // The latest termination gives move_out_date and t_status, both undefined if there is none.
    // The key handover document appears from the day after moving in; until then its address is
    // the text 'null', not a null value.
    return {
      booking_details: {
        ...{ ...record, first_name, storage_name, rent, deposit },
        request_by: id_user,
        id_billing: id,
        service_req_num: numberOf(id),
        service_num: numberOf(id),
        contract_number: `ST-${id}`,
        community_code: communityName(town, contract.id_unit),
        storage_booking_number: storage_number,
        is_contract_submitted: signed.has(id) ? 'Y' : 'N',
        is_terminate_requested: isEnding(contract) ? 'Y' : 'N',
        move_out_date: terminations.at(-1)?.move_out_date,
        t_status: terminations.at(-1)?.status,
        key_handover_file_url:
          contract.storage_movein_date < dayFromNow(0) ? '/documents/key-handover.pdf' : 'null',
        key_handover_file_name: 'key-handover.pdf',
        receipt_url: '/documents/payment-receipt.pdf',
        has_terminate: 'Y',
        availablity_status: '2',
      },
      storage_status: { status: statusOf(contract) },
      contract_termination: terminations.map((one) => ({ ...one, first_name })),
    }
  }

  // chckstramt counts days when a selectedDate is sent and months otherwise. A renewal_booked_id
  // that matches a contract brings in the renewal fees instead of the deposit, as sign does later.
  return {
    // A function, so the rows are built from the list as it stands at the time of the call.
    rows: () =>
      all.map((one) => ({
        request_id: one.id_storage_booking,
        id_user: one.id_user,
        id_unit: one.id_unit,
        id_service_category: '3',
        service_category: 'Storage Booking',
        assets_name: storeOf(one.id_community_storage).storage_name,
        storage_status: statusOf(one),
        check_in: one.check_in,
        created_at: one.created_at,
      })),
    routes: {
      '/Storage/strdetail': ({ text }) => shown(text('id_storage')),
      '/Storage/ckprptnt': ({ text }) => ({ end_date: tenancyEnd(text('requestor')) }),
      '/Storage/chckstramt': ({ text }) =>
        statement(
          text('id_community_storage'),
          text('selectedDate')
            ? { days: daysFrom(text('startDate'), text('selectedDate')), end: text('selectedDate') }
            : { months: Number(text('selectedMonths')), end: text('checkoutDate') },
          all.find((one) => one.id_storage_booking === text('renewal_booked_id')),
        ),
      '/Storage/strbk': (call) => sign(call),

      '/Storage/rnwlstrbkdetail': ({ text }) => {
        const contract = ownContract(text('id_storage_booking'), text('id_user'))
        // renewal_storage tells the app whether canRenew holds; the renewal itself checks that
        // again.
        return {
          ...shown(contract.id_community_storage),
          booked_status: [{ check_out: `${contract.check_out} 00:00:00`, renewal_no_of_keys: '2' }],
          renewal_booked_id: contract.id_storage_booking,
          renewal_fee: renewalFee,
          renewal_org: renewalFee,
          late_penalty_fee: lateFeeOf(contract),
          late_penalty_org: lateFeeOf(contract),
          renewal_storage: canRenew(contract) ? 1 : 0,
          short_term_applied: Number(contract.is_short_term),
          id_user: contract.id_user,
          id_unit: contract.id_unit,
        }
      },
      '/Storage/rnwlstrbk': (call) => {
        // The contract to renew arrives as renewal_booked_id here, the name under which the detail
        // route hands it out.
        const contract = ownContract(call.text('renewal_booked_id'), call.text('id_user'))
        if (!canRenew(contract)) throw new Refusal('This contract cannot be renewed')
        return sign(call, contract)
      },

      '/Storage/strbkdetail': ({ text }) => details(ownContract(text('id_booking'), text('id_user'))),
      '/Storage/strcntr': () => ({ url: '/documents/storage-contract.pdf' }),
      '/Storage/strcomment': ({ text }) => {
        // Called for its refusals; the contract it returns is not needed.
        ownContract(text('id_storage_booking'), text('id_user'))
        return {}
      },
      '/Storage/strdocument': ({ text }) => {
        signed.add(ownContract(text('id_storage_booking'), text('id_user')).id_storage_booking)
        return new Reply({ status: 'success', msg: 'We have your contract.' })
      },
      '/Storage/strtermination': ({ text }) => {
        const contract = ownContract(text('id_storage_booking'), text('id_user'))
        // An open request blocks a second one, while rejected ones stay in the list as history.
        if (isEnding(contract)) throw new Refusal('You have asked for this already')
        if (!text('emirateid_filename')) throw new Refusal('Please add your Emirates ID')
        // Status 57 is not 67, so from here on isEnding holds and the contract shows as
        // Termination Requested, unless it has been renewed.
        contract.terminations.push({
          created_at: now(),
          status: 57,
          comments: text('comments'),
          move_out_date: dayOf(text('move_out_date')),
        })
        return new Reply({ status: 'success', msg: 'Your request to end the contract has been received.' })
      },
    },
  }
}
