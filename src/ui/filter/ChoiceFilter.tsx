import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { Id } from '@/core/shapes'
import { RadioGroup } from '../forms/RadioGroup'
import { Sheet } from '../sheets/Sheet'

interface ChoiceFilterProps<Choice> {
  title: string
  options: readonly { value: Choice; title: string }[]
  /** The choice that holds now. */
  value: Choice | undefined
  /** Told the choice by "Done", which also closes the sheet. */
  onChoose: (choice: Choice) => void
  onClose: () => void
  /** Marking a row is not tracked. */
  silent?: boolean
}

/** Narrows a list to one kind of row. It is shown for as long as it is there. */
export function ChoiceFilter<Choice extends Id>({
  title,
  options,
  value,
  onChoose,
  onClose,
  silent,
}: ChoiceFilterProps<Choice>) {
  const [marked, setMarked] = useState(value)
  const done = () => {
    onClose()
    if (marked) onChoose(marked)
  }
  return (
    <Sheet
      open
      firm
      title={title}
      onClose={onClose}
      action={{ title: 'Done', onPress: done, disabled: !marked }}
    >
      <ScrollView contentContainerStyle={styles.body}>
        <RadioGroup silent={silent} options={options} value={marked} onChangeText={setMarked} />
      </ScrollView>
    </Sheet>
  )
}

const styles = StyleSheet.create({ body: { minHeight: 240, paddingHorizontal: 20, paddingVertical: 8 } })
