/*
 * Shows the title of the chosen option in a framed field and opens a sheet to choose another. The
 * choice itself belongs to the caller: it comes in as `value` and a pick goes out through
 * `onSelect`, while only the open flag and the search text live here. The sheet is drawn beside
 * the field, not within it, so a picker without a field can still be opened through its ref.
 */
import { useImperativeHandle, useState, type Ref } from 'react'
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import type { Id } from '@/core/shapes'
import { theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'
import { eventCategories, trackEvent } from '../trackEvent'
import { ErrorText } from './ErrorText'
import { FieldFrame, fieldState, roomyOutline, valueArea, type FieldProps } from './FieldFrame'
import { OptionSheet, type PickerOption } from './OptionSheet'

export interface OptionPickerProps<Choice extends Id> extends FieldProps {
  /**
   * A caller that hides the field needs this handle, as there is nothing to press then.
   */
  ref?: Ref<{ focus(): void }>
  options?: readonly PickerOption<Choice>[]
  value?: unknown
  onSelect?: (option: PickerOption<Choice>) => void
  placeHolder?: string
  liveSearch?: boolean
  /** With the search: the list stays empty until something is typed. */
  searchToShow?: boolean
  startText?: string
  /** No field: only `focus()` opens the list. */
  hidden?: boolean
  disabled?: boolean
  numberOfLines?: number
  labelStyle?: StyleProp<ViewStyle & TextStyle>
  dropDownIconColor?: string
}

/** The form's drop-down: the chosen title, and a sheet to choose from. */
export function OptionPicker<Choice extends Id>({
  ref,
  options = [],
  value = null,
  onSelect,
  label = '',
  placeHolder,
  liveSearch,
  searchToShow,
  startText = '...',
  hidden,
  disabled,
  numberOfLines = 1,
  asterisk,
  valid = true,
  errorText,
  labelStyle,
  dropDownIconColor = theme.colors.lightGray2,
  testID,
  style,
}: OptionPickerProps<Choice>) {
  const [open, setOpen] = useState(false)
  const [search, setSearch] = useState('')
  // Clears the last search before opening, so with `searchToShow` the list starts out empty again
  // each time it is opened this way.
  useImperativeHandle(ref, () => ({
    focus() {
      setSearch('')
      setOpen(true)
    },
  }))

  // A falsy `value` is not looked up and counts as nothing chosen. Others are matched by `===`, so
  // the number 1 does not find an option whose value is '1'; without a match the placeholder
  // stands in.
  const chosen = value ? options.find((option) => option.value === value)?.title : undefined
  const shown = chosen ?? placeHolder ?? ''
  // Closes the sheet first, so it goes away even if the caller keeps the old value. The event
  // carries the label of the field, not the option that was picked.
  const pick = (option: PickerOption<Choice>) => {
    setOpen(false)
    trackEvent(eventCategories.selectPicker, label, label)
    onSelect?.(option)
  }

  // A placeholder raises the label just as a chosen title does, but stays grey. `testID` has the
  // shown text added to it, so it changes with the choice. A hidden picker draws no more of the
  // field than its error text.
  return (
    <>
      {hidden ? (
        !valid && errorText && <ErrorText>{errorText}</ErrorText>
      ) : (
        <FieldFrame
          label={label}
          asterisk={asterisk}
          raised={Boolean(shown)}
          wrong={!valid}
          fixed={disabled}
          message={!valid && errorText}
          style={style}
        >
          <Touch
            onPress={() => setOpen(!open)}
            disabled={disabled}
            testID={testID && `${testID}${shown}`}
            accessibilityRole="combobox"
            accessibilityLabel={label}
            aria-valuetext={chosen}
            aria-expanded={open}
            {...fieldState(asterisk, !valid)}
            style={[styles.row, numberOfLines > 1 && styles.high, labelStyle]}
          >
            <CustomText
              look="headH6"
              numberOfLines={numberOfLines}
              style={[styles.shown, (disabled || !chosen) && styles.placeHolder]}
            >
              {shown}
            </CustomText>
            <ChevronDown size={20} color={dropDownIconColor} />
          </Touch>
        </FieldFrame>
      )}
      <OptionSheet
        {...{ open, label, options, value, liveSearch, search, startText }}
        isWaiting={liveSearch && searchToShow && !search}
        onSearch={setSearch}
        onClose={() => setOpen(false)}
        onPick={pick}
      />
    </>
  )
}

const styles = StyleSheet.create({
  row: { ...valueArea, ...roomyOutline, flexDirection: 'row', alignItems: 'center', gap: 8 },
  high: { minHeight: 73, paddingBottom: 8, alignItems: 'flex-end' },
  shown: { flex: 1 },
  placeHolder: { color: theme.colors.lightGray2 },
})
