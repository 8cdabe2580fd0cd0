/*
 * Draws a date as plain text beside a calendar icon, inside the frame that the form's fields
 * share. It holds no state and handles no press. One formatted string is both the text and the
 * reason for the label to rise, so the two cannot disagree.
 */
import { StyleSheet, View } from 'react-native'
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import { mmmmDateYear } from '@/core/dates'
import { theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { FieldFrame, valueArea, type FieldProps } from './FieldFrame'

interface DateInputProps extends FieldProps {
  /**
   * Taken apart as `date`, which leaves the global Date usable inside the component.
   */
  Date?: string | Date | null
  /** No calendar opens: the date stays as it is. */
  fixed?: boolean
}

/** Shows a date that a calendar chooses; the form puts it into whatever opens that calendar. */
export function DateInput({
  label,
  Date: date,
  valid = true,
  errorText,
  asterisk,
  fixed,
  testID,
  style,
}: DateInputProps) {
  // Undefined, null and "" skip the formatter and give "", so the label rests on the line like a
  // placeholder.
  const shown = date ? mmmmDateYear(date) : ''
  return (
    <FieldFrame
      label={label}
      asterisk={asterisk}
      raised={Boolean(shown)}
      wrong={!valid}
      fixed={fixed}
      message={!valid && errorText}
      testID={testID}
      style={style}
    >
      <View style={styles.row}>
        <CustomText
          look="headH6"
          testID={testID && `${testID} ${shown}`}
          style={[styles.date, fixed && styles.grey]}
        >
          {shown}
        </CustomText>
        <CalendarDays size={18} color={theme.colors.lightGray2} />
      </View>
    </FieldFrame>
  )
}

const styles = StyleSheet.create({
  row: { ...valueArea, flexDirection: 'row', alignItems: 'center' },
  date: { flex: 1 },
  grey: { color: theme.colors.lightGray2 },
})
