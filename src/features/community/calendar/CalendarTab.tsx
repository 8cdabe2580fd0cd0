/*
 * Marks the days of a month that have something on, according to the chosen filter, and sends a
 * press on such a day to the events or to the classes. `CardList` is given no rows here: it
 * supplies the pull, the wheel and the retry around the calendar, which stands in its head.
 */
import { StyleSheet, View } from 'react-native'
import type { Id } from '@/core/shapes'
import { theme } from '@/core/theme'
import { MarkedCalendar } from '@/ui/calendar/MarkedCalendar'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { CardList } from '../CardList'
import type { ClassList } from '../classes/useClasses'
import type { TabProps } from '../home/TabProps'
import { looks } from '../looks'
import { beginsOn, calenderFiltData, markedDays, onlyBooked, onlyEvents } from './marks'

interface CalendarTabProps extends TabProps {
  /** What is marked: a row of the calendar's filter. */
  choice: Id
  classes: ClassList
  onEventDay: () => void
  onClassDay: (day: string) => void
}

const mark = { marked: true, dotColor: theme.colors.primary, activeOpacity: 0 }

/** A month in which the days with something on lead to it. */
export function CalendarTab({ info, choice, classes, onEventDay, onClassDay }: CalendarTabProps) {
  // Lists that haven't come yet count as empty, so the calendar can be drawn at once and gains its
  // marks later.
  const all = {
    events: info.data?.event_calender ?? [],
    classes: classes.list.data ?? [],
    booked: classes.booked.data ?? [],
  }
  const days = markedDays(choice, all)
  const onCalendarDayPressed = (day: string) => {
    // Days without a mark can be pressed too, but lead nowhere.
    if (!days.includes(day)) return
    const hasEventOnly = all.events.some(beginsOn(day)) && !all.classes.some(beginsOn(day))
    // When neither `onlyEvents` nor `onlyBooked` is chosen, a day with an event and a class opens
    // the classes, and one with just an event opens the events. Under `onlyBooked` it is the
    // classes even if the day also has an event.
    if (choice === onlyEvents || (choice !== onlyBooked && hasEventOnly)) onEventDay()
    else onClassDay(day)
  }
  // The wheel and the retry follow this one source. The class lists may be refused when empty,
  // `info` may not.
  const load = choice === onlyEvents ? info : choice === onlyBooked ? classes.booked : classes.list

  return (
    <CardList
      load={load}
      refusesNone={load !== info}
      onPull={info.reload}
      head={
        <Card viewStyle={styles.card}>
          <MarkedCalendar
            selectedDates={Object.fromEntries(days.map((day) => [day, mark]))}
            onDayPress={({ dateString }) => onCalendarDayPressed(dateString)}
          />
          <View style={[looks.row, styles.legend]}>
            <View style={styles.dot} />
            <CustomText style={looks.quiet}>
              {calenderFiltData.find(({ id }) => id === choice)?.title ?? 'All'}
            </CustomText>
          </View>
        </Card>
      }
    />
  )
}

const styles = StyleSheet.create({
  card: { padding: 8 },
  legend: { justifyContent: 'center', padding: 8 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: theme.colors.primary },
})
