import { dayjs } from '@/core/dates'
import { sameId } from '@/core/records'
import {
  amount,
  asIs,
  id,
  mapped,
  maybe,
  pairs,
  part,
  read,
  record,
  requiredId,
  rows,
  text,
  type Id,
  type Read,
} from '@/core/shapes'
import { onTheClock } from '../offer/values'

/** The price of a weekday and the id of that price, which come as a pair. */
const Rate = mapped(pairs(id), (pair) => {
  const { 0: price, 1: rate } = Object.fromEntries(pair)
  return read(amount, price) === undefined ? undefined : { price, rate }
})

export const Amenity = record({
  id_community_asset: requiredId,
  assets_name: text,
  /** Goes back to the server as it came. */
  amount: id,
  is_paid: text,
  /** By weekday from Sunday as 1. */
  week_amount: pairs(Rate),
  location: text,
  created: text,
  description: text,
  terms_and_conditions: text,
  max_members: amount,
  max_members_unit: amount,
  is_bookable: text,
  is_active: text,
  check_booked: text,
})
export type Amenity = Read<typeof Amenity>

const Slot = record({
  id_asset_time_slot: requiredId,
  slot_start: text,
  slot_end: text,
  is_for_ladies: text,
  booked_members: amount,
})
type Slot = Read<typeof Slot>

const Day = part({ event_slots: maybe(rows(Slot)), checkdate: text })
/** An empty answer is a day without slots; only a missing one is a failure. */
export const Slots = mapped(asIs, (day) => (day ? read(Day, day) : undefined))
export const Privilege = part({ interval: amount })

/** Amenities keep the days of Dubai, wherever the phone is. Its clocks are four hours ahead all year. */
export const dayInDubai = (now = new Date()) => dayjs.utc(now).add(4, 'hour').format('YYYY-MM-DD')

/** The last day that can be booked: a week ahead until the server has said how many weeks. */
export const lastDay = (today: string, privilege?: Read<typeof Privilege>) =>
  dayjs
    .utc(today)
    .add(privilege ? (privilege.interval ?? 2) * 7 - 1 : 7, 'day')
    .format('YYYY-MM-DD')

const isCharged = ({ is_paid }: Amenity) => is_paid === 'Y' || is_paid === ''

function ratesOn(amenity: Amenity, day: string) {
  const weekday = day && dayjs.utc(day).day() + 1
  const usual = { price: amenity.amount, rate: amenity.amount }
  return amenity.week_amount.find(([key]) => sameId(key, weekday))?.[1] ?? usual
}

/** What a booking on this day costs; without a day, the usual price. */
export const priceOn = (amenity: Amenity, day = '') =>
  isCharged(amenity) ? read(amount, ratesOn(amenity, day).price) : 0

export const mostAttendees = ({ max_members, max_members_unit }: Amenity) =>
  (max_members_unit === 0 ? max_members : max_members_unit) ?? 1

/** For these the weekly limit goes by the week of the day that is asked for. */
export const countsByWeek = ({ id_community_asset }: Amenity) =>
  [373, 374, 320].some((one) => sameId(one, id_community_asset))

export const slotTitle = ({ slot_start, slot_end, is_for_ladies, booked_members = 0 }: Slot) =>
  [
    `${onTheClock(slot_start)} - ${onTheClock(slot_end)}`,
    is_for_ladies === 'Y' && '(Ladies Only)',
    booked_members > 0 && `(${booked_members} Booked)`,
  ]
    .filter(Boolean)
    .join(' ')

interface Wish {
  id_user: Id | null
  id_asset: Id
  id_unit: Id
  name: string
  attendees: string
  day: string
  slot: Slot
}

export function amenityBody(
  amenity: Amenity,
  { id_user, id_asset, id_unit, name, attendees, day, slot }: Wish,
  now = new Date(),
) {
  const { price = null, rate = null } = isCharged(amenity) ? ratesOn(amenity, day) : {}
  return {
    id_user,
    created_by: id_user,
    id_asset,
    id_unit,
    asset_amount: price,
    id_asset_day_amount: rate,
    applicant_name: name,
    attendees,
    date: dayInDubai(now).replaceAll('-', '/'),
    check_in: `${day} ${slot.slot_start}:00`,
    check_out: `${day} ${slot.slot_end}:00`,
    id_asset_time_slot: slot.id_asset_time_slot,
    ...(amenity.is_paid === 'N' && { status: '66', is_paid_app: 'N' }),
  }
}
