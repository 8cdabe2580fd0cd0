import dayjs from 'dayjs'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import duration from 'dayjs/plugin/duration'
import utc from 'dayjs/plugin/utc'

// No time zone plug-in: it reads back a text that the phones' engine cannot parse.
dayjs.extend(utc)
dayjs.extend(duration)
dayjs.extend(customParseFormat)

export { dayjs }

type DateInput = dayjs.ConfigType

/** The server writes "no date" as 0000-00-00, which dayjs would read as a day in 1899. */
const isMissing = (date: DateInput) => date == null || String(date).startsWith('0000-00-00')

const months = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec']
const weekday = /^(sun|mon|tue|wed|thu|fri|sat)[a-z]*,? /
const dayFirst = /^(\d\d?)[ -]([a-z]{3})[a-z]*,?[ -](\d{4})/
const monthFirst = /^([a-z]{3})[a-z]* (\d\d?),? (\d{4})/
const clock = /,? (\d\d?)(:\d\d(?::\d\d)?) ?([ap]m)?$/

function inDigits(_: string, day: string, month: string, year: string) {
  const index = months.indexOf(month)
  return `${year}-${index < 0 ? month : index + 1}-${day}`
}

const on24Hours = (_: string, hour: string, rest: string, half?: string) =>
  ` ${half ? (Number(hour) % 12) + (half === 'pm' ? 12 : 0) : hour}${rest}`

/** "5 Jan 2027, 2:30 PM" as "2027-1-5 14:30": a browser reads either, the phones' engine no words. */
function withoutWords(date: string) {
  const plain = date
    .trim()
    .toLowerCase()
    .replace(weekday, '')
    .replace(monthFirst, '$2 $1 $3')
    .replace(dayFirst, inDigits)
    .replace(clock, on24Hours)
  return /^\d{4}-\d\d?-\d\d?( [\d:]+)?$/.test(plain) ? plain : date
}

/** A date as the server writes it. One that is missing or cannot be read is not valid. */
export const readDate = (date: DateInput) =>
  dayjs(isMissing(date) ? null : typeof date === 'string' ? withoutWords(date) : date)

/** Empty for a date that is missing or cannot be read. */
const formatted = (format: string) => (date: DateInput) => {
  const day = readDate(date)
  return day.isValid() ? day.format(format) : ''
}

export const dateMonthYear = formatted('D MMMM, YYYY')
export const mmmmDateYear = dateMonthYear
export const dateAndTime = formatted('D MMMM, YYYY,h:mm:ss a')
export const dateMmYear = formatted('D MMM, YYYY')
export const mmDateYear = formatted('MMM D, YYYY')
export const mmDate = formatted('MMMM D')
export const maintainanceData = formatted('D-MMM-YYYY')
export const yearDayMonth = formatted('YYYY-MM-DD')
export const getFormatedDate = yearDayMonth

/** `time` is a text such as "14:30"; without it the day alone is written, in full. */
export const mmDateYearWithTime = (date: DateInput, time?: string | null) =>
  time ? formatted('DD-MMM-YYYY HH:mm')(`${yearDayMonth(date)} ${time}`) : dateMonthYear(date)

export const getTodaysDate = () => yearDayMonth(dayjs())
export const getCurrentDate = getTodaysDate
export const getStartYearDate = () => yearDayMonth(dayjs().startOf('year'))
export const getEndYearDate = () => yearDayMonth(dayjs().endOf('year'))
export const getYear = () => dayjs().format('YYYY')

/** Whether `maxDate` (today, if not given) is the day of `date` or an earlier one; false when unreadable. */
export const isDateLsThanMaxDate = (date: DateInput, maxDate: DateInput = dayjs()) =>
  readDate(maxDate).startOf('day').valueOf() <= readDate(date).valueOf()

/** Due today counts as overdue; without a due date nothing is. */
export const overdueDate = (date: DateInput) => isDateLsThanMaxDate(dayjs(), date ?? null)

/** Days left, today included: 1 for today and for tomorrow, 0 for yesterday. */
export const daydifference = (date: DateInput) => readDate(date).diff(dayjs(), 'day') + 1

const seconds = { unit: 'seconds', short: 's', one: ' s', more: ' s' } as const
const largerUnits = [
  { unit: 'years', short: 'y', one: ' year', more: ' years' },
  { unit: 'months', short: 'M', one: ' month', more: ' months' },
  { unit: 'days', short: 'd', one: ' day', more: ' days' },
  { unit: 'hours', short: 'h', one: ' hour', more: ' hours' },
  { unit: 'minutes', short: 'm', one: ' minute', more: ' minutes' },
] as const

type DifferenceStyle = 'SINGLE' | 'FULL'

/** The distance to now, past or future, in its largest unit: "3h ago", "Due in 1 month". */
export function dateDifference(
  date: DateInput,
  style: DifferenceStyle = 'SINGLE',
  prefix = '',
  suffix?: string | null,
) {
  const day = readDate(date)
  if (!day.isValid()) return ''
  const distance = dayjs.duration(Math.abs(day.diff()))
  const { unit, short, one, more } = largerUnits.find((larger) => distance.get(larger.unit)) ?? seconds
  const count = distance.get(unit)
  const word = style === 'SINGLE' ? short : count === 1 ? one : more
  return `${prefix}${count}${word}${suffix ?? ' ago'}`
}

export const simpleDateDifference = (date: DateInput, style?: DifferenceStyle, prefix?: string) =>
  dateDifference(date, style, prefix, '')

/** Half-hour slots from the first hour to the last, both on the hour. */
export function getTimeSlots(firstHour: number, lastHour: number) {
  const slots = []
  for (let hour = firstHour; hour <= lastHour; hour += 0.5) {
    const text = `${Math.floor(hour)}:${hour % 1 ? '30' : '00'}`
    slots.push({ title: text, value: text })
  }
  return slots
}
