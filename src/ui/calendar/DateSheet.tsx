/*
 * Puts a MarkedCalendar in a Sheet and keeps its own open state beside the caller's isVisible. A
 * tapped day travels from the calendar through pick to the caller, while closing takes a separate
 * path. The three components below it fix the titles, test ids and start date for their uses and
 * rename the callbacks.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { getTodaysDate } from '@/core/dates'
import { Sheet } from '../sheets/Sheet'
import { MarkedCalendar, type MarkedCalendarProps } from './MarkedCalendar'

interface DateSheetProps extends Omit<MarkedCalendarProps, 'onDayPress'> {
  /** Each change shows or hides the sheet; it also hides itself. */
  isVisible: boolean
  title?: string
  /** Gets the day that is tapped, and the sheet is done. Without it a tap leaves the sheet open. */
  onPick?: (day: string) => void
  /** The cross and the back key. */
  onClose?: () => void
  closeID?: string
  bodyID?: string
}

/** Asks for one day. */
export function DateSheet({
  isVisible,
  title,
  onPick,
  onClose,
  closeID = 'Calender-Close',
  bodyID,
  ...calendar
}: DateSheetProps) {
  // The last isVisible seen is kept so that only a change of it moves the sheet. After a pick,
  // open is false while isVisible may still be true, and a further render must not reopen it.
  // Setting state during render makes React render again at once, before an outdated sheet is
  // shown.
  const [asked, setAsked] = useState(isVisible)
  const [open, setOpen] = useState(isVisible)
  if (asked !== isVisible) {
    setAsked(isVisible)
    setOpen(isVisible)
  }

  // A pick does not call onClose, so the caller can tell a choice from a dismissal. Without onPick
  // the calendar still marks the tapped day by itself.
  const pick = (day: string) => {
    if (!onPick) return
    setOpen(false)
    onPick(day)
  }
  const close = () => {
    setOpen(false)
    onClose?.()
  }
  return (
    <Sheet open={open} onClose={close} title={title} closeID={closeID} height={400} firm>
      <ScrollView testID={bodyID} alwaysBounceVertical={false} contentContainerStyle={styles.body}>
        <MarkedCalendar {...calendar} onDayPress={({ dateString }) => pick(dateString)} />
      </ScrollView>
    </Sheet>
  )
}

interface SheetProps extends Pick<DateSheetProps, 'isVisible' | 'minDate' | 'maxDate'> {
  backToMainModal?: () => void
}

interface StartDateProps extends SheetProps, Pick<DateSheetProps, 'title' | 'showCurrentDate'> {
  saveStartDate: (day: string) => void
}

/**
 * The first day that can be chosen is also the start date, so the calendar opens there and not on
 * today.
 */
export const StatementStartDateFilter = ({
  title = 'From Date',
  saveStartDate,
  backToMainModal,
  ...rest
}: StartDateProps) => (
  <DateSheet
    {...rest}
    title={title}
    calenderStartDate={rest.minDate}
    onPick={saveStartDate}
    onClose={backToMainModal}
    bodyID="calendar.."
  />
)

interface ToDateProps extends SheetProps, Pick<DateSheetProps, 'title'> {
  saveEndDate: (day: string) => void
}

/**
 * No start date is handed over here, so the calendar falls back to today, moved to the nearer
 * bound if today lies outside them.
 */
export const StatementToDateFilter = ({
  title = 'To Date',
  saveEndDate,
  backToMainModal,
  ...rest
}: ToDateProps) => (
  <DateSheet
    {...rest}
    title={title}
    onPick={saveEndDate}
    onClose={backToMainModal}
    closeID="Calender- Close btn"
    bodyID="Calender"
  />
)

interface CalendarComponentProps extends SheetProps, Pick<DateSheetProps, 'disabledWeekends'> {
  /** Hands the first tapped day over; otherwise the sheet only shows days. */
  closeOnSelect?: boolean
  saveDate: (day: string) => void
}

/**
 * Leaving closeOnSelect out drops saveDate altogether: a tap then neither saves nor hides the
 * sheet.
 */
export const CalendarComponent = ({
  closeOnSelect,
  saveDate,
  backToMainModal,
  ...rest
}: CalendarComponentProps) => (
  <DateSheet
    {...rest}
    title="Calendar"
    calenderStartDate={rest.minDate}
    onPick={closeOnSelect ? saveDate : undefined}
    onClose={backToMainModal}
    bodyID="calendar"
    testID={getTodaysDate()}
  />
)

const styles = StyleSheet.create({ body: { paddingHorizontal: 8, paddingTop: 8 } })
