import dayjs from 'dayjs'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import duration from 'dayjs/plugin/duration'
import timezone from 'dayjs/plugin/timezone'
import utc from 'dayjs/plugin/utc'

dayjs.extend(utc)
dayjs.extend(timezone)
dayjs.extend(duration)
dayjs.extend(customParseFormat)

export { dayjs }

type DateInput = dayjs.ConfigType

/** The server writes "no date" as 0000-00-00, which dayjs would read as a day in 1899. */
const isMissing = (date: DateInput) => date == null || String(date).startsWith('0000-00-00')

const read = (date: DateInput) => dayjs(isMissing(date) ? null : date)

/** Empty for a date that is missing or cannot be read. */
const formatted = (format: string) => (date: DateInput) => {
  const day = read(date)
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
  read(maxDate).startOf('day').valueOf() <= read(date).valueOf()

/** Due today counts as overdue; without a due date nothing is. */
export const overdueDate = (date: DateInput) => isDateLsThanMaxDate(dayjs(), date ?? null)

/** Days left, today included: 1 for today and for tomorrow, 0 for yesterday. */
export const daydifference = (date: DateInput) => read(date).diff(dayjs(), 'day') + 1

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
  const day = read(date)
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
