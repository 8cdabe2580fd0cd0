import { ChoiceFilter } from '@/ui/filter/ChoiceFilter'

interface TypeFilterProps<Type> {
  types: readonly Type[]
  /** What the list shows now. */
  value: Type | undefined
  onSelectType: (type: Type) => void
  onClose: () => void
}

/** Narrows a list to one type of row. It is shown for as long as it is there. */
export function TypeFilter<Type extends string>({ types, onSelectType, ...filter }: TypeFilterProps<Type>) {
  const options = types.map((type) => ({ value: type, title: type }))
  return <ChoiceFilter {...filter} title="Type" options={options} onChoose={onSelectType} />
}
