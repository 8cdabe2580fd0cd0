import {
  rowsOf,
  sameId,
  type CommunityRecord,
  type Selection,
  type UnitRecord,
  type Value,
} from '@/core/records'
import type { AppState } from '@/core/store'

/** The user-units answer, each part a list or a record by position. Some communities hold no unit of the user. */
export interface UserUnits {
  community?: Value
  precinct?: Value
  units?: Value
}

/** All of the user's units, the communities that hold them, and the precincts. */
export function masterOf({ community, precinct, units: homes }: UserUnits): Selection {
  const units = rowsOf<UnitRecord>(homes)
  return {
    communities: rowsOf<CommunityRecord>(community).filter(({ id_community }) =>
      units.some((unit) => sameId(unit.id_community, id_community)),
    ),
    units,
    precincts: rowsOf(precinct),
  }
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
