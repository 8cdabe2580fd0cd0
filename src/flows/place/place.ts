import {
  sameId,
  type CommunityRecord,
  type PrecinctRecord,
  type Selection,
  type UnitRecord,
} from '@/core/records'
import { useAppState } from '@/core/store'

/** How far somebody has come in choosing one of their own units. Each part lies within the one before. */
export interface Place {
  community?: CommunityRecord
  precinct?: PrecinctRecord
  unit?: UnitRecord
}

/** All of the user's communities, precincts and units, whichever of them are chosen. */
export function useHomes(): Selection {
  const { communities = [], precincts = [], units = [] } = useAppState(({ sessions }) => sessions.masterData)
  return { communities, precincts, units }
}

/** Whether the server has told the user's homes. A figure for those that nobody knows would be made up. */
export const useAreHomesKnown = () => useAppState(({ sessions }) => sessions.masterData.units !== undefined)

/** A unit with the community and precinct that its own record names. */
export const placeOf = (homes: Selection, unit?: UnitRecord): Place => ({
  community: homes.communities.find(({ id_community }) => sameId(id_community, unit?.id_community)),
  precinct: homes.precincts.find(({ id_precinct }) => sameId(id_precinct, unit?.id_precinct)),
  unit,
})

/** The precinct of a newly picked community is known where just one unit there is chosen in the app. */
export function withKnownPrecinct(
  picked: Place,
  before: Place,
  homes: Selection,
  chosen: readonly UnitRecord[],
): Place {
  const { community } = picked
  const [only, second] = chosen.filter((unit) => sameId(unit.id_community, community?.id_community))
  return !sameId(community?.id_community, before.community?.id_community) && only && !second
    ? { ...placeOf(homes, only), unit: undefined }
    : picked
}

/** What requests call a unit and where it lies. */
export const idsOf = (unit?: UnitRecord) => ({
  id_community: unit?.id_community,
  id_precinct: unit?.id_precinct,
  id_unit: unit?.id_property,
})
