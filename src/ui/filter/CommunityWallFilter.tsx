import type { Id } from '@/core/shapes'
import { ChoiceFilter } from './ChoiceFilter'

/** What the first row stands for. */
export const everything = '0000'

interface FilterProps {
  isVisible: boolean
  /** The rows after "All". */
  data: readonly { id: Id; title: string }[]
  /** The choice that holds now. */
  value?: Id
  /** Told the choice by "Done", which also closes the sheet. */
  sendData: (id: Id) => void
  onClose: () => void
}

/** Narrows a list to one kind of row, or to none. It opens with the choice that the list shows. */
export function CommunityWallFilter({ isVisible, data, value = everything, sendData, onClose }: FilterProps) {
  if (!isVisible) return null
  const options = [{ id: everything, title: 'All' }, ...data].map(({ id, title }) => ({ value: id, title }))
  return <ChoiceFilter silent title="Filter" onChoose={sendData} {...{ options, value, onClose }} />
}
