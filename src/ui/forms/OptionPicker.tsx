import { useImperativeHandle, useState, type Ref } from 'react'
import { FlatList, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import type { Value } from '@/core/records'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Sheet } from '../sheets/Sheet'
import { Touch } from '../Touch'
import { eventCategories, trackEvent } from '../trackEvent'
import { ErrorText } from './ErrorText'
import { FieldFrame, fieldState, valueArea } from './FieldFrame'
import { InputText } from './InputText'

export interface PickerOption {
  title: string
  value: Value
  /** Why this option cannot be picked. */
  disabled?: string
  [field: string]: Value
}

export interface OptionPickerProps {
  ref?: Ref<{ focus(): void }>
  options?: readonly PickerOption[]
  value?: Value
  onSelect?: (option: PickerOption) => void
  label?: string
  placeHolder?: string
  liveSearch?: boolean
  /** With the search: the list stays empty until something is typed. */
  searchToShow?: boolean
  startText?: string
  /** No field: only `focus()` opens the list. */
  hidden?: boolean
  disabled?: boolean
  numberOfLines?: number
  asterisk?: boolean
  valid?: boolean
  errorText?: string
  labelStyle?: StyleProp<ViewStyle & TextStyle>
  dropDownIconColor?: string
  testID?: string
  style?: StyleProp<ViewStyle>
}

const packed = (text: string) => text.replace(/\s/g, '').toLowerCase()

/** The form's drop-down: the chosen title, and a sheet to choose from. */
export function OptionPicker({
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
}: OptionPickerProps) {
  const [open, setOpen] = useState(false)
  const [search, setSearch] = useState('')
  useImperativeHandle(ref, () => ({
    focus() {
      setSearch('')
      setOpen(true)
    },
  }))

  const chosen = value ? options.find((option) => option.value === value)?.title : undefined
  const shown = chosen ?? placeHolder ?? ''
  const rows =
    !search && liveSearch && searchToShow
      ? []
      : options.filter(({ title }) => packed(title).includes(packed(search)))

  const pick = (option: PickerOption) => {
    setOpen(false)
    trackEvent(eventCategories.selectPicker, label, label)
    onSelect?.(option)
  }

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
      <Sheet
        open={open}
        onClose={() => setOpen(false)}
        title={label}
        closeID="Dropdwon-close"
        style={liveSearch && styles.tall}
      >
        {liveSearch && (
          <View style={styles.search}>
            <InputText
              label="Search"
              testID="Dropdwon-Search"
              autoFocus
              value={search}
              onChangeText={setSearch}
            />
          </View>
        )}
        <FlatList
          data={rows}
          keyExtractor={(_, i) => String(i)}
          role="radiogroup"
          aria-label={label}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => <Option item={item} selected={item.value === value} onPress={pick} />}
          ListEmptyComponent={
            <CustomText look="headH6" style={styles.none}>
              {search ? `No ${label}s found` : startText}
            </CustomText>
          }
        />
      </Sheet>
    </>
  )
}

interface OptionProps {
  item: PickerOption
  selected?: boolean
  onPress: (item: PickerOption) => void
}

export const Option = ({ item, selected = false, onPress }: OptionProps) => (
  <Touch
    onPress={() => onPress(item)}
    disabled={Boolean(item.disabled)}
    testID={`Dropdown-${item.title}`}
    accessibilityRole="radio"
    aria-checked={selected}
    style={styles.option}
  >
    <CustomText look="headH6" style={[selected && styles.selected, item.disabled && styles.placeHolder]}>
      {item.title}
    </CustomText>
    {item.disabled && (
      <CustomText look="body2" style={styles.placeHolder}>
        {item.disabled}
      </CustomText>
    )}
  </Touch>
)

const styles = StyleSheet.create({
  row: { ...valueArea, flexDirection: 'row', alignItems: 'center', gap: 8 },
  high: { minHeight: 73, paddingBottom: 8, alignItems: 'flex-end' },
  shown: { flex: 1 },
  placeHolder: { color: theme.colors.lightGray2 },
  tall: { height: '100%' },
  search: { paddingHorizontal: 20, paddingTop: 12 },
  none: { textAlign: 'center', padding: 32, color: theme.colors.lightGray2 },
  option: {
    minHeight: 52,
    paddingVertical: 12,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.borderColor,
  },
  selected: { color: theme.colors.secondary, ...getAppFont('Bold') },
})
