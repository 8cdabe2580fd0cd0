import { useState } from 'react'
import { sameId, type Selection } from '@/core/records'
import { useAppState } from '@/core/store'

function inFirstCommunity({ communities = [], precincts = [], units = [] }: Partial<Selection>): Selection {
  const isThere = (row: { id_community: unknown }) => sameId(row.id_community, communities[0]?.id_community)
  return {
    communities: communities.slice(0, 1),
    precincts: precincts.filter(isThere),
    units: units.filter(isThere),
  }
}

export interface Scope {
  /** For a screen that shows the current community alone, however many are chosen. */
  oneCommunity?: boolean
}

/** The communities, precincts and units chosen now. The first of each is the current one, which requests name. */
export function useSelection({ oneCommunity }: Scope = {}) {
  const filteredData = useAppState(({ sessions }) => sessions.filteredData)
  const masterData = useAppState(({ sessions }) => sessions.masterData)
  const comUnits = useAppState(({ sessions }) => sessions.comUnits)
  const {
    communities = [],
    precincts = [],
    units = [],
  }: Partial<Selection> = oneCommunity ? inFirstCommunity(filteredData) : filteredData
  const [community, unit] = [communities[0], units[0]]
  return {
    communities,
    precincts,
    units,
    community,
    unit,
    ids: {
      id_community: community?.id_community,
      id_precinct: unit?.id_precinct,
      id_unit: unit?.id_property,
    },
    communityTitle: communities.length === 1 ? community!.reference_number : 'All Community',
    unitTitle: units.length === 1 ? unit!.unit_name : 'All Units',
    /** With one unit there is nothing to choose. */
    hasChoice: (masterData.units?.length ?? 0) > 1,
    homeCommunity: Object.values(comUnits)[0],
  }
}

/**
 * The selection as it was when the screen or sheet opened, for whatever sends for a unit: a notification may move
 * the app elsewhere meanwhile. Opened before any unit was known, it takes the first that come.
 */
export function useKeptSelection() {
  const now = useSelection()
  const [kept, keep] = useState(now)
  if (!kept.unit && now.unit) keep(now)
  return kept
}
