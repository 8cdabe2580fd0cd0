/*
 * Keeps the residents' travel notices in one list in memory and answers the calls that show, add,
 * change and cancel them. Adding and changing both send the form through the same checks, which
 * take the unit's details from the town. Only an open trip can be changed or cancelled, and a
 * cancelled one stays in the list.
 */
import { dayFromNow } from '../dates.ts'
import { Refusal, required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import { unitsOf } from '../town.ts'
import type { Town } from '../town.ts'

/**
 * Text here, unlike the numbers in a Case, so comparisons must use these constants.
 */
const [open, over, cancelled] = ['57', '61', '67']

/** The newest first. */
const createTrips = (town: Town) =>
  (
    [
      ['903', '2712', 20, 34, open, 'The gardener comes on Mondays.'],
      ['902', '1213', 6, 9, cancelled, ''],
      ['901', '1213', -120, -106, over, ''],
    ] as const
  ).map(([id, id_unit, from, to, status, comments]) => ({
    id: String(id),
    id_user: '1001',
    ...placeOf(town, '1001', id_unit),
    start_date: dayFromNow(from),
    start_time: '09:00:00',
    end_date: dayFromNow(to),
    end_time: '18:30:00',
    status,
    emergency_name: 'Salem Al Suwaidi',
    emergency_email: 'salem@example.com',
    emergency_mobile: '+971502223344',
    emergency_emirate_id: '784-1985-1234567-1',
    comments: String(comments),
  }))

/**
 * Community and precinct come from the unit itself and not from the caller. The first trips pass
 * through here too, so resident 1001 must hold units 1213 and 2712.
 */
function placeOf(town: Town, id_user: string, id_unit: string) {
  const held = unitsOf(town, id_user).find((unit) => unit.id_property === id_unit)
  const { id_community, id_precinct, unit_name } = required(held, 'This unit is not yours')
  return { id_unit, id_community, id_precinct, unit_name }
}

/** What a new notice and a changed one say alike. */
function noticeOf(town: Town, { text }: Call) {
  const written = (field: string, form: RegExp, refusal: string) =>
    required(form.test(text(field)) ? text(field) : undefined, refusal)
  // The fixed width with leading zeros is what lets two days be compared as plain text further
  // down.
  const day = (field: string) => written(field, /^\d{4}-\d\d-\d\d$/, 'Please choose the days of your trip')
  const time = (field: string) =>
    `${written(field, /^\d\d:\d\d$/, 'Please choose the times of your trip')}:00`
  // The fields are checked in the order written here, so the first bad one decides which refusal
  // is shown.
  const notice = {
    id_user: text('id_user'),
    ...placeOf(town, text('id_user'), text('id_unit')),
    start_date: day('visitor_expected_date'),
    start_time: time('visitor_expected_time'),
    end_date: day('visitor_expected_last_date'),
    end_time: time('visitor_end_time'),
    emergency_name: written('emg_name', /\S/, 'Please name an emergency contact'),
    emergency_email: written('emg_email', /.@./, 'Please give the e-mail address of your contact'),
    emergency_mobile: written('emg_mobile', /\d{7}/, 'Please give the mobile number of your contact'),
    emergency_emirate_id: text('emg_emirate_id'),
    comments: text('comment'),
  }
  if (notice.id_community !== text('id_community') || notice.id_precinct !== text('id_precinct'))
    throw new Refusal('This unit lies in another precinct')
  // As text, 2025-03-09 sorts before 2025-03-10. Equal days pass, so a trip may end on the day it
  // begins.
  if (notice.end_date < notice.start_date) throw new Refusal('A trip cannot end before it begins')
  return notice
}

export function trips(town: Town): Routes {
  const all = createTrips(town)
  const tripsOf = ({ text }: Call) => all.filter((trip) => trip.id_user === text('id_user'))
  const named = ({ text }: Call) =>
    required(
      all.find((trip) => trip.id === text('id_holiday')),
      'This trip was not found',
    )
  // Hands out the stored trip and not a copy: callers change the list by writing to it.
  const stillOpen = (call: Call) => {
    const trip = named(call)
    if (trip.status !== open) throw new Refusal('This trip can no longer be changed')
    return trip
  }

  return {
    '/holiday/holidayLists': (call) =>
      tripsOf(call).map(({ id, start_date, end_date, status }) => ({ id, start_date, end_date, status })),
    '/holiday/holidayDetails': named,
    '/holiday/userEmgrDetails': (call) => {
      // New trips go to the front and the filter keeps the order, so the first one is the latest.
      const last = required(tripsOf(call)[0], 'No emergency contact found')
      return {
        emg_name: last.emergency_name,
        emg_email: last.emergency_email,
        emg_mobile: last.emergency_mobile,
        emg_emirate_id: last.emergency_emirate_id,
      }
    },
    '/holiday/holidayAdd': (call) => {
      // With the three first trips the next id is 904. Ids stay unique because no trip is ever
      // taken out of the list.
      const id = String(901 + all.length)
      all.unshift({ id, status: open, ...noticeOf(town, call) })
      return { id }
    },
    '/holiday/holidayEdit': (call) => {
      const trip = stillOpen(call)
      if (trip.id_user !== call.text('id_user')) throw new Refusal('This trip is not yours')
      // The notice is complete before anything is copied, so a refused change leaves the trip as
      // it was. It holds neither id nor status, and both survive.
      Object.assign(trip, noticeOf(town, call))
      return { id: trip.id }
    },
    '/holiday/holidayCancel': (call) => {
      stillOpen(call).status = cancelled
      return {}
    },
  }
}
