/*
 * Joins a pressable DateInput to a DateSheet, so a day is picked and not typed. A press sets
 * `open`, the sheet hands its day to `pick`, and `pick` passes it to the parent. The day is not
 * stored here: a new one shows only once the parent gives it back as `value`.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { mmmmDateYear } from '@/core/dates'
import { DateSheet } from '../calendar/DateSheet'
import type { MarkedCalendarProps } from '../calendar/MarkedCalendar'
import { Touch } from '../Touch'
import { DateInput } from './DateInput'
import { roomyOutline, type FieldProps } from './FieldFrame'

/**
 * These travel to the sheet as rest props. `minDate` is also where the calendar starts while
 * `value` is empty.
 */
type Days = Pick<
  MarkedCalendarProps,
  'minDate' | 'maxDate' | 'disabledWeekends' | 'blocked' | 'showCurrentDate'
>

interface DateFieldProps extends Days, Omit<FieldProps, 'style'> {
  label: string
  /** Of the calendar, where the label says too little. */
  title?: string
  /** A day such as 2024-03-05. */
  value?: string
  onChangeText?: (day: string) => void
  /**
   * Until it is set, an invalid value shows neither a red line nor a message.
   */
  touched?: boolean
  disabled?: boolean
}

/** The form's date field, with the calendar that fills it. */
export function DateField({
  label,
  title = label,
  value = '',
  onChangeText,
  valid,
  touched,
  errorText,
  asterisk,
  disabled,
  testID,
  ...days
}: DateFieldProps) {
  const [open, setOpen] = useState(false)
  // Joined into the button's name, with empty parts dropped: "Start", no day and a fault give
  // "Start This field is required".
  const fault = touched && !valid && errorText
  // Without a handler the sheet still closes, and the date shown stays as it was.
  const pick = (day: string) => {
    setOpen(false)
    onChangeText?.(day)
  }
  return (
    <>
      <Touch
        onPress={() => setOpen(true)}
        disabled={disabled}
        testID={testID}
        accessibilityLabel={[label, mmmmDateYear(value), fault].filter(Boolean).join(' ')}
        aria-expanded={open}
        style={styles.touch}
      >
        <DateInput
          label={label}
          Date={value}
          valid={!touched || valid}
          errorText={errorText}
          asterisk={asterisk}
          fixed={disabled}
          style={styles.field}
        />
      </Touch>
      <DateSheet
        {...days}
        isVisible={open}
        title={title}
        calenderStartDate={value || days.minDate}
        onPick={pick}
        onClose={() => setOpen(false)}
      />
    </>
  )
}

// The room below the field is no part of what is pressed.
const styles = StyleSheet.create({ touch: { ...roomyOutline, marginBottom: 16 }, field: { marginBottom: 0 } })
