/*
 * Gathers the field components under short names, so that a form can be described as data and
 * drawn by looking up each `kind`. Components whose props do not fit the shared pattern of
 * `value`, `onChangeText` and `touched` get a small adapter here first.
 */
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { DateField } from './DateField'
import { Documents, type DocumentFiles, type DocumentRow } from './Documents'
import { ErrorText } from './ErrorText'
import type { FieldProps } from './FieldFrame'
import { FileField } from './FileField'
import { InputText } from './InputText'
import { Numaric } from './Numaric'
import { PhoneNumberInput } from './PhoneNumberInput'
import { PickerField } from './PickerField'
import { RadioGroup } from './RadioGroup'
import { TickField } from './TickField'

interface Changing<Value> extends FieldProps {
  value: Value
  onChangeText: (value: Value) => void
  touched?: boolean
}

/** Like every other field of a form, it finds fault only once it was touched. */
const PhoneField = ({ valid, ...field }: ComponentProps<typeof PhoneNumberInput>) => (
  <PhoneNumberInput {...field} valid={!field.touched || valid} />
)

/**
 * Keeps the count within its bounds, which `Numaric` leaves to its caller. With `max` 5, a press
 * on plus at 5 gives min(6, 5) = 5; minus at `min` 0 gives max(-1, 0) = 0. Without `max` there is
 * no upper limit.
 */
const CounterField = ({
  label = '',
  min = 0,
  max,
  value,
  onChangeText,
  valid,
  touched,
  errorText,
  asterisk,
  testID,
}: Changing<number> & { min?: number; max?: number }) => (
  <View style={{ marginBottom: 12 }}>
    <Numaric
      {...{ min, max, asterisk, testID }}
      people={label}
      number={value}
      onIncrement={() => onChangeText(Math.min(value + 1, max ?? Infinity))}
      onDecrement={() => onChangeText(Math.max(value - 1, min))}
    />
    {touched && !valid && <ErrorText>{errorText}</ErrorText>}
  </View>
)

/**
 * Passes on neither `valid` nor `errorText`, so `Documents` has only the rows, the files and
 * `touched` to go by.
 */
const DocumentsField = ({
  rows,
  value,
  onChangeText,
  touched,
}: Changing<DocumentFiles> & { rows: readonly DocumentRow[] }) => (
  <Documents rows={rows} value={value} onChange={onChangeText} touched={touched} />
)

/** The kinds of field that a table can name. */
export const inputs = {
  text: InputText,
  phone: PhoneField,
  choice: PickerField,
  radio: RadioGroup,
  tick: TickField,
  counter: CounterField,
  date: DateField,
  file: FileField,
  documents: DocumentsField,
}
