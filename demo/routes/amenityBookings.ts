/*
 * Keeps the bookings of courts and rooms in one list, `all`, which lives as long as the desk that
 * `amenityBookings` returns. Free times are not stored: `slotsOf` works them out from that list on
 * each call, and `book` asks it again before accepting. Cancelling changes a booking's status
 * instead of removing it, and `standing` then leaves it out of the counts. Details, comments and
 * the overall list of bookings read the same objects.
 */
import dayjs from 'dayjs'
import { dayFromNow, now, timeFromNow } from '../dates.ts'
import { amenities } from '../offerings.ts'
import { Refusal, required } from '../route.ts'
import type { Call } from '../route.ts'
import type { Town } from '../town.ts'
import { communityName, nameOf, nextId, numberOf, ownUnit, remark } from './bookingRows.ts'
import type { Desk } from './bookingRows.ts'
import { openTransaction } from './gateway.ts'

const statuses: Record<string, string> = { 61: 'Closed', 66: 'Approved', 67: 'Cancelled', 273: 'Tentative' }
/**
 * Starting hours of the slots, each one hour long.
 */
const hours = [7, 8, 10, 17, 18, 19, 20]
const clock = (hour: number) => `${String(hour).padStart(2, '0')}:00`
/**
 * Shifts the clock by four hours and prints it as UTC, which gives Dubai time whatever zone the
 * server runs in. The form, such as 2030-01-31 18:00:00, matches `check_in`, so the two can be
 * compared as text.
 */
const nowInDubai = () => new Date(Date.now() + 4 * 3_600_000).toISOString().slice(0, 19).replace('T', ' ')

/**
 * Starts out free, approved and not yet confirmed; callers spread the result and override what
 * differs. Hour 18 gives 18:00:00 to 19:00:00 on the given day. The list of comments is a new one
 * for each booking.
 */
const booking = (
  id: string,
  id_asset: string,
  id_user: string,
  id_unit: string,
  day: string,
  hour: number,
) => ({
  id_asset_booking: id,
  id_asset,
  id_user,
  id_unit,
  check_in: `${day} ${clock(hour)}:00`,
  check_out: `${day} ${clock(hour + 1)}:00`,
  attendees: '2',
  status: '66',
  asset_booking_price: '0.00',
  is_cancel_requested: 'N',
  confirm_status: '1',
  created_at: timeFromNow(-2, '09:00'),
  comments: [] as ReturnType<typeof remark>[],
})
type Booking = ReturnType<typeof booking>

/**
 * A closed booking, made three days before it took place. Odd ids get `confirm_status` '2' and
 * even ones '3', so the history shows both.
 */
const past = (id: number, days: number) => ({
  ...booking(`${id}`, '601', '1001', '1213', dayFromNow(-days), 18),
  status: '61',
  confirm_status: id % 2 ? '2' : '3',
  created_at: timeFromNow(-days - 3, '09:00'),
})

/** Courts and rooms, by the hour. A paid booking stands once it is paid. */
export function amenityBookings(town: Town): Desk {
  // The nine past bookings get the ids 8101 to 8109 and lie 200, 180 and so on down to 40 days
  // back. Ids have to stay numeric, because `nextId` takes the highest and adds one.
  const all: Booking[] = [
    ...Array.from({ length: 9 }, (_, i) => past(8101 + i, 200 - i * 20)),
    booking('8110', '601', '1001', '1213', dayFromNow(9), 18),
    {
      ...booking('8111', '603', '1001', '1222', dayFromNow(11), 17),
      status: '273',
      asset_booking_price: '80.00',
    },
    // Daniel has had his two for this week.
    booking('8112', '601', '1002', '1212', dayFromNow(0), 7),
    booking('8113', '601', '1002', '1212', dayFromNow(0), 8),
  ]

  const amenityOf = (id: string) =>
    required(
      amenities.find((one) => one.id_community_asset === id),
      'This amenity does not exist',
    )
  const bookingOf = (id: string) =>
    required(
      all.find((one) => one.id_asset_booking === id),
      'This booking does not exist',
    )
  // Wrapping the booking in a list lets `find` turn somebody else's into undefined, and so into a
  // refusal. An id that does not exist is refused earlier, by `bookingOf`.
  const ownBooking = ({ text }: Call) =>
    required(
      [bookingOf(text('id_asset_booking'))].find((one) => one.id_user === text('id_user')),
      'This booking is not yours',
    )
  // Everything but cancelled bookings; tentative and closed ones still count.
  const standing = (id_asset: string) => all.filter((one) => one.id_asset === id_asset && one.status !== '67')
  // The limit is two per resident, amenity and calendar week, not any seven days in a row. By
  // dayjs's default locale that week begins on Sunday.
  const isOverLimit = (id_asset: string, id_user: string, day: string) =>
    standing(id_asset).filter((one) => one.id_user === id_user && dayjs(one.check_in).isSame(day, 'week'))
      .length >= 2

  // Gives the slots of a day that have not begun and still have room for the whole party.
  function slotsOf(id_asset: string, day: string, attendees: number) {
    const room = Number(amenityOf(id_asset).max_members)
    return hours.flatMap((hour) => {
      const start = `${day} ${clock(hour)}:00`
      // Adds up people, not bookings: two bookings for two at the same hour make 4.
      const booked = standing(id_asset).reduce(
        (sum, one) => sum + (one.check_in === start ? Number(one.attendees) : 0),
        0,
      )
      // An empty list makes `flatMap` skip the hour. With room for 4 and 2 booked, a party of 2
      // still fits and a party of 3 does not.
      if (start <= nowInDubai() || booked + attendees > room) return []
      // The slot's id joins amenity and hour, '601' and 18 giving '60118'. It does not contain the
      // day, so `book` has to look it up among the slots of the requested day.
      return {
        id_asset_time_slot: `${id_asset}${hour}`,
        slot_start: clock(hour),
        slot_end: clock(hour + 1),
        is_for_ladies: hour === 10 ? 'Y' : 'N',
        booked_members: `${booked}`,
      }
    })
  }

  function book({ text }: Call) {
    const { id_community_asset: id_asset, id_community, ...amenity } = amenityOf(text('id_asset'))
    const [id_user, attendees, day] = [text('id_user'), text('attendees'), text('check_in').slice(0, 10)]
    // Refuses unless the unit is the resident's and lies in the amenity's own community.
    const unit = ownUnit(town, id_user, text('id_unit'), id_community)
    if (amenity.is_bookable !== 'Y') throw new Refusal('This amenity cannot be booked')
    if (isOverLimit(id_asset, id_user, day)) throw new Refusal('You have two bookings in that week already')
    // Computed again here, since a slot that was free when the app listed it may have begun or
    // filled up since.
    const slot = required(
      slotsOf(id_asset, day, Number(attendees)).find(
        (one) => one.id_asset_time_slot === text('id_asset_time_slot'),
      ),
      'This time is no longer free',
    )
    // `day()` counts from 0 for Sunday, so the keys run from 1 for Sunday to 7 for Saturday. A day
    // without a price of its own falls back to the general amount.
    const price = amenity.week_amount[dayjs(day).day() + 1]?.[0] ?? amenity.amount
    // Compared as numbers, so that '80' and '80.00' agree.
    if (Number(text('asset_amount')) !== Number(price)) throw new Refusal('The price has changed')

    // Adds the booking, taking its id at that moment, so that bookings kept in the meantime cannot
    // claim the same one. `void` drops the length that `push` returns; otherwise a free booking
    // would report it as its payment id.
    const keep = () =>
      void all.push({
        ...booking(
          nextId(all.map((one) => one.id_asset_booking)),
          id_asset,
          id_user,
          unit.id_property,
          day,
          parseInt(slot.slot_start, 10),
        ),
        attendees,
        asset_booking_price: price,
        created_at: now(),
      })
    // A free booking is kept at once and leaves `payment_trans_id` undefined, which JSON omits.
    // For a paid one `keep` is handed to the payment, and until it runs the booking takes up no
    // room and does not count towards the limit.
    const payment_trans_id = Number(price) ? openTransaction(town, Number(price), keep) : keep()
    return { status: 'success', msg: `${amenity.assets_name} is booked for you.`, data: { payment_trans_id } }
  }

  return {
    rows: () =>
      all.map((one) => ({
        request_id: one.id_asset_booking,
        id_user: one.id_user,
        id_unit: one.id_unit,
        id_service_category: '20',
        service_category: 'Amenity Booking',
        assets_name: amenityOf(one.id_asset).assets_name,
        serv_status: statuses[one.status],
        check_in: one.check_in,
        created_at: one.created_at,
      })),
    routes: {
      'GET /Amenity/amenitydetails': ({ text }) => ({
        ...amenityOf(text('id_community_asset')),
        check_booked: isOverLimit(text('id_community_asset'), text('id_user'), dayFromNow(0)) ? 'Y' : 'N',
      }),
      '/Amenity/amtyprvl': ({ text }) => ({ id_community_asset: text('id_community_asset'), interval: '2' }),
      '/Amenity/gtamtybkslot': ({ text }) => ({
        event_slots: slotsOf(text('id_asset'), text('date'), Number(text('attendees'))),
        checkdate: isOverLimit(text('id_asset'), text('id_user'), text('date')) ? 'Y' : 'N',
      }),
      '/Amenity/bkamty': book,

      '/ServiceRequest/mybookingreqdetails': ({ text }) => {
        // Comments have a call of their own, so they are left out of the details.
        const { comments: _comments, ...one } = bookingOf(text('id_booking_request'))
        const isPaid = Number(one.asset_booking_price) > 0
        return {
          asset: {
            ...one,
            service_req_num: numberOf(one.id_asset_booking),
            asset_name: amenityOf(one.id_asset).assets_name,
            description: amenityOf(one.id_asset).description,
            user_name: nameOf(town, one.id_user),
            community_code: communityName(town, one.id_unit),
            invoice_status: isPaid ? 'Y' : 'N',
            id_billing: isPaid ? one.id_asset_booking : '0',
          },
        }
      },
      '/ServiceRequest/getmybookingcomments': ({ text }) => ({
        comments: bookingOf(text('id_booking_request')).comments,
      }),
      '/ServiceRequest/addmybookingcomments': ({ text }) => {
        // A blank comment is refused inside `remark`, before anything is pushed.
        bookingOf(text('id_booking_request')).comments.push(remark(town, text('id_user'), text('comment')))
        return {}
      },
      '/amenity/cnclamtybk': (call) => {
        const one = ownBooking(call)
        // Only approved bookings without a price can be cancelled: '0.00' becomes 0 and passes,
        // '80.00' does not.
        if (one.status !== '66' || Number(one.asset_booking_price))
          throw new Refusal('This booking cannot be cancelled')
        Object.assign(one, { status: '67', is_cancel_requested: 'Y' })
        return {}
      },
      '/amenity/cnfmamtybk': (call) => {
        const one = ownBooking(call)
        // Confirming works once, from '1' to '2', and not after a cancellation.
        if (one.confirm_status !== '1' || one.status === '67')
          throw new Refusal('This booking cannot be confirmed')
        one.confirm_status = '2'
        return {}
      },
    },
  }
}
