/*
 * Pins down two rules of the plan: a start later than the end clears the end while the same day
 * keeps it, and a time read from a trip goes back as padded hours and minutes, without its
 * seconds.
 */
import { noPlan, planOf, postponed, startingOn } from './plan'

test.each([
  ['2025-12-30', '2026-01-02'],
  ['2026-01-02', '2026-01-02'],
  ['2026-01-03', ''],
])('a start on %s leaves the end "%s" of a trip until 2 January', (startDay, endDay) => {
  expect(startingOn({ ...noPlan, endDay: '2026-01-02' }, startDay)).toMatchObject({ startDay, endDay })
})

test.each([
  ['09:07:00', '09:07'],
  ['09:30', '09:30'],
  ['9', '09:00'],
  ['', '00:00'],
])('the time "%s" of a trip goes back as %s', (time, sent) => {
  const trip = { start_date: '2026-01-02', start_time: time, end_date: '2026-01-09', end_time: time }
  expect(postponed(trip, planOf(trip))).toMatchObject({
    postponeStartDate: '2026-01-02',
    start_time: sent,
    postponeEndDate: '2026-01-09',
    end_time: sent,
  })
})
