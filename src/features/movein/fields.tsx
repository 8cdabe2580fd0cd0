import { record, rows, text } from '@/core/shapes'
import { nationalityAction } from '@/server/actions/profile'
import { useLoad } from '@/ui/hooks/useLoad'
import { TryAgain } from '@/ui/TryAgain'

export const required = { rules: { isRequired: true }, errorText: 'This field is required.' }
export const fileHint = 'Only PDF, JPG, and PNG files are allowed'

export const threeLetters = { isRequired: true, minLengthLetter: 3 }
export const nameRules = { ...threeLetters, isName: true }
/** Complains of a digit before it counts the letters. */
export const plainNameRules = { isRequired: true, onlyAlpha: true, minLengthLetter: 3, isName: true }

export const emailRow = {
  kind: 'text',
  label: 'Email',
  asterisk: true,
  rules: { isEmail: true },
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
} as const

export const phoneRow = {
  kind: 'phone',
  label: 'Contact Number',
  rules: { isRequired: true },
  errorText: 'Please enter valid phone number',
} as const

export const poBoxRow = {
  kind: 'text',
  label: 'PO Box',
  rules: threeLetters,
  keyboardType: 'numeric',
} as const

export const optionsOf = (titles: readonly string[]) => titles.map((title) => ({ title, value: title }))

const Nationalities = rows(record({ id_nationality: text, country: text }))

/** Loads the nationalities and gives the row that asks for one. */
export function useNationalityRow() {
  const { data = [], loading, failed, reload } = useLoad(nationalityAction, undefined, Nationalities)
  return {
    kind: 'choice' as const,
    label: 'Nationality',
    ...required,
    liveSearch: true,
    startText: loading ? 'Loading...' : 'Search Nationality',
    options: data.map(({ id_nationality, country }) => ({ value: id_nationality, title: country })),
    below: failed && !loading && <TryAgain onPress={reload} />,
  }
}

export type NationalityRow = ReturnType<typeof useNationalityRow>
