/*
 * Lists options in a sheet, narrowed by the search text, and reports the one that is pressed. It
 * keeps no state: the open flag, the search and the chosen value all come from the caller, and
 * each change goes back through a callback. Picking does not close the sheet by itself; the caller
 * does that in `onPick`.
 */
import { FlatList, StyleSheet, View } from 'react-native'
import type { Id } from '@/core/shapes'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Sheet } from '../sheets/Sheet'
import { Touch } from '../Touch'
import { InputText } from './InputText'

export interface PickerOption<Choice extends Id = Id> {
  title: string
  value: Choice
  /** Why this option cannot be picked. */
  disabled?: string
}

interface OptionSheetProps<Choice extends Id> {
  open: boolean
  label: string
  options: readonly PickerOption<Choice>[]
  /**
   * Compared with the value of each option by `===`, to mark the row that is chosen.
   */
  value: unknown
  /** There is a field to search in. */
  liveSearch?: boolean
  search: string
  onSearch: (text: string) => void
  /** Nothing is listed before something is typed. */
  isWaiting?: boolean
  startText: string
  onClose: () => void
  onPick: (option: PickerOption<Choice>) => void
}

/**
 * Drops spaces and case on both sides of the comparison, so 'UnitedK' finds '(44) United Kingdom',
 * which is packed to '(44)unitedkingdom'.
 */
const packed = (text: string) => text.replace(/\s/g, '').toLowerCase()

/** The list that a drop-down chooses from. */
export function OptionSheet<Choice extends Id>({
  open,
  label,
  options,
  value,
  liveSearch,
  search,
  onSearch,
  isWaiting,
  startText,
  onClose,
  onPick,
}: OptionSheetProps<Choice>) {
  // An empty search is part of every title, so without `isWaiting` the whole list shows. Only
  // titles are searched, which is why anything to be found by, such as a dial code, has to stand
  // in the title.
  const rows = isWaiting ? [] : options.filter(({ title }) => packed(title).includes(packed(search)))
  // Rows are keyed by position, so two options with the same title or value do not clash. An empty
  // list tells of a failed search if there is search text, and shows `startText` otherwise. Taps
  // are marked as handled so that a row can be picked while the keyboard is up, without a first
  // tap to put it away.
  return (
    <Sheet
      open={open}
      onClose={onClose}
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
            onChangeText={onSearch}
          />
        </View>
      )}
      <FlatList
        data={rows}
        keyExtractor={(_, i) => String(i)}
        role="radiogroup"
        aria-label={label}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => <Option item={item} selected={item.value === value} onPress={onPick} />}
        ListEmptyComponent={
          <CustomText look="headH6" style={styles.none}>
            {search ? `No ${label}s found` : startText}
          </CustomText>
        }
      />
    </Sheet>
  )
}

interface OptionProps<Choice extends Id> {
  item: PickerOption<Choice>
  selected?: boolean
  onPress: (item: PickerOption<Choice>) => void
}

/**
 * The text in `disabled` does two jobs: it locks the row and is shown under the title as the
 * reason. An empty text leaves the row open to a press.
 */
export const Option = <Choice extends Id>({ item, selected = false, onPress }: OptionProps<Choice>) => (
  <Touch
    onPress={() => onPress(item)}
    disabled={Boolean(item.disabled)}
    testID={`Dropdown-${item.title}`}
    accessibilityRole="radio"
    aria-checked={selected}
    style={styles.option}
  >
    <CustomText look="headH6" style={[selected && styles.selected, item.disabled && styles.unavailable]}>
      {item.title}
    </CustomText>
    {item.disabled && (
      <CustomText look="body2" style={styles.unavailable}>
        {item.disabled}
      </CustomText>
    )}
  </Touch>
)

const styles = StyleSheet.create({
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
  unavailable: { color: theme.colors.lightGray2 },
})
