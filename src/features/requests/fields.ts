import type { UnitRecord } from '@/core/records'
import type { Rules } from '@/core/validation'

export const isRequired: Rules = { isRequired: true }
export const someWords: Rules = { isRequired: true, minLengthLetter: 3 }
export const aName: Rules = { ...someWords, isName: true }

/** For the row of something that has to be chosen rather than typed. */
export const mustChoose = { rules: isRequired, errorText: 'This field is required.' }

export const emailKeys = { keyboardType: 'email-address', autoCapitalize: 'none' } as const

/** The row of a mobile number that has to be given. */
export const mobileRow = (label: string) =>
  ({ kind: 'phone', label, rules: isRequired, errorText: 'Please enter valid phone number' }) as const

/** Options that are sent as they read. */
export const optionsOf = (titles: readonly string[]) => titles.map((title) => ({ title, value: title }))

/** So many minutes after midnight, as on a clock. The day ends at "24:00". */
export const clock = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map((figure) => String(figure).padStart(2, '0')).join(':')

/** A unit and where it lies, for the requests that name them by numbers. */
export const numbersOf = (unit: UnitRecord) => ({
  id_community: Number(unit.id_community),
  id_precinct: Number(unit.id_precinct),
  id_unit: Number(unit.id_property),
})
