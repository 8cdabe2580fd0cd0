import { sameId } from '@/core/records'
import { mapped, record, requiredId, rows, text, type Id } from '@/core/shapes'
import { mustGive } from '@/ui/forms/commonRows'
import type { Load } from '@/ui/hooks/useLoad'
import { TryAgain } from '@/ui/TryAgain'

interface Option {
  value: Id
  title: string
}

/** A list of the server's as the options of a picker. */
export const optionsOf = (idField: string, nameField: string) =>
  rows(
    mapped(record({ [idField]: requiredId, [nameField]: text }), (row): Option => ({
      value: row[idField]!,
      title: String(row[nameField]),
    })),
  )

/** How a form begins without a choice. */
export const noChoice = { value: '' as Id }

/** A choice that has to be made. */
export const choice = (label: string, options: readonly Option[]) =>
  ({
    kind: 'choice',
    label,
    options,
    ...mustGive,
  }) as const

/** The same of options that are asked for. What is `chosen` may have come as a number where they have a text. */
export function loadedChoice(
  label: string,
  { data = [], loading, failed, reload }: Load<Option[]>,
  chosen?: Id,
) {
  const options = data.map((one) => (chosen && sameId(one.value, chosen) ? { ...one, value: chosen } : one))
  return { ...choice(label, options), loading, below: failed && !loading && <TryAgain onPress={reload} /> }
}
