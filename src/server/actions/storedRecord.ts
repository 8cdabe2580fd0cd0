/*
 * Keeps the user record and the dashboard order on the phone and tells the store about both.
 * Storage and server take time, so each function asks the ledger for a check before it waits and,
 * where it dispatches afterwards, uses that check to drop news that has gone stale. The record is
 * tied to the session; the order is tied to the latest read or save under DASHBOARD_ORDER. Reading
 * the order tries the phone first and the server second, while saving writes to the phone and the
 * store before it asks the server.
 */
import { ActionTypes } from '@/core/actionTypes'
import { withoutCode } from '@/core/persistence'
import { isPresent, type UserRecord } from '@/core/records'
import { userOf } from '@/core/recordShapes'
import { isRecord } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import type { Outcome } from '../call'
import { isFailure } from '../request'
import { getDashboard, updateDashboard } from '../requests/signIn'
import { getData, saveData, userEntry } from '../session/phoneStorage'

type UserId = UserRecord['id_user']

const orderEntry = (id_user: UserId) => `@dashOrder${id_user}`

export const saveUserData =
  (record: UserRecord): Thunk<Promise<boolean>> =>
  async (dispatch, _, ledger) => {
    // Taken before the first wait, so that it refers to the session in which the save began.
    const isSignedIn = ledger.inSession()
    dispatch({ type: ActionTypes.SAVE_USER_DATA, payload: null })
    const saved = await saveData(withoutCode(record), userEntry)
    const type = saved ? ActionTypes.SAVE_USER__DATA_SUCCESS : ActionTypes.SAVE_USER_DATA_FAIL
    // A sign-out during the write must not be followed by a user record in the store. The payload
    // is the full record; the code is left out of the phone's copy only.
    if (isSignedIn()) dispatch({ type, payload: record })
    return saved
  }

export const getUserData = (): Thunk<Promise<UserRecord | null>> => async (dispatch, _, ledger) => {
  const isSignedIn = ledger.inSession()
  dispatch({ type: ActionTypes.GET_USER_DATA, payload: null })
  const kept = await getData(userEntry)
  // What storage returns may be missing or of another shape. Anything but a record becomes null
  // and is reported as a failure.
  const record = isRecord(kept) ? userOf(kept) : null
  const type = record ? ActionTypes.GET_USER__DATA_SUCCESS : ActionTypes.GET_USER_DATA_FAIL
  if (isSignedIn()) dispatch({ type, payload: record })
  // Returned even when the session has ended and the store was not told, so the result and the
  // store can differ.
  return record
}

/** The phone's own copy of the order wins over the server's, which may be older. */
export const getDashboardOrder =
  (id_user: UserId): Thunk<Promise<void>> =>
  async (dispatch, _, ledger) => {
    const isWanted = ledger.begin('DASHBOARD_ORDER')
    dispatch({ type: ActionTypes.GET_DASHBOARD_ORDER_START, payload: null })
    const stored = await getData(orderEntry(id_user))
    // The stored text is wrapped to look like the server's reply, so both sources take the same
    // path below.
    const reply = isPresent(stored) ? { order: stored } : await getDashboard(id_user)
    // Checked after both waits: a newer read or save has then taken over, and this older answer
    // would overwrite it.
    if (!isWanted()) return
    if (isFailure(reply)) dispatch({ type: ActionTypes.GET_DASHBOARD_ORDER_FINISH_FAIL, payload: reply })
    else dispatch({ type: ActionTypes.GET_DASHBOARD_ORDER_FINISH_SUCCESS, payload: reply.order })
  }

/** The order holds on this phone at once, whatever the server says; `ok` tells whether it has the order too. */
export const saveDashboardOrder =
  (body: { id_user: UserId; order: string }): Thunk<Promise<Outcome>> =>
  async (dispatch, _, ledger) => {
    // The returned check is not needed here. Beginning is enough to make a read still under way
    // unwanted, so it cannot put the old order back.
    ledger.begin('DASHBOARD_ORDER')
    dispatch({ type: ActionTypes.SAVE_DASHBOARD_ORDER_START, payload: null })
    // Nobody waits for this write, so `ok` says nothing about whether it worked.
    void saveData(body.order, orderEntry(body.id_user))
    dispatch({ type: ActionTypes.SAVE_DASHBOARD_ORDER_FINISH_SUCCESS, payload: body.order })
    const reply = await updateDashboard(body)
    // A failure is only reported: the new order stays in the store and on the phone.
    return { ok: !isFailure(reply), reply }
  }
