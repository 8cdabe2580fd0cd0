/*
 * Decides when a unit can be left, what the days after its tenancy cost, and which lift turns the
 * move takes. The form is a set of hooks that work on the same call: the checks look at the unit's
 * open requests and at the lifts, and filing books the turns and opens a payment if a fee is due.
 * One overstay calculation serves the quote, the record and the payment, so the three agree.
 * Filing expects the request's file to be in the town already.
 */
import { isOpen } from '../cases.ts'
import { daysUntil } from '../dates.ts'
import type { Form } from '../form.ts'
import type { Lifts } from '../lifts.ts'
import { Reply } from '../route.ts'
import type { Call } from '../route.ts'
import type { Town } from '../town.ts'
import { openTransaction } from './gateway.ts'

const feePerDay = 250
/**
 * Only widens the range of dates on offer. These days are charged like any others after the end.
 */
const daysOfGrace = 15
/** A tenant who leaves earlier than this before the contract ends has to settle it first. */
const noticeDays = 60
const friday = 5

/**
 * Gives undefined for an unknown id, so callers have to allow for a missing unit.
 */
const unitOf = (town: Town, id_unit: string) => town.units.find((one) => one.id_property === id_unit)

/** The last day of the unit's tenancy, if it is let. */
const endOf = (town: Town, id_unit: string) =>
  town.tenures.find((one) => one.id_property === id_unit && one.end)?.end

/** How far ahead one can move out, and whether a property manager has let the unit. */
export function moveOutWindow(town: Town, id_unit: string) {
  // With 40 days left the window is 55 days. Once the tenancy has been over for more than 15 days
  // the number is negative.
  const end = endOf(town, id_unit)
  return end
    ? { days: daysUntil(end) + daysOfGrace, pm: unitOf(town, id_unit)?.manage_pm }
    : { days: 90, pm: 'N' }
}

/** A turn in the lift is written "8:00_10:00_57", a preferred time "10:30". */
function timeOf(written: string) {
  // The turn above gives from '8:00', to '10:00' and ids ['57']. A preferred time gives only from
  // and an empty id list, so there is no turn to book.
  const [from = '', to, id] = written.split('_')
  return { from, to, ids: id ? [id] : [] }
}

/** Moving out: free within the tenancy, for a fee after it, and by way of the rent renewal long before its end. */
export function moveOutForm(town: Town, lifts: Lifts): Form {
  // Negative before the last day, 0 on it or when the unit has no end date, positive after it. An
  // end in 10 days and a move in 13 give 3.
  const daysOver = (id_unit: string, date: string) => {
    const end = endOf(town, id_unit)
    return end ? daysUntil(date) - daysUntil(end) : 0
  }
  // The field can be named because the price query sends its day as 'date'. Leaving early is cut
  // off at 0 days, so it never gives a negative fee; 3 days over cost 750.
  const overstayOf = ({ text }: Call, field = 'move_out_date') => {
    const days = Math.max(daysOver(text('id_unit'), text(field)), 0)
    return { days, fee: days * feePerDay }
  }
  // The order matters: filing takes the second entry as the furniture's turn.
  const turnsOf = ({ text }: Call) => [
    { date: text('move_out_date'), ...timeOf(text('time')) },
    { date: text('furniture_moveout_date'), ...timeOf(text('furniture_time')) },
  ]
  // Ids of the requests filed through this form object, which tell move-outs from the unit's other
  // requests. Requests that were in the town before it are not among them.
  const asked = new Set<string>()

  return {
    service: '2',
    needs: ['move_out_date', 'time'],
    refuses: (call) => {
      const id_unit = call.text('id_unit')
      const hasAsked = town.requests.some(
        (one) => asked.has(one.request_id) && one.id_property === id_unit && isOpen(one),
      )
      // An open request is reported before a taken slot. Both turns are checked here, since filing
      // books them without asking again.
      return (
        (hasAsked && 'A move-out request exists for this unit') ||
        (turnsOf(call).some(({ date, ids }) => !lifts.areFree(id_unit, date, ids)) && 'Slot already booked')
      )
    },
    // Exactly 60 days before the end still passes and 61 are diverted. A unit without an end date
    // counts as 0 and is not diverted.
    diverts: ({ text }) =>
      daysOver(text('id_unit'), text('move_out_date')) < -noticeDays && { data: { value: 'redirect' } },
    record: ({ move_out_date }, call) => {
      const { days, fee } = overstayOf(call)
      // The payment fields exist only when there is a fee, so a record without is_paid has nothing
      // to pay.
      return {
        preferred_date: move_out_date,
        preferred_time: timeOf(call.text('time')).from,
        ...(fee > 0 && {
          additional_days: days,
          amount: fee,
          non_renewal_amount: 0,
          overstay_status: 66,
          is_paid: 'N',
        }),
      }
    },
    filed: ({ request_id }, call) => {
      asked.add(request_id)
      const turns = turnsOf(call)
      for (const { date, ids } of turns) lifts.book(date, ids)

      // The file must exist by now, or setting its details below throws.
      const file = town.files.get(request_id)!
      const [, furniture] = turns
      const papers = {
        addc_bill: 'ADDC Bill',
        dc_form: 'District Cooling',
        gas_form: 'Gas Provider NOC',
        noc_document: 'NOC',
      }
      // Lists only the papers whose field is filled in the record, and builds each address from
      // the stored file name.
      file.more = {
        furnitureLift: {
          furniture_date: furniture?.date,
          furniture_time: furniture?.from,
          end_time: furniture?.to,
        },
        moveOutDocuments: Object.entries(papers)
          .filter(([field]) => file.record[field])
          .map(([document_code, document_type]) => ({
            document_code,
            document_type,
            document_name: `${call.origin}/theme/vorn/uploads/srv_req/${file.record[document_code]}`,
            status: 57,
          })),
      }

      const { fee } = overstayOf(call)
      if (!fee) return undefined
      // is_paid stays 'N' until the gateway runs this callback. The lift turns are booked by then,
      // paid or not.
      return {
        data: { value: 'payment' },
        payment_trans_id: openTransaction(town, fee, () => (file.record.is_paid = 'Y')),
      }
    },

    routes: {
      '/serviceRequest/moveOutform': () => ({ manage_pm: 'N' }),
      '/serviceRequest/getMOReqStatus': () => ({}),
      // An owner of several flats in one community lives in the first.
      '/generalMethods/checkUnitOccupancy': ({ text }) => {
        const community = unitOf(town, text('srv_id_unit'))?.id_community
        // The order of the tenures decides: with two flats in a community, the one listed first
        // gives 1 and the other 0.
        const home = town.tenures.find(
          (one) =>
            one.id_user === text('requestor') && unitOf(town, one.id_property)?.id_community === community,
        )
        return home?.id_property === text('srv_id_unit') ? 1 : 0
      },
      // "0" stands for an account that is not settled. Only the villas ask for that before one leaves.
      '/generalMethods/checkPendingAmount': ({ text }) => {
        const community = town.communities.find(
          (one) => one.id_community === unitOf(town, text('id_unit'))?.id_community,
        )
        // A bill paid in part still counts, whatever its due date.
        const owes = town.bills.some(
          (bill) => bill.id_property === text('id_unit') && bill.paid < bill.amount,
        )
        return owes && community?.owner_type === 'U' ? '0' : '1'
      },
      '/generalMethods/disablebuildingweekdays': ({ text }) => unitOf(town, text('id_unit'))?.id_precinct,
      '/generalMethods/weeknumberrestrictdatepicker': ({ text }) =>
        text('id_building') === '122' ? [{ days: friday }] : [],
      'PublicRequest/getAvailableSlots': ({ text }) =>
        new Reply(lifts.slotsOf(text('id_unit'), text('date'))),
      '/generalMethods/getAdditionalDaysAmount': (call) => {
        // Five days over give '1250.00' as the fee and AED 1,250.00 in the texts. Without a fee
        // the answer is the number 0 and carries no messages.
        const { days, fee } = overstayOf(call, 'date')
        if (!fee) return { additional_fee: 0 }
        const late = `${days} ${days === 1 ? 'day' : 'days'} after your tenancy ends`
        const price = `AED ${fee.toLocaleString('en', { minimumFractionDigits: 2 })}`
        return {
          additional_fee: fee.toFixed(2),
          confirm_msg: `This is ${late}.</br>The additional days cost ${price}.`,
          msg: {
            title_msg: `You move out ${late}.`,
            note_msg: `${price} is paid by card when you submit.`,
            confirm_msg: `I agree to pay ${price} for the additional days.`,
          },
        }
      },
    },
  }
}
