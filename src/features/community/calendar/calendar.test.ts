/*
 * Checks the helpers that turn dates and descriptions into what the calendar shows: events grouped
 * under day headings, long markup cut, and days chosen for a mark. They are called with plain
 * objects, so no screen or back end is involved.
 */
import { eventDays, shortened } from './eventDays'
import { markedDays } from './marks'

test('events stand under their day, where its first one stands, with times of the twelve-hour clock', () => {
  const starts = ['2024-02-05 14:30:00', '2024-02-04 09:00:00', '2029-02-05 10:00:00', '0000-00-00 00:00:00']
  const days = eventDays(
    starts.map((start_date) => ({ id_discussion: 1, topic: '', description: '', start_date, end_date: '' })),
  )
  // The heading carries no year, and 5 February is a Monday in both 2024 and 2029, so those two
  // events share a group although another day stands between them. The nought date gives an empty
  // heading and empty times.
  expect(days.map(({ date, rows }) => [date, ...rows.map((row) => row.startTime + row.endTime)])).toEqual([
    ['Mon\u00a005,\u00a0February', '02:30', '10:00'],
    ['Sun\u00a004,\u00a0February', '09:00'],
    ['', ''],
  ])
})

const x = (count: number) => 'x'.repeat(count)
// 70 characters pass the limit of 60, so they get the ending although the cut at 80 removes
// nothing. In the last case the cut leaves 75 letters and "<a hr", and that unfinished tag is
// dropped.
test.each([
  [x(60), x(60)],
  [x(70), `${x(70)} ...more`],
  [x(200), `${x(80)} ...more`],
  [`${x(75)}<a href="y">z</a>`, `${x(75)} ...more`],
])('a description is cut, case %#', (whole, cut) => expect(shortened(whole)).toBe(cut))

const day = (n: number) => `2024-02-0${n}`
const all = {
  events: [{ start_date: `${day(1)} 18:00:00` }],
  classes: [
    { class_category: 'Fitness', fees: '5.00', start_date: day(2), pstart_date: day(9) },
    { class_category: 'Lifestyle', fees: '0.00', start_date: '', pstart_date: day(3) },
    { class_category: 'Kids', fees: '0.00', start_date: day(4) },
    { class_category: 'Fitness', fees: '0.00', start_date: '' },
  ],
  booked: [{ start_date: day(5) }],
}
// Choice 2 takes day 2 from a start_date and day 3 from a pstart_date, since that class has no
// start_date. The class without either date gives no mark. '0000' is not in the table, so the
// classes' days come first and the event's day last.
test.each([
  [1, [1]],
  [2, [2, 3]],
  [3, [3, 4]],
  [4, [5]],
  ['0000', [2, 3, 4, 1]],
])('the choice %s marks the days %j', (choice, days) =>
  expect(markedDays(choice, all)).toEqual(days.map(day)),
)
