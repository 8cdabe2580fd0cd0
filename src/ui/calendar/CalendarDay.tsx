/*
 * Draws one day of the month calendar and decides whether it can be pressed. The bounds and the
 * last pressed day come from the context that MarkedCalendar fills, since the calendar library
 * creates the days itself; the marking of the single day comes in as a prop. A day is closed when
 * it lies outside the bounds or when its marking says so.
 */
import { createContext, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import type { DayProps } from 'react-native-calendars/src/calendar/day'
import type { DateData } from 'react-native-calendars/src/types'
import { dayjs } from '@/core/dates'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'

/** What the days of one calendar have in common; the bounds are days, or empty. */
export const CalendarContext = createContext({ minDate: '', maxDate: '', pressed: '' })

interface CalendarDayProps extends Omit<DayProps, 'date'> {
  date?: DateData
}

export function CalendarDay({ date, marking = {}, onPress, testID }: CalendarDayProps) {
  const { minDate, maxDate, pressed } = useContext(CalendarContext)
  const { dateString, day } = date!
  const {
    selected,
    selectedColor,
    selectedTextColor = theme.colors.white,
    marked,
    dotColor = theme.colors.primary,
  } = marking
  // Texts such as 2024-03-05 sort as their dates do, so comparing them is enough, and both bounds
  // can themselves be chosen. An empty minDate is smaller than any day and needs no check; an
  // empty maxDate would close every day without one.
  const isOutside = dateString < minDate || (maxDate !== '' && dateString > maxDate)
  const isPressed = dateString === pressed
  const isClosed = isOutside || marking.disableTouchEvent
  // A blocked day may be marked as selected just for its coloured circle, so it is not announced
  // as chosen.
  return (
    <Touch
      onPress={() => onPress?.(date)}
      disabled={isClosed}
      testID={testID}
      accessibilityLabel={dayjs(dateString).format('dddd, D MMMM YYYY')}
      aria-selected={Boolean(selected && !marking.disableTouchEvent)}
      style={styles.cell}
    >
      <View
        style={[styles.circle, isPressed && styles.pressed, selected && { backgroundColor: selectedColor }]}
      >
        <CustomText
          look="headH6"
          style={[
            isClosed && styles.closed,
            selected && { color: selectedTextColor, ...getAppFont('SemiBold') },
          ]}
        >
          {day}
        </CustomText>
        {(marked || isPressed) && (
          <View style={[styles.dot, { backgroundColor: selected ? selectedTextColor : dotColor }]} />
        )}
      </View>
    </Touch>
  )
}

const styles = StyleSheet.create({
  cell: {
    alignSelf: 'stretch',
    height: 48,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  pressed: { borderWidth: 1.5, borderColor: theme.colors.primary },
  closed: { color: theme.colors.lightGray },
  dot: { position: 'absolute', bottom: 5, width: 5, height: 5, borderRadius: 3 },
})
