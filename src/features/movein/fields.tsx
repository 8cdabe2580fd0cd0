/*
 * Supplies the validation rules and ready-made rows that forms put into their field tables, and a
 * hook that builds the nationality row from a loaded list. The constants are plain data and can be
 * spread anywhere, whereas the hook has to run inside a component.
 */
import { record, rows, text } from '@/core/shapes'
import { nationalityAction } from '@/server/actions/profile'
import { mobileRow, mustGive } from '@/ui/forms/commonRows'
import { useLoad } from '@/ui/hooks/useLoad'
import { TryAgain } from '@/ui/TryAgain'

export const fileHint = 'Only PDF, JPG, and PNG files are allowed'

export const threeLetters = { isRequired: true, minLengthLetter: 3 }
export const nameRules = { ...threeLetters, isName: true }
/** Complains of a digit before it counts the letters. */
export const plainNameRules = { isRequired: true, onlyAlpha: true, minLengthLetter: 3, isName: true }

export const phoneRow = mobileRow('Contact Number')

export const poBoxRow = {
  kind: 'text',
  label: 'PO Box',
  rules: threeLetters,
  keyboardType: 'numeric',
} as const

const Nationalities = rows(record({ id_nationality: text, country: text }))

/** Loads the nationalities and gives the row that asks for one. */
export function useNationalityRow() {
  // The empty default lets the row exist from the first render, with no options until the list
  // arrives. The retry button waits for `loading` to end, so it is gone while a second attempt
  // runs.
  const { data = [], loading, failed, reload } = useLoad(nationalityAction, undefined, Nationalities)
  return {
    kind: 'choice' as const,
    label: 'Nationality',
    ...mustGive,
    liveSearch: true,
    startText: loading ? 'Loading...' : 'Search Nationality',
    options: data.map(({ id_nationality, country }) => ({ value: id_nationality, title: country })),
    below: failed && !loading && <TryAgain onPress={reload} />,
  }
}

export type NationalityRow = ReturnType<typeof useNationalityRow>
