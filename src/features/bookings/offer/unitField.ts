import { sameId, type UnitRecord } from '@/core/records'

/** Those of a community; all of them when none is named. */
export const unitsIn = (units: readonly UnitRecord[], community: unknown) =>
  units.filter(({ id_community }) => !community || sameId(id_community, community))

/** The row of a form in which one of these units is chosen, by its id. */
export const unitField = (label: string, units: readonly UnitRecord[]) => ({
  kind: 'choice' as const,
  label,
  rules: { isRequired: true },
  errorText: 'Please Select Unit',
  options: units.map(({ id_property, unit_name }) => ({ value: String(id_property), title: unit_name })),
})

export const unitOf = (units: readonly UnitRecord[], id: unknown) =>
  units.find(({ id_property }) => sameId(id_property, id))
