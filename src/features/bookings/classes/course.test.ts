/*
 * Pins how schedules become dates, what a class booking sends and how a rental is priced. One
 * course, read through its shape from raw fields, serves the first three tests. A fixed moment is
 * passed in as now, so the expected dates hold on any day the tests run.
 */
import { dayjs } from '@/core/dates'
import { read } from '@/core/shapes'
import { classBody, Course, packageRows, rentalTotal } from './course'

/**
 * Half an hour before midnight, where a slip in the day would show.
 */
const wednesday = dayjs('2026-12-30 23:30')
/**
 * Package 1 has three schedules, package 2 has one and package 3 none. The schedules come as an
 * object with number keys, and weekdays as text or number with Sunday as 0.
 */
const course = read(Course, {
  id_programs: '9',
  trial: 'Y',
  packages: [
    { id_programs_package: 1, fees: '300.00', user_group: '4', no_of_session: 8 },
    { id_programs_package: 2, fees: '0.00' },
    { id_programs_package: 3, fees: '10.00' },
  ],
  coursePackageSchedules: {
    0: { id_package: '2', id_program_schedule: 20, day: '3', start_time: '07:00' },
    1: { id_package: '1', id_program_schedule: 10, day: 2, start_time: '17:00' },
    2: { id_package: '1', id_program_schedule: 11, day: '0', start_time: '09:00' },
    3: { id_package: '1', id_program_schedule: 12, day: 7 },
  },
  courseCommonSchedules: [{ id_program_schedule: 30, day: 5, start_time: '18:00' }],
})!

// From Wednesday 30 December, day 0 falls on 3 January and day 2 on 5 January, listed by date and
// not in the order received. Day 7 is no weekday and drops out. Day 3 is today and counts, though
// its 07:00 has passed.
test('a package is one choice, with the coming days of all its schedules', () =>
  expect(
    packageRows(course, wednesday).map(({ pack, sessions }) => [
      pack.id_programs_package,
      sessions.map(({ date }) => date.format('D MMM')),
    ]),
  ).toEqual([
    [1, ['3 Jan', '5 Jan']],
    [2, ['30 Dec']],
    [3, []],
  ]))

const applicants = [{ name: 'Lina', age: '9', gender: 'Female' }]
const enrolment = { id_user: 1, id_unit: 5, applicants, pack: course.packages[0]!, isTrial: false }

// First means first in the reply: schedule 10 on Tuesday 5 January wins over schedule 11, which
// falls two days earlier.
test('a booking begins with the first schedule of its package', () =>
  expect(Object.entries(classBody(course, enrolment, wednesday))).toEqual(
    Object.entries({
      ...{ id_user: 1, id_programs: '9', id_unit: 5 },
      ...{ 'applicant_gender[]': ['Female'], 'applicant_age[]': ['9'], 'applicant_name[]': ['Lina'] },
      ...{
        date: '2026/12/30',
        trial_book: 'N',
        id_package: 1,
        id_schedule: 10,
        class_start_date: '2027/01/05',
      },
      ...{ package_group: '4', fees: '300.00', no_of_days: '8', class_start_time: '17:00' },
    }),
  ))

// A chosen common schedule replaces the package's own: day 5 gives Friday 1 January. With no
// schedule at all the id is 0 and the start is the coming Sunday. Only the fields named in each
// case are compared.
test.each([
  ['a trial', { isTrial: true }, { trial_book: 'Y', fees: 0 }],
  [
    'a chosen schedule',
    { schedule: course.courseCommonSchedules[0] },
    { id_schedule: 30, class_start_date: '2027/01/01', class_start_time: '18:00' },
  ],
  [
    'no schedule',
    { pack: course.packages[2]! },
    { id_schedule: 0, class_start_date: '2027/01/03', no_of_days: 0 },
  ],
])('the booking with %s', (_, choice, sent) =>
  expect(classBody(course, { ...enrolment, ...choice }, wednesday)).toMatchObject(sent),
)

// 0.1 * 3 gives 0.30000000000000004 in floating point, so the total has to be rounded. An empty or
// broken count costs 0, while a missing fee gives undefined and isn't mistaken for free.
test.each([
  [50, '2', '3', 300],
  [0.1, '1', '3', 0.3],
  [50, '', '3', 0],
  [50, '1.5', '3', 0],
  [undefined, '2', '3', undefined],
])('at %s, %j weeks of %j pieces cost %s', (fee, weeks, pieces, total) =>
  expect(rentalTotal(fee, weeks, pieces)).toBe(total),
)
