import { ActionTypes } from '@/core/actionTypes'
import type { Selection, ServerReply, UserRecord } from '@/core/records'
import { RESTORED, slices } from '@/core/rootReducer'
import { id, read, within } from '@/core/shapes'
import { written, type Thunk } from '@/core/store'
import { call, dataOf, hasData, setter, type Outcome } from '../call'
import { isFailure } from '../request'
import { getUserUnits } from '../requests/units'
import { forget, getText, notifiedUnitEntry, saveText, unitsEntry } from '../session/phoneStorage'
import { masterOf, selectionOf, UserUnits } from '../session/selection'
import { isRefusal } from '../words'

export const setFilterData = setter<Selection>('SET_FILTER_SUCCESS')
export const setMasterData = setter<Selection>('SET_MASTER_SUCCESS')

/** Chooses everything that the phone kept of the last answer. */
export const getFilterData = call(
  'GET_FILTER',
  async () => {
    const kept = await getText(unitsEntry)
    return { data: kept && masterOf(kept) }
  },
  hasData,
  dataOf,
)

const parts = ['SESSION_COMMUNITY_ACCESS', 'SESSION_COMMUNITY_PRECINCT', 'SESSION_UNIT'] as const

/**
 * Puts the user's units into the store, and chooses among them: what the user has chosen since `before`,
 * else the unit that a notification named, else all. Whoever had chosen all gets the new ones too.
 * Returns the choice from which the user's next one is told apart.
 */
const arrange =
  (answer: unknown, isLive: boolean, before: object, notified: unknown): Thunk<object> =>
  (dispatch, getState) => {
    const { filteredData: choice, masterData: former } = getState().sessions
    const master = masterOf(answer)
    dispatch({ type: ActionTypes.SESSION_COMMUNITY_ACCESS_SUCCESS, payload: master.communities })
    dispatch({ type: ActionTypes.SESSION_COMMUNITY_PRECINCT_SUCCESS, payload: master.precincts })
    if (isLive) {
      const [first] = read(UserUnits, answer).community
      dispatch({ type: ActionTypes.SESSION_OWNERTYPE_SUCCESS, payload: first?.owner_type })
    }
    dispatch({ type: ActionTypes.SESSION_UNIT_SUCCESS, payload: master.units })
    dispatch(setMasterData(master))

    const isUsersOwn = choice !== before
    const hadAll = choice.units?.length === former.units?.length
    // Naming none chooses all.
    const own = (!hadAll && choice.units) || []
    const ids = isUsersOwn ? own.map((unit) => unit.id_property) : [read(within('id_unit', id), notified)]
    dispatch(setFilterData(selectionOf(master, ids) ?? master))
    return isUsersOwn ? before : getState().sessions.filteredData
  }

/** A user may have no units; but a refusal that brings none says nothing about them, and must not take them away. */
function tellsUnits(reply: ServerReply) {
  if (isFailure(reply) || typeof reply.data !== 'object' || !reply.data) return false
  return !isRefusal(reply) || masterOf(reply.data).units.length > 0
}

/**
 * Loads the user's communities, precincts and units: at once what the phone kept of the last answer,
 * then the server's. Whichever comes first, the server's answer stays.
 * With `keepsChoice` what is chosen now stays chosen.
 */
export const getFullUnitData =
  ({ id_user, email }: UserRecord, { keepsChoice = false } = {}): Thunk<Promise<Outcome>> =>
  async (dispatch, getState, ledger) => {
    for (const part of parts) dispatch({ type: ActionTypes[`${part}_START`], payload: null })
    const isWanted = ledger.begin('USER_UNITS')
    const before: object = keepsChoice ? {} : getState().sessions.filteredData
    let answered = false
    // Read once, now: the notification's own screen forgets the entry as soon as it opens.
    const notified = getText(notifiedUnitEntry)
    const replay = Promise.all([getText(unitsEntry), notified])
      .then(([kept, unit]) =>
        kept && isWanted() && !answered ? dispatch(arrange(kept, false, before, unit)) : before,
      )
      // A damaged record must not keep the server's answer out.
      .catch(() => before)

    const reply = await getUserUnits({ id_user, email })
    const ok = tellsUnits(reply)
    answered = ok
    const [last, unit] = await Promise.all([replay, notified])
    if (!isWanted()) return { ok, reply }
    if (ok) {
      void saveText(reply.data, unitsEntry)
      dispatch(arrange(reply.data, true, last, unit))
      if (unit) await forget(notifiedUnitEntry)
    } else for (const part of parts) dispatch({ type: ActionTypes[`${part}_FAIL`], payload: reply })
    return { ok, reply }
  }

/** Forgets the user's units, before the app starts anew as somebody else. Resolves once the phone has none of them. */
export const forgetUnits = (): Thunk<Promise<unknown>> => (dispatch, _, ledger) => {
  // Those on their way are the former user's too.
  ledger.begin('USER_UNITS')
  const sessions = { ...slices.sessions(undefined, { type: RESTORED }), unitPrecinctLoading: true }
  dispatch({ type: RESTORED, payload: { sessions } })
  return Promise.all([forget(unitsEntry, notifiedUnitEntry), written()])
}
