/*
 * Pins the day, price and booking rules of amenities with tables of cases. Raw server-like fields
 * go through the Amenity shape first, so the rules are tested on what they meet in use: numbers
 * read from text and rates paired by weekday. Moments and days are fixed, and none of the cases
 * depends on the clock or time zone of the machine.
 */
import { read } from '@/core/shapes'
import { Amenity, amenityBody, dayInDubai, lastDay, mostAttendees, priceOn, slotTitle } from './amenity'

const amenity = (fields: object) => read(Amenity, { id_community_asset: 7, ...fields })!
/**
 * Key 6 is Friday and 1 is Sunday; each pair holds a price and the id of that price.
 */
const fridays = { is_paid: 'Y', amount: '100.00', week_amount: { 6: ['150.00', 61], 1: ['0.00', 11] } }
const slot = {
  id_asset_time_slot: 3,
  slot_start: '18:00',
  slot_end: '19:00',
  is_for_ladies: 'N',
  booked_members: 0,
}

// 11:59 at -08:00 is 19:59 UTC and so 23:59 in Dubai; a minute later the new year has begun there.
test.each([
  ['2026-12-31T11:59:00-08:00', '2026-12-31'],
  ['2026-12-31T12:00:00-08:00', '2027-01-01'],
  ['2027-01-01T04:30:00+09:00', '2026-12-31'],
])('at %s the day in Dubai is %s', (moment, day) => expect(dayInDubai(new Date(moment))).toBe(day))

// An unknown interval counts as two weeks: 2 * 7 - 1 = 13 days after 28 December is 10 January.
test.each([
  [undefined, '2027-01-04'],
  [{ interval: undefined }, '2027-01-10'],
  [{ interval: 1 }, '2027-01-03'],
  [{ interval: 3 }, '2027-01-17'],
])('with the privilege %j the last day is %s', (privilege, day) =>
  expect(lastDay('2026-12-28', privilege)).toBe(day),
)

// 1 January 2027 is a Friday, so key 6 applies. A rate without a readable price falls back to the
// usual amount, while Sunday's '0.00' is a real price and stays 0.
test.each([
  [fridays, '2027-01-01', 150],
  [fridays, '2027-01-02', 100],
  [fridays, '2027-01-03', 0],
  [fridays, '', 100],
  [{ ...fridays, week_amount: { 6: [null, 61] } }, '2027-01-01', 100],
  [{ ...fridays, week_amount: { 6: ['', 61] } }, '2027-01-01', 100],
  [{ ...fridays, is_paid: 'N' }, '2027-01-01', 0],
  [{ amount: '0.50' }, '2027-01-01', 0.5],
  [{ is_paid: 'Y' }, '2027-01-01', undefined],
])('%j on %s costs %s', (fields, day, price) => expect(priceOn(amenity(fields), day)).toBe(price))

test.each([
  [{ max_members: '12', max_members_unit: '0' }, 12],
  [{ max_members: '12', max_members_unit: '4' }, 4],
  [{}, 1],
])('%j has room for %i', (fields, most) => expect(mostAttendees(amenity(fields))).toBe(most))

test('a slot says for whom it is and how many have booked', () => {
  expect(slotTitle(slot)).toBe('06:00 PM - 07:00 PM')
  expect(slotTitle({ ...slot, is_for_ladies: 'Y', booked_members: 3 })).toBe(
    '06:00 PM - 07:00 PM (Ladies Only) (3 Booked)',
  )
})

test.each([
  [fridays, '150.00', 61, {}],
  [{ is_paid: 'Y', amount: '0.00' }, '0.00', '0.00', {}],
  [{ ...fridays, is_paid: 'N' }, null, null, { status: '66', is_paid_app: 'N' }],
])('the booking of %j', (fields, asset_amount, id_asset_day_amount, rest) => {
  const wish = { id_user: 1, id_asset: '7', id_unit: 5, name: 'Mo', attendees: '2', day: '2027-01-01', slot }
  // Entries are compared because toEqual ignores the order of an object's keys, and here that
  // order counts too.
  expect(Object.entries(amenityBody(amenity(fields), wish, new Date('2026-12-30T21:00:00Z')))).toEqual(
    Object.entries({
      ...{ id_user: 1, created_by: 1, id_asset: '7', id_unit: 5, asset_amount, id_asset_day_amount },
      ...{ applicant_name: 'Mo', attendees: '2', date: '2026/12/31' },
      ...{
        check_in: '2027-01-01 18:00:00',
        check_out: '2027-01-01 19:00:00',
        id_asset_time_slot: 3,
        ...rest,
      },
    }),
  )
})
