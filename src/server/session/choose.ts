import { sameId, type CommunityRecord, type UnitRecord } from '@/core/records'
import type { Thunk } from '@/core/store'
import { setFilterData } from '../actions/unitData'
import { allOf, selectionOf } from './selection'

/** Narrows the app's selection to these units; the same ones again change nothing. */
export const selectUnits =
  (units: readonly UnitRecord[]): Thunk<void> =>
  (dispatch, getState) => {
    const { sessions } = getState()
    const choice = selectionOf(
      allOf(sessions),
      units.map(({ id_property }) => id_property),
    )
    const ids = (list: readonly UnitRecord[] = []) =>
      list.map(({ id_property }) => String(id_property)).join()
    if (choice && ids(choice.units) !== ids(sessions.filteredData.units)) dispatch(setFilterData(choice))
  }

/** Moves the app to a community, with all of the user's units there. */
export const selectCommunity =
  ({ id_community }: Pick<CommunityRecord, 'id_community'>): Thunk<void> =>
  (dispatch, getState) =>
    dispatch(
      selectUnits(allOf(getState().sessions).units.filter((unit) => sameId(unit.id_community, id_community))),
    )
