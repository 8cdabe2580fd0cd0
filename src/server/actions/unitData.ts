import { ActionTypes } from '@/core/actionTypes'
import { isPresent, type Selection, type UserRecord } from '@/core/records'
import type { Thunk } from '@/core/store'
import { setter, type Outcome } from '../call'
import { isFailure } from '../request'
import { getUserUnits } from '../requests/units'
import { forget, getText, notifiedUnitEntry, saveText, unitsEntry } from '../session/phoneStorage'
import { allOf, communitiesWithUnits, selectionOf, type UserUnits } from '../session/selection'

export const setFilterData = setter<Selection>('SET_FILTER_SUCCESS')
export const setMasterData = setter<Selection>('SET_MASTER_SUCCESS')

const parts = ['SESSION_COMMUNITY_ACCESS', 'SESSION_COMMUNITY_PRECINCT', 'SESSION_UNIT'] as const

/**
 * Puts the user's units into the store, and chooses among them: all, unless a notification named one
 * or the user has chosen since `before`. Returns the choice from which the user's next one is told apart.
 */
const arrange =
  (answer: UserUnits, isLive: boolean, before: object, isWanted: () => boolean): Thunk<Promise<object>> =>
  async (dispatch, getState) => {
    const notified = await getText(notifiedUnitEntry)
    if (!isWanted()) return before

    dispatch({ type: ActionTypes.SESSION_COMMUNITY_ACCESS_SUCCESS, payload: communitiesWithUnits(answer) })
    dispatch({ type: ActionTypes.SESSION_COMMUNITY_PRECINCT_SUCCESS, payload: answer.precinct })
    if (isLive)
      dispatch({ type: ActionTypes.SESSION_OWNERTYPE_SUCCESS, payload: answer.community?.[0]?.owner_type })
    dispatch({ type: ActionTypes.SESSION_UNIT_SUCCESS, payload: answer.units })

    const { sessions } = getState()
    const master = allOf(sessions)
    dispatch(setMasterData(master))

    const choice = sessions.filteredData
    const isUsersOwn = choice !== before
    const ids = notified?.id_unit
      ? [notified.id_unit]
      : isUsersOwn
        ? choice.units?.map((unit) => unit.id_property)
        : []
    dispatch(setFilterData(selectionOf(master, ids ?? []) ?? master))
    if (isLive && notified?.id_unit) await forget(notifiedUnitEntry)
    return isUsersOwn ? before : getState().sessions.filteredData
  }

/**
 * Loads the user's communities, precincts and units: at once what the phone kept of the last answer,
 * then the server's. Whichever comes first, the server's answer stays.
 */
export const getFullUnitData =
  ({ id_user, email }: UserRecord): Thunk<Promise<Outcome>> =>
  async (dispatch, getState, ledger) => {
    for (const part of parts) dispatch({ type: ActionTypes[`${part}_START`], payload: null })
    const isWanted = ledger.begin('USER_UNITS')
    const before: object = getState().sessions.filteredData
    let answered = false
    const replay = getText(unitsEntry).then((kept: UserUnits | null) =>
      kept ? dispatch(arrange(kept, false, before, () => isWanted() && !answered)) : before,
    )

    const reply = await getUserUnits({ id_user, email })
    const ok = !isFailure(reply) && isPresent(reply.data)
    answered = ok
    const last = await replay
    if (!isWanted()) return { ok, reply }
    if (ok) {
      void saveText(reply.data, unitsEntry)
      await dispatch(arrange(reply.data, true, last, isWanted))
    } else for (const part of parts) dispatch({ type: ActionTypes[`${part}_FAIL`], payload: reply })
    return { ok, reply }
  }
