import type { Id } from '@/core/shapes'
import { OptionPicker, type OptionPickerProps } from './OptionPicker'

interface PickerFieldProps<Choice extends Id> extends OptionPickerProps<Choice> {
  touched?: boolean
  /** The options are on their way. */
  loading?: boolean
  /** The form's own handler: gets the value of the option. */
  onChangeText?: (value: Choice) => void
}

/** A drop-down that belongs to a form, and says so when there is nothing to choose from. */
export function PickerField<Choice extends Id>({
  options = [],
  valid,
  touched,
  loading,
  onChangeText,
  onSelect,
  ...picker
}: PickerFieldProps<Choice>) {
  const emptyText = loading ? 'Loading...' : 'Nothing to choose from at the moment.'
  return (
    <OptionPicker
      startText={options.length ? undefined : emptyText}
      {...picker}
      options={options}
      valid={!touched || valid}
      onSelect={(option) => {
        onChangeText?.(option.value)
        onSelect?.(option)
      }}
    />
  )
}
