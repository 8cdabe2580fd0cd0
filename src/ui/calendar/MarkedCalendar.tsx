import { createContext, useContext, useEffect, useState } from 'react'
import { View } from 'react-native'
import Calendar from 'react-native-calendars/src/calendar'
import type { CalendarHeaderProps } from 'react-native-calendars/src/calendar/header'
import type { DateData, MarkedDates } from 'react-native-calendars/src/types'
import { dayjs, getTodaysDate, yearDayMonth } from '@/core/dates'
import { CalendarContext, CalendarDay } from './CalendarDay'
import { CalendarHeaderComponent } from './CalendarHeaderComponent'
import { createSwipe } from './createSwipe'
import { marksOf, startDateOf, type MarkRules } from './marks'

export interface MarkedCalendarProps extends MarkRules {
  /** The first day that can be chosen. */
  minDate?: string
  /** All that is marked: neither the rules nor a press add to it. */
  marks?: MarkedDates
  /** A swipe turns the month too. */
  swipes?: boolean
  onDayPress?: (day: DateData) => void
  testID?: string
}

/** Only the header can turn the month, and the library's own swipe does not reach one of ours. */
const SwipeContext = createContext<ReturnType<typeof createSwipe> | undefined>(undefined)

/** The month calendar behind every choice of a date. All dates are texts such as 2024-03-05. */
export function MarkedCalendar({ marks, swipes, onDayPress, testID, ...rules }: MarkedCalendarProps) {
  const [pressed, setPressed] = useState('')
  const [swipe] = useState(createSwipe)
  const today = getTodaysDate()
  const [minDate, maxDate] = [yearDayMonth(rules.minDate), yearDayMonth(rules.maxDate)]

  const start = startDateOf(rules, today)
  // A month without a day to choose is no place to begin.
  const opensOn = start < minDate ? minDate : maxDate && start > maxDate ? maxDate : start

  const press = (day: DateData) => {
    if (!marks) setPressed(day.dateString)
    onDayPress?.(day)
  }
  return (
    <CalendarContext value={{ minDate, maxDate, pressed }}>
      <SwipeContext value={swipe}>
        <View {...(swipes && swipe.handlers)}>
          <Calendar
            testID={testID ? `Calender ${testID}` : 'Calender'}
            initialDate={opensOn}
            markedDates={marks ?? marksOf(rules, today)}
            onDayPress={press}
            customHeader={Header}
            dayComponent={CalendarDay}
            hideExtraDays
            theme={looks}
          />
        </View>
      </SwipeContext>
    </CalendarContext>
  )
}

function Header({ month, addMonth }: CalendarHeaderProps) {
  const { minDate, maxDate } = useContext(CalendarContext)
  const swipe = useContext(SwipeContext)
  const shown = month!.toString('yyyy-MM-dd')
  useEffect(() =>
    swipe?.tell((by) => {
      const isLast = dayjs(shown).isSame(by > 0 ? maxDate : minDate, 'month')
      if (!isLast) addMonth?.(by)
    }),
  )
  return (
    <CalendarHeaderComponent
      month={shown}
      minDate={minDate}
      maxDate={maxDate}
      onPressArrowLeft={() => addMonth?.(-1)}
      onPressArrowRight={() => addMonth?.(1)}
    />
  )
}

const looks = { weekVerticalMargin: 1 }
