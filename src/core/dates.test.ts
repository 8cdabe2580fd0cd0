/*
 * Checks how dates are read, written and compared, measured from one fixed moment. The clock is
 * faked around each test, so results that depend on now are the same on whatever day the tests
 * run. Reading is also tried with a Date that parses no text, since the phones' engine differs
 * from the one that runs the tests.
 */
import {
  dateDifference,
  dateMonthYear,
  daydifference,
  dayjs,
  getEndYearDate,
  getStartYearDate,
  getTimeSlots,
  getTodaysDate,
  isDateLsThanMaxDate,
  maintainanceData,
  mmDateYear,
  mmDateYearWithTime,
  overdueDate,
  readDate,
  simpleDateDifference,
  yearDayMonth,
} from './dates'

/**
 * Months count from 0, so this is 31 January at 14:30: tomorrow is already another month, and
 * midnight lies well behind.
 */
const now = new Date(2024, 0, 31, 14, 30)

beforeEach(() => jest.useFakeTimers({ now }))
afterEach(() => jest.useRealTimers())

/**
 * Has to be called inside a test, where dayjs() reads the faked clock; a negative count goes back.
 */
const ahead = (count: number, unit: dayjs.ManipulateType) => dayjs().add(count, unit)

test('a date is written in the forms that the screens use', () => {
  expect(dateMonthYear('2024-01-05')).toBe('5 January, 2024')
  expect(mmDateYear('2024-01-05T23:59:00')).toBe('Jan 5, 2024')
  expect(maintainanceData(new Date(2024, 0, 5))).toBe('5-Jan-2024')
  expect(yearDayMonth(new Date(2024, 0, 5).getTime())).toBe('2024-01-05')
  expect(mmDateYearWithTime('2024-01-05')).toBe('5 January, 2024')
  // Only the day is taken from the date, and the separate time replaces its midnight.
  expect(mmDateYearWithTime('2024-01-05 00:00:00', '14:30')).toBe('05-Jan-2024 14:30')
  expect([getStartYearDate(), getTodaysDate(), getEndYearDate()]).toEqual([
    '2024-01-01',
    '2024-01-31',
    '2024-12-31',
  ])
})

test.each([
  ['5 Jan 2027', '2027-01-05 00:00'],
  ['05-Sep-2027 14:30', '2027-09-05 14:30'],
  ['Tuesday, 5 January, 2027', '2027-01-05 00:00'],
  ['Dec 05, 2027', '2027-12-05 00:00'],
  ['March 5, 2027, 12:05 AM', '2027-03-05 00:05'],
  ['2027-01-05 02:30 PM', '2027-01-05 14:30'],
  ['2027-01-05 12:30:00 pm', '2027-01-05 12:30'],
  ['5 days 2027', 'Invalid Date'],
])('%p is read also where the engine parses no words, as on a phone', (written, meant) => {
  const engine = Date
  globalThis.Date = new Proxy(engine, {
    // Only a lone text becomes an invalid date. Numbers and parts still pass, because dayjs builds
    // its result from them once it has split the digits itself.
    construct: (_, given) =>
      Reflect.construct(engine, given.length === 1 && typeof given[0] === 'string' ? [NaN] : given),
  })
  const day = readDate(written)
  globalThis.Date = engine
  expect(day.format('YYYY-MM-DD HH:mm')).toBe(meant)
})

test.each([undefined, null, '', 'soon', '0000-00-00 00:00:00'])('no date (%p) shows nothing', (date) => {
  expect(dateMonthYear(date)).toBe('')
  expect(mmDateYearWithTime(date, '14:30')).toBe('')
  expect(dateDifference(date, 'FULL', 'Due in ')).toBe('')
  expect(overdueDate(date)).toBe(false)
})

test('days are compared as days, whatever the time of day', () => {
  expect(overdueDate('2024-01-31 23:00:00')).toBe(true)
  expect(overdueDate('2024-02-01')).toBe(false)
  expect(isDateLsThanMaxDate('2024-02-02 01:00:00', '2024-02-02 09:00:00')).toBe(true)
  expect(isDateLsThanMaxDate('2024-02-01', '2024-02-02')).toBe(false)
  expect(isDateLsThanMaxDate('2024-01-31')).toBe(true)
  // Null counts as an unreadable limit and gives false, whereas leaving the limit out, as above,
  // means today.
  expect(isDateLsThanMaxDate('2024-02-02', null)).toBe(false)
})

test.each([
  ['2024-02-10', 10],
  ['2024-02-01', 1],
  ['2024-01-31', 1],
  ['2024-01-30', 0],
])('the days left until %s are %i', (date, days) => {
  // Whole days are counted from 14:30 and cut toward zero: 10 February is 9 days and 9.5 hours
  // away, so 9 + 1 = 10, while 30 January gives -1 + 1 = 0.
  expect(daydifference(date)).toBe(days)
})

test('an age is told in its largest unit', () => {
  expect(dateDifference(dayjs())).toBe('0s ago')
  expect(dateDifference(ahead(-90, 'second'))).toBe('1m ago')
  // 185 minutes are 3 hours and 5 minutes, and only the largest unit is told.
  expect(simpleDateDifference(ahead(-185, 'minute'))).toBe('3h')
  expect(dateDifference(ahead(-1, 'day'), 'FULL')).toBe('1 day ago')
  expect(dateDifference(ahead(-2, 'day'), 'FULL')).toBe('2 days ago')
  expect(dateDifference(ahead(1, 'hour'), 'FULL', '', ' left')).toBe('1 hour left')
  expect(dateDifference(ahead(45, 'day'), 'FULL', 'Due in ', '')).toBe('Due in 1 month')
  expect(dateDifference(ahead(-800, 'day'))).toBe('2y ago')
})

test('time slots run in half hours and end on the last hour', () => {
  const texts = (first: number, last: number) => getTimeSlots(first, last).map(({ value }) => value)
  expect(texts(9, 11)).toEqual(['9:00', '9:30', '10:00', '10:30', '11:00'])
  expect(texts(10, 10)).toEqual(['10:00'])
  expect(texts(11, 10)).toEqual([])
})
