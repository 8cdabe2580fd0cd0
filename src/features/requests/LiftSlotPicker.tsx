/*
 * Shows the chosen lift slots in a field that looks like a drop-down and changes them in a sheet.
 * Pressing the field and calling `focus()` do the same thing: they open the sheet. Ticks go to the
 * form through `onChangeText` as they are made, so closing the sheet neither confirms nor undoes
 * them.
 */
import { useImperativeHandle, useState, type Ref } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import type { Id } from '@/core/shapes'
import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { FieldFrame, fieldState, valueArea } from '@/ui/forms/FieldFrame'
import type { Given } from '@/ui/forms/FormFields'
import { Sheet } from '@/ui/sheets/Sheet'
import { Touch } from '@/ui/Touch'
import { ticked, TickList, type Tickable } from './TickList'

/**
 * `value` holds the ids of the ticked options, while the titles are looked up in `options`
 * whenever the field is drawn.
 */
interface LiftSlotPickerProps extends Given<Id[]> {
  /** `focus()` opens the list. */
  ref?: Ref<{ focus(): void }>
  label: string
  asterisk?: boolean
  options: readonly Tickable[]
}

/** A drop-down for one or two turns in the lift. They go by their ids: two lifts may run at the same time. */
export function LiftSlotPicker({
  ref,
  label,
  asterisk,
  options,
  value,
  onChangeText,
  valid,
  touched,
  errorText,
}: LiftSlotPickerProps) {
  const [open, setOpen] = useState(false)
  // There is no text input here to receive the focus, so a form that moves on to this field opens
  // the list instead.
  useImperativeHandle(ref, () => ({ focus: () => setOpen(true) }))
  const close = () => setOpen(false)
  // Two ticked slots read "09:00 - 10:00,10:00 - 11:00". With none the text is empty, and the
  // label is not raised.
  const shown = ticked(options, value)
    .map(({ title }) => title)
    .join(',')
  // An untouched field shows no error, even while its value is not yet valid.
  const wrong = touched && !valid
  return (
    <>
      <FieldFrame {...{ label, asterisk, wrong }} raised={Boolean(shown)} message={wrong && errorText}>
        <Touch
          onPress={() => setOpen(true)}
          accessibilityRole="combobox"
          accessibilityLabel={label}
          aria-valuetext={shown}
          aria-expanded={open}
          {...fieldState(asterisk, wrong)}
          style={styles.field}
        >
          <CustomText look="headH6" numberOfLines={1} style={styles.slots}>
            {shown}
          </CustomText>
          <ChevronDown size={20} color={theme.colors.lightGray2} />
        </Touch>
      </FieldFrame>
      <Sheet
        open={open}
        onClose={close}
        title={`Select ${label} `}
        action={{ title: 'Done', onPress: close }}
      >
        <ScrollView contentContainerStyle={styles.list}>
          <TickList {...{ options, value, onChangeText }} most={2} />
        </ScrollView>
      </Sheet>
    </>
  )
}

const styles = StyleSheet.create({
  field: { ...valueArea, flexDirection: 'row', alignItems: 'center' },
  slots: { flex: 1 },
  list: { paddingHorizontal: 20, paddingVertical: 8 },
})
