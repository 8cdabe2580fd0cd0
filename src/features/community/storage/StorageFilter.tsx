/*
 * Lets the user narrow the storage list by name, place, type, rent and size in a sheet. The form
 * holds the entries, and each edit passes through a check that keeps bounds positive before it
 * reaches the form. Nothing leaves the sheet until Done, which sends all the values and then
 * closes it; closing in another way sends nothing. Choosing a type also moves the cursor on to the
 * lower rent bound.
 */
import { useEffect, useRef, type ComponentRef } from 'react'
import { ScrollView, StyleSheet, type TextInput } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { LinkButton } from '@/ui/buttons/LinkButton'
import { FormFields } from '@/ui/forms/FormFields'
import { useForm } from '@/ui/hooks/useForm'
import { Sheet } from '@/ui/sheets/Sheet'
import type { StorageList } from './storageList'

/** In the order in which the server gets them. */
const criteria = {
  location: {},
  store_type: {},
  rent_from: {},
  rent_to: {},
  size_from: {},
  size_to: {},
  storage_name: {},
}
type StorageFilterCriteria = Record<keyof typeof criteria, string>

interface StorageFilterProps {
  isVisible: boolean
  /**
   * Supplies the options of the three pickers; until it is there they have none.
   */
  data?: StorageList
  sendData: (chosen: StorageFilterCriteria) => void
  closeModal: () => void
}

/** A bound is a number above 0, or not there. */
const isAllowed = ([name, typed]: [string, string | undefined]) =>
  !/_(from|to)$/.test(name) || typed === '' || Number(typed) > 0

/**
 * The const assertion keeps 'text' and the keyboard names as literal types instead of plain
 * strings.
 */
const bound = (label: string) =>
  ({ kind: 'text', label, keyboardType: 'numeric', returnKeyType: 'done' }) as const

/** How long a picker's list takes to leave; until then nothing under it takes the cursor. */
const pickerLeaves = 350

/** What is entered stays while the sheet is closed. */
export function StorageFilter({ isVisible, data, sendData, closeModal }: StorageFilterProps) {
  const form = useForm(criteria)
  // Stands in for the form's own change in what FormFields gets. One bad entry drops the whole
  // change, so the field keeps its former value: '12' goes through for rent_from, '0' and 'abc' do
  // not, and '' does, so that a bound can be cleared.
  const change = (news: Partial<StorageFilterCriteria>) => {
    if (Object.entries(news).every(isAllowed)) form.change(news)
  }
  const done = () => {
    // The values go out as they stand, blank ones included.
    sendData(form.values)
    closeModal()
  }

  const rentFrom = useRef<ComponentRef<typeof TextInput>>(null)
  const { store_type } = form.values
  // Runs when the type changes, so picking the same type again leaves the cursor where it is.
  useEffect(() => {
    if (!store_type) return
    const timer = setTimeout(() => rentFrom.current?.focus(), pickerLeaves)
    // Stops a waiting focus when the type changes again or the component goes away within the 350
    // ms.
    return () => clearTimeout(timer)
  }, [store_type])

  return (
    <Sheet
      open={isVisible}
      firm
      onClose={closeModal}
      title="Filter"
      action={{ title: 'Done', onPress: done }}
      beside={
        <LinkButton onPress={form.reset} style={styles.reset}>
          Reset
        </LinkButton>
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
        <FormFields
          form={{ ...form, change }}
          fields={{
            storage_name: {
              kind: 'choice',
              label: 'Select Storage Name',
              options: data?.storage_name,
              liveSearch: true,
            },
            location: { kind: 'choice', label: 'Select Location', options: data?.location },
            store_type: { kind: 'choice', label: 'Select Type', options: data?.store_type },
            rent_from: { ...bound('Rent Amount Range From (AED)'), ref: rentFrom },
            rent_to: bound('Rent Amount Range To (AED)'),
            size_from: bound('Size Range From (sqm)'),
            size_to: bound('Size Range To (sqm)'),
          }}
        />
      </ScrollView>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  body: { padding: 20 },
  reset: { fontSize: 16, color: theme.colors.red, ...getAppFont('Regular') },
})
