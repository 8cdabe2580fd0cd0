import { sameId, type Selection } from '@/core/records'
import { Community, Precinct, Unit } from '@/core/recordShapes'
import { part, read, rows } from '@/core/shapes'
import type { AppState } from '@/core/store'

/** The user-units answer. Some of its communities hold no unit of the user. */
export const UserUnits = part({ community: rows(Community), precinct: rows(Precinct), units: rows(Unit) })

/** All of the user's units, the communities that hold them, and the precincts. */
export function masterOf(answer: unknown): Selection {
  const { community, precinct, units } = read(UserUnits, answer)
  return {
    communities: community.filter(({ id_community }) =>
      units.some((unit) => sameId(unit.id_community, id_community)),
    ),
    units,
    precincts: precinct,
  }
}

export const allOf = ({ comUnits, unitPrecinct, communityPrecinct }: AppState['sessions']): Selection => ({
  communities: Object.values(comUnits),
  units: Object.values(unitPrecinct),
  precincts: Object.values(communityPrecinct),
})

/** The units named, with their communities and precincts, or nothing when none of them is the user's. */
export function selectionOf(master: Selection, ids: readonly unknown[]): Selection | undefined {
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
