import type { UnitRecord, UserRecord } from '@/core/records'
import type { Rules } from '@/core/validation'

export const isRequired: Rules = { isRequired: true }
export const someWords: Rules = { isRequired: true, minLengthLetter: 3 }
export const aName: Rules = { ...someWords, isName: true }

export const emailKeys = { keyboardType: 'email-address', autoCapitalize: 'none' } as const

/** So many minutes after midnight, as on a clock. The day ends at "24:00". */
export const clock = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map((figure) => String(figure).padStart(2, '0')).join(':')

/** A unit and where it lies, for the requests that name them by numbers. */
export const numbersOf = (unit: UnitRecord) => ({
  id_community: Number(unit.id_community),
  id_precinct: Number(unit.id_precinct),
  id_unit: Number(unit.id_property),
})

/** Who asks and for which unit, in the requests that name no community. */
export function askerOf(unit: UnitRecord, user: UserRecord) {
  const { id_precinct, id_unit } = numbersOf(unit)
  return { id_user: Number(user.id_user), id_precinct, id_unit }
}
