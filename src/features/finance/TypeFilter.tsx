import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { RadioGroup } from '@/ui/forms/RadioGroup'
import { Sheet } from '@/ui/sheets/Sheet'

interface TypeFilterProps<Type> {
  types: readonly Type[]
  /** What the list shows now. */
  value: Type | undefined
  onSelectType: (type: Type) => void
  onClose: () => void
}

/** Narrows a list to one type of row. It is shown for as long as it is there. */
export function TypeFilter<Type extends string>({
  types,
  value,
  onSelectType,
  onClose,
}: TypeFilterProps<Type>) {
  const [marked, setMarked] = useState(value)
  const done = () => {
    if (marked) onSelectType(marked)
    onClose()
  }
  return (
    <Sheet
      open
      firm
      title="Type"
      onClose={onClose}
      action={{ title: 'Done', onPress: done, disabled: !marked }}
    >
      <RadioGroup
        options={types.map((type) => ({ value: type, title: type }))}
        value={marked}
        onChangeText={setMarked}
        style={styles.types}
      />
    </Sheet>
  )
}

const styles = StyleSheet.create({ types: { minHeight: 200, paddingHorizontal: 20 } })
