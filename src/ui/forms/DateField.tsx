import { useState } from 'react'
import { mmmmDateYear } from '@/core/dates'
import { DateSheet } from '../calendar/DateSheet'
import type { MarkedCalendarProps } from '../calendar/MarkedCalendar'
import { Touch } from '../Touch'
import { DateInput } from './DateInput'

interface DateFieldProps extends Pick<
  MarkedCalendarProps,
  'minDate' | 'maxDate' | 'disabledWeekends' | 'blocked'
> {
  label: string
  /** A day such as 2024-03-05. */
  value?: string
  onChange?: (day: string) => void
  /** The form's own handler. */
  onChangeText?: (day: string) => void
  valid?: boolean
  touched?: boolean
  errorText?: string
  asterisk?: boolean
  disabled?: boolean
  testID?: string
}

/** The form's date field, with the calendar that fills it. */
export function DateField({
  label,
  value = '',
  onChange,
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
  const pick = (day: string) => {
    setOpen(false)
    onChangeText?.(day)
    onChange?.(day)
  }
  return (
    <>
      <Touch
        onPress={() => setOpen(true)}
        disabled={disabled}
        testID={testID}
        accessibilityLabel={`${label} ${mmmmDateYear(value)}`.trim()}
        aria-expanded={open}
      >
        <DateInput
          label={label}
          Date={value}
          valid={!touched || valid}
          errorText={errorText}
          asterisk={asterisk}
          fixed={disabled}
        />
      </Touch>
      <DateSheet
        {...days}
        isVisible={open}
        title={label}
        calenderStartDate={value || days.minDate}
        onPick={pick}
        onClose={() => setOpen(false)}
      />
    </>
  )
}
