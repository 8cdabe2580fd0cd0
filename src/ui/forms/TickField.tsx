/*
 * Shows a tick box with words beside it and an error text below. Box and words share one `toggle`,
 * which asks the caller for the opposite of `value`; nothing is stored here, so the tick changes
 * only when the caller passes the new value.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'
import { CheckBox } from './CheckBox'
import { ErrorText } from './ErrorText'
import type { FieldProps } from './FieldFrame'

interface TickFieldProps extends FieldProps {
  /**
   * Still needed when `words` is given, as it is the plain text that the box gets for its label.
   */
  label: string
  /** Stands in the place of the label, where that holds a link. */
  words?: ReactNode
  value?: boolean
  onChangeText: (isTicked: boolean) => void
  touched?: boolean
  disabled?: boolean
}

/** A box with its words, which take the press too. */
export function TickField({
  label,
  words = label,
  value,
  onChangeText,
  valid = true,
  touched,
  errorText,
  disabled,
  testID,
  style,
}: TickFieldProps) {
  // An undefined `value` counts as not ticked, so the first press gives true.
  const toggle = () => onChangeText(!value)
  // The words take a press but are kept out of the tab order and are no control of their own to a
  // screen reader; otherwise the same choice would be met twice.
  return (
    <View style={[styles.field, style]}>
      <View style={styles.row}>
        <CheckBox active={value} onChange={toggle} size={24} {...{ label, disabled, testID }} />
        <Touch
          onPress={toggle}
          disabled={disabled}
          dim={1}
          accessible={false}
          accessibilityRole="none"
          focusable={false}
          tabIndex={-1}
          style={styles.words}
        >
          <CustomText look="body" style={styles.text}>
            {words}
          </CustomText>
        </Touch>
      </View>
      {touched && !valid && <ErrorText>{errorText}</ErrorText>}
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: 6, marginTop: 8, marginBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  words: { flex: 1, paddingTop: 2 },
  text: { lineHeight: 20 },
})
