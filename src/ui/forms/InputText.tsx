/*
 * Puts a TextInput into the shared FieldFrame and works out how the label, line and message look.
 * Focus is the only state kept here; the text and its validity come from the parent, and changes
 * reach it through the handlers passed on to the TextInput. Those props are spread after the
 * defaults, so a screen can replace the accessibility label, while its focus and blur handlers are
 * called from the field's own.
 */
import { useState, type ComponentRef, type Ref } from 'react'
import {
  Platform,
  StyleSheet,
  TextInput,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
} from 'react-native'
import { theme } from '@/core/theme'
import { textLook } from '../CustomText'
import { eventCategories, textInputField, trackEvent } from '../trackEvent'
import { FieldFrame, fieldState, noOutline, valueArea, type FieldProps } from './FieldFrame'

/**
 * `testID` is not taken out with the frame's props, so it lands on the TextInput itself.
 */
interface InputTextProps extends Omit<TextInputProps, keyof FieldProps>, FieldProps {
  ref?: Ref<ComponentRef<typeof TextInput>>
  /** Of what is typed; `style` is the whole field's. */
  inputStyle?: StyleProp<TextStyle>
  /**
   * Giving it also removes the frame's line, and being last in the list it overrides `inputStyle`.
   */
  multilineStyle?: StyleProp<TextStyle>
  touched?: boolean
}

/** The form's text field. A screen's own focus and blur handlers run beside the field's. */
export function InputText({
  label = '',
  asterisk,
  inputStyle,
  multilineStyle,
  valid,
  touched,
  errorText,
  style,
  onFocus,
  onBlur,
  ...input
}: InputTextProps) {
  const [focused, setFocused] = useState(false)
  // Only an explicit false fixes the field. Its line then never turns red, though a message can
  // still show.
  const fixed = input.editable === false
  // `valid` has no default: once touched, a field that is not told it is valid counts as wrong.
  const wrong = touched && !valid
  return (
    <FieldFrame
      label={label}
      asterisk={asterisk}
      raised={focused || Boolean(input.value || input.placeholder)}
      wrong={wrong && !fixed}
      fixed={fixed}
      bare={Boolean(multilineStyle)}
      message={wrong && errorText}
      style={style}
    >
      <TextInput
        accessibilityLabel={label}
        placeholderTextColor={theme.colors.lightGray2}
        {...fieldState(asterisk, wrong)}
        {...input}
        {...(input.autoFocus && { dataSet: { autofocus: true } })}
        onFocus={(event) => {
          // Lifts the label off an empty field before anything is typed, so the two do not
          // overlap.
          setFocused(true)
          // Sends the label, not the typed text, and does so on every focus.
          trackEvent(eventCategories.textInputFocus, label, textInputField.d)
          onFocus?.(event)
        }}
        onBlur={(event) => {
          setFocused(false)
          onBlur?.(event)
        }}
        style={[
          styles.input,
          textLook('headH6'),
          fixed && styles.fixed,
          input.multiline && styles.tall,
          inputStyle,
          multilineStyle,
        ]}
      />
    </FieldFrame>
  )
}

/**
 * A multiline field turns the value area's paddings into margins: 50 - 18 - 6 leaves a minHeight
 * of 26, and with both margins it again starts at 50.
 */
const styles = StyleSheet.create({
  input: {
    ...valueArea,
    maxHeight: 150,
    paddingHorizontal: 0,
    ...noOutline,
  },
  // A long text scrolls between the label and the line, not through them.
  tall: {
    marginTop: valueArea.paddingTop,
    marginBottom: valueArea.paddingBottom,
    paddingTop: 0,
    paddingBottom: 0,
    verticalAlign: 'top',
    minHeight: valueArea.minHeight - valueArea.paddingTop - valueArea.paddingBottom,
    ...(Platform.OS === 'web' && { fieldSizing: 'content' }),
  },
  fixed: { color: theme.colors.lightGray2 },
})
