import { sameId, type CommunityRecord, type Selection, type UnitRecord, type Value } from '@/core/records'
import type { AppState } from '@/core/store'

/** The user-units answer: communities with and without units of the user, precincts, units as a list or by position. */
export interface UserUnits {
  community?: CommunityRecord[]
  precinct?: Value
  units?: Value
}

export const communitiesWithUnits = ({ community = [], units }: UserUnits) => {
  const homes = Object.values<UnitRecord>(units ?? {})
  return community.filter(({ id_community }) => homes.some((unit) => sameId(unit.id_community, id_community)))
}

export const allOf = ({ comUnits, unitPrecinct, communityPrecinct }: AppState['sessions']): Selection => ({
  communities: Object.values(comUnits),
  units: Object.values(unitPrecinct),
  precincts: Object.values(communityPrecinct),
})

/** The units named, with their communities and precincts, or nothing when none of them is the user's. */
export function selectionOf(master: Selection, ids: readonly Value[]): Selection | undefined {
  const units = master.units.filter((unit) => ids.some((id) => sameId(unit.id_property, id)))
  if (!units.length) return undefined
  return {
    communities: master.communities.filter((c) =>
      units.some((unit) => sameId(unit.id_community, c.id_community)),
    ),
    units,
    precincts: master.precincts.filter((p) => units.some((unit) => sameId(unit.id_precinct, p.id_precinct))),
  }
}
