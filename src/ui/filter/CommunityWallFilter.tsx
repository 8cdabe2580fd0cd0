import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { Id } from '@/core/shapes'
import { RadioGroup } from '../forms/RadioGroup'
import { Sheet } from '../sheets/Sheet'

/** What the first row stands for. */
export const everything = '0000'

interface FilterProps {
  /** The rows after "All". */
  data: readonly { id: Id; title: string }[]
  /** The choice that holds now. */
  value?: Id
  /** Told the choice by "Done", which also closes the sheet. */
  sendData: (id: Id) => void
  onClose: () => void
}

function Filter({ data, value = everything, sendData, onClose }: FilterProps) {
  const [chosen, setChosen] = useState(value)
  const done = () => {
    onClose()
    sendData(chosen)
  }
  const options = [{ id: everything, title: 'All' }, ...data].map(({ id, title }) => ({ value: id, title }))
  return (
    <Sheet
      open
      firm
      onClose={onClose}
      title="Filter"
      action={{ title: 'Done', onPress: done, disabled: !chosen }}
    >
      <ScrollView contentContainerStyle={styles.body}>
        <RadioGroup silent options={options} value={chosen} onChangeText={setChosen} />
      </ScrollView>
    </Sheet>
  )
}

/** Narrows a list to one kind of row, or to none. It opens with the choice that the list shows. */
export const CommunityWallFilter = ({ isVisible, ...filter }: FilterProps & { isVisible: boolean }) =>
  isVisible ? <Filter {...filter} /> : null

const styles = StyleSheet.create({ body: { minHeight: 240, paddingHorizontal: 20, paddingVertical: 8 } })
