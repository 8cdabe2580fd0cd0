import { useContext, useState } from 'react'
import Calendar from 'react-native-calendars/src/calendar'
import type { CalendarHeaderProps } from 'react-native-calendars/src/calendar/header'
import type { DateData } from 'react-native-calendars/src/types'
import { getTodaysDate, yearDayMonth } from '@/core/dates'
import { CalendarContext, CalendarDay } from './CalendarDay'
import { CalendarHeaderComponent } from './CalendarHeaderComponent'
import { marksOf, startDateOf, type MarkRules } from './marks'

export interface MarkedCalendarProps extends MarkRules {
  /** The first day that can be chosen. */
  minDate?: string
  onDayPress?: (day: DateData) => void
  testID?: string
}

/** The month calendar behind every choice of a date. All dates are texts such as 2024-03-05. */
export function MarkedCalendar({ onDayPress, testID, ...rules }: MarkedCalendarProps) {
  const [pressed, setPressed] = useState('')
  const today = getTodaysDate()
  const [minDate, maxDate] = [yearDayMonth(rules.minDate), yearDayMonth(rules.maxDate)]

  const start = startDateOf(rules, today)
  // A month without a day to choose is no place to begin.
  const opensOn = start < minDate ? minDate : maxDate && start > maxDate ? maxDate : start

  const press = (day: DateData) => {
    setPressed(day.dateString)
    onDayPress?.(day)
  }
  return (
    <CalendarContext value={{ minDate, maxDate, pressed }}>
      <Calendar
        testID={testID ? `Calender ${testID}` : 'Calender'}
        initialDate={opensOn}
        markedDates={marksOf(rules, today)}
        onDayPress={press}
        customHeader={Header}
        dayComponent={CalendarDay}
        hideExtraDays
        theme={looks}
      />
    </CalendarContext>
  )
}

function Header({ month, addMonth }: CalendarHeaderProps) {
  const { minDate, maxDate } = useContext(CalendarContext)
  return (
    <CalendarHeaderComponent
      month={month!.toString('yyyy-MM-dd')}
      minDate={minDate}
      maxDate={maxDate}
      onPressArrowLeft={() => addMonth?.(-1)}
      onPressArrowRight={() => addMonth?.(1)}
    />
  )
}

const looks = { weekVerticalMargin: 1 }
