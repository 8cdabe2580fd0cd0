import { sameId, type UnitRecord } from '@/core/records'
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

/** Moves the app to this unit alone, if it is one of the user's. */
export const selectUnit =
  (id_unit: unknown): Thunk<void> =>
  (dispatch, getState) =>
    dispatch(
      selectUnits(allOf(getState().sessions).units.filter((unit) => sameId(unit.id_property, id_unit))),
    )

/** Moves the app to a community, with all of the user's units there. */
export const selectCommunity =
  ({ id_community }: { id_community?: unknown }): Thunk<void> =>
  (dispatch, getState) =>
    dispatch(
      selectUnits(allOf(getState().sessions).units.filter((unit) => sameId(unit.id_community, id_community))),
    )
