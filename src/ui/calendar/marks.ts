import type { MarkedDates } from 'react-native-calendars/src/types'
import { dayjs, yearDayMonth } from '@/core/dates'
import { theme } from '@/core/theme'

export interface MarkRules {
  /** The last day that can be chosen. */
  maxDate?: string
  /** Marks of the caller's own, drawn when there is no `calenderStartDate`. */
  selectedDates?: MarkedDates
  calenderStartDate?: string
  /** Off: today is highlighted whatever the start date. */
  showCurrentDate?: boolean
  /** The start date is plain and cannot be chosen. */
  hideStartDateIfMaxDateEmpty?: boolean
  blocked?: readonly (string | Date)[]
  /** Weekdays that are blocked every week, 0 for Sunday to 6 for Saturday. */
  disabledWeekends?: readonly { days: number }[]
}

const highlighted = { selected: true, selectedColor: theme.colors.primary }
const unavailable = { disableTouchEvent: true }
const blockedMark = {
  selected: true,
  selectedColor: '#ff2a2a1f',
  selectedTextColor: '#ff2a2a',
  disableTouchEvent: true,
}

export const startDateOf = ({ calenderStartDate, showCurrentDate = true }: MarkRules, today: string) =>
  (showCurrentDate && yearDayMonth(calenderStartDate)) || today

/** Which days are highlighted, dotted or blocked. Without a last day a weekday is blocked for a year. */
export function marksOf(rules: MarkRules, today: string): MarkedDates {
  const { selectedDates, calenderStartDate, blocked = [], disabledWeekends = [] } = rules
  const marks = calenderStartDate ? {} : { ...selectedDates }
  const start = startDateOf(rules, today)
  marks[start] = rules.hideStartDateIfMaxDateEmpty ? unavailable : { ...marks[start], ...highlighted }

  for (const date of blocked) marks[yearDayMonth(date)] = blockedMark

  const last = dayjs(yearDayMonth(rules.maxDate) || dayjs(today).add(1, 'year'))
  const end = last.add(1, 'day')
  for (const { days } of disabledWeekends)
    for (let day = dayjs(today).day(days); day.isBefore(end, 'day'); day = day.add(1, 'week'))
      marks[yearDayMonth(day)] = blockedMark
  return marks
}
