/*
 * Draws one radio row for each option under an optional label, with the error text below. The
 * chosen value is held by the caller: a press sends the value of its option to `onChangeText`, and
 * the ring fills when that value comes back. Which kind of row is drawn decides whether a press is
 * also sent as an event.
 */
import { StyleSheet, View } from 'react-native'
import { getAppFont } from '@/core/theme'
import { CustomText } from '../CustomText'
import { ErrorText } from './ErrorText'
import type { FieldProps } from './FieldFrame'
import { FieldLabel } from './FieldLabel'
import { RentalRadio, ServiceRadio } from './RadioRow'

export interface RadioOption<Choice> {
  value: Choice
  title: string
  /** Stands under the title: what the answer costs, for one. */
  note?: string
  disabled?: boolean
}

interface RadioGroupProps<Choice> extends FieldProps {
  options: readonly RadioOption<Choice>[]
  /**
   * Null or undefined leaves every ring empty, unless an option has that very value.
   */
  value?: Choice | null
  onChangeText: (value: Choice) => void
  touched?: boolean
  /** Names a group without a label to a screen reader. */
  name?: string
  /** Short answers, side by side. */
  inRow?: boolean
  /** Sends no event. */
  silent?: boolean
}

/** One answer out of a few. */
export const RadioGroup = <Choice,>({
  label,
  name = label,
  asterisk,
  options,
  value,
  onChangeText,
  valid = true,
  touched,
  errorText,
  inRow,
  silent,
  testID,
  style,
}: RadioGroupProps<Choice>) => (
  <View role="radiogroup" aria-label={name} testID={testID} style={[styles.group, style]}>
    {label && <FieldLabel asterisk={asterisk}>{label}</FieldLabel>}
    <View style={inRow && styles.row}>
      {options.map(({ value: own, title, note, disabled }, i) => {
        // Matched by `===`, so options that are objects must be the same objects, not equal
        // copies.
        const radio = { value: own === value, testID: testID && `${testID} ${title}` }
        // Pressing the chosen answer sends it once more; an answer cannot be taken back here.
        const choose = () => onChangeText(own)
        // A locked option gets the row without events even in a group that sends them, because
        // `ServiceRadio` has no `disabled`. Keys are positions, since a value can be of any type.
        return (
          <View key={i} style={disabled && styles.faded}>
            {silent || disabled ? (
              <RentalRadio {...radio} name={title} onPress={choose} disabled={disabled} />
            ) : (
              <ServiceRadio {...radio} title={title} change={choose} />
            )}
            {note ? (
              <CustomText look="headH6" style={styles.note}>
                {note}
              </CustomText>
            ) : null}
          </View>
        )
      })}
    </View>
    {touched && !valid && <ErrorText>{errorText}</ErrorText>}
  </View>
)

/**
 * The note lines up with the words of its option: 22 for the ring plus the gap of 12 in the row
 * makes 34.
 */
const styles = StyleSheet.create({
  group: { gap: 4, marginTop: 8, marginBottom: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 28 },
  faded: { opacity: 0.5 },
  note: { marginLeft: 34, marginBottom: 8, ...getAppFont('SemiBold') },
})
