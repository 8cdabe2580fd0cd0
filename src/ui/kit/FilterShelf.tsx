/*
 * Shows the community and unit filter, on sample homes if the store has none. One `useUnitFilter`
 * serves both bars and the filter itself: the bars get `openFilter`, the filter gets the remaining
 * props.
 */
import { useEffect } from 'react'
import { View } from 'react-native'
import type { Selection } from '@/core/records'
import { useAppDispatch, useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { setFilterData, setMasterData } from '@/server/actions/unitData'
import { NavFilterButton } from '../filter/NavFilterButton'
import { UnitFilter } from '../filter/UnitFilter'
import { useUnitFilter } from '../filter/useUnitFilter'
import { nothing, Shelf } from './Shelf'

const names = ['Lumira Heights', 'Palm Grove', 'The Residences at the Old Harbour']
/**
 * Ids start at 0 and agree across the three lists. Unit 7 lies in precinct 7 % 4 = 3 and community
 * 3 % 3 = 0, and is named "Lumira Heights 1211".
 */
const homes: Selection = {
  communities: names.map((reference_number, id_community) => ({ id_community, reference_number })),
  precincts: [0, 1, 2, 3].map((id_precinct) => ({
    id_precinct,
    id_community: id_precinct % 3,
    precinct_name: `Precinct ${id_precinct + 1}`,
  })),
  units: Array.from({ length: 12 }, (_, i) => ({
    id_property: i,
    id_precinct: i % 4,
    id_community: (i % 4) % 3,
    unit_name: `${names[(i % 4) % 3]} ${1204 + i}`,
  })),
}

export function FilterShelf() {
  const dispatch = useAppDispatch()
  const hasHomes = useAppState(({ sessions }) => Boolean(sessions.masterData.units))
  useEffect(() => {
    // Homes already in the store are kept. An empty list of units counts as present too, as
    // Boolean([]) is true.
    if (hasHomes) return
    dispatch(setMasterData(homes))
    dispatch(setFilterData(homes))
  }, [hasHomes, dispatch])

  const { openFilter, filter } = useUnitFilter()
  return (
    <Shelf name="Community and unit">
      <NavFilterButton openFilter={openFilter} onBackPress={nothing} />
      <View style={{ backgroundColor: theme.colors.grey3 }}>
        <NavFilterButton openFilter={openFilter} onBackPress={nothing} inverted />
      </View>
      <UnitFilter {...filter} isCommunityMultiselect isUnitMultiselect allUnit selectAllProp />
    </Shelf>
  )
}
