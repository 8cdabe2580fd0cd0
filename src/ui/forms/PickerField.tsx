import type { Value } from '@/core/records'
import { OptionPicker, type OptionPickerProps } from './OptionPicker'

interface PickerFieldProps extends OptionPickerProps {
  touched?: boolean
  /** The options are on their way. */
  loading?: boolean
  /** The form's own handler: gets the value of the option. */
  onChangeText?: (value: Value) => void
}

/** A drop-down that belongs to a form, and says so when there is nothing to choose from. */
export function PickerField({
  options = [],
  valid,
  touched,
  loading,
  onChangeText,
  onSelect,
  ...picker
}: PickerFieldProps) {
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
