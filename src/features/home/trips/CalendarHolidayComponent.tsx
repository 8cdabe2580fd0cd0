import { theme } from '@/core/theme'
import { MarkedCalendar } from '@/ui/calendar/MarkedCalendar'

interface CalendarHolidayProps {
  /** The days that are filled. It opens on the month of the last one; one that is "" is none. */
  days?: readonly string[]
  minDate?: string
  dayClicked?: (day: string) => void
}

const filled = { selected: true, selectedColor: theme.colors.primary }

/** The month in which a trip's days are shown and picked. It keeps no choice of its own. */
export function CalendarHolidayComponent({ days = [], minDate, dayClicked }: CalendarHolidayProps) {
  const marked = days.filter(Boolean)
  return (
    <MarkedCalendar
      marks={Object.fromEntries(marked.map((day) => [day, filled]))}
      calenderStartDate={marked.at(-1)}
      minDate={minDate}
      onDayPress={({ dateString }) => dayClicked?.(dateString)}
      swipes
    />
  )
}
