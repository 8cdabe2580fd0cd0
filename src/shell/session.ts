import { Platform } from 'react-native'
import { settings } from '@/core/settings'
import { isSameBody, type ServerReply } from '@/core/records'
import { userOf } from '@/core/recordShapes'
import type { Thunk } from '@/core/store'
import { logMilestone } from '@/platform/attribution'
import { registerForPushNotificationsAsync } from '@/platform/pushNotifications'
import { resetUserToken, pushToken, setUserToken, userLogout } from '@/server/actions/signIn'
import { totalPayReset } from '@/server/actions/finance'
import { checkForPm, unitOccupancyAction } from '@/server/actions/moving'
import { getDashboardOrder, saveUserData } from '@/server/actions/storedRecord'
import { getFullUnitData } from '@/server/actions/unitData'
import { communityunits } from '@/server/actions/units'
import type { Outcome } from '@/server/call'
import { indexed } from '@/server/request'
import { forget, notifiedUnitEntry, unitsEntry, userEntry } from '@/server/session/phoneStorage'
import { encrypt } from '@/server/session/scrambler'
import { trackEvent } from '@/ui/trackEvent'

/** Tells the server where this phone gets its notifications. Whoever refuses them is signed in all the same. */
const registerPhone = (): Thunk<Promise<void>> => async (dispatch, getState, ledger) => {
  const isSignedIn = ledger.inSession()
  const { id_user } = getState().user.data
  const token = await registerForPushNotificationsAsync(settings.pushProject).catch(() => null)
  if (!token || !isSignedIn()) return
  void dispatch(pushToken({ device_token: token, device_type: Platform.OS, id_user }))
  dispatch(setUserToken(token))
}

/** What follows a sign-in that the server accepted, whichever way it came: nobody waits for any of it. */
export const finishSignIn =
  ({ data }: ServerReply, typedEmail = ''): Thunk<void> =>
  (dispatch) => {
    trackEvent('login_success', 'login_success', typedEmail && encrypt(typedEmail))
    logMilestone(settings.attribution.signedIn)
    void dispatch(registerPhone())
    void dispatch(saveUserData(userOf(data)))
  }

/** Asks who rents and who manages these units. */
const checkUnits =
  (ids: unknown[]): Thunk<void> =>
  (dispatch, getState) => {
    const { id_user, id_role } = getState().user.data
    const form = { id_user, ...indexed('id_unit', ids), id_role }
    void dispatch(checkForPm(form))
    void dispatch(unitOccupancyAction(form))
  }

/** The user's units, and what depends on them: for all of them, as any may be chosen later. */
const loadHomes =
  (options?: { keepsChoice: boolean }): Thunk<Promise<Outcome>> =>
  async (dispatch, getState, ledger) => {
    const isSignedIn = ledger.inSession()
    const { data: user } = getState().user
    const unitIds = () => getState().sessions.masterData.units?.map(({ id_property }) => id_property)

    // The main screens are open already on the units that the phone knows.
    const known = unitIds()
    if (known) dispatch(checkUnits(known))
    void dispatch(communityunits(user))
    const units = await dispatch(getFullUnitData(user, options))

    const all = unitIds() ?? []
    if (isSignedIn() && !isSameBody(known, all)) dispatch(checkUnits(all))
    return units
  }

/** Loads what the main screens stand on, whenever they come up. The outcome is that of the user's units. */
export const openSession = (): Thunk<Promise<Outcome>> => (dispatch, getState) => {
  void dispatch(getDashboardOrder(getState().user.data.id_user))
  return dispatch(loadHomes())
}

/** Asks for the user's units once more. The user may be at work: the choice stays. */
export const reloadUnits = (): Thunk<void> => (dispatch, getState) => {
  if (!getState().sessions.unitPrecinctLoading) void dispatch(loadHomes({ keepsChoice: true }))
}

/** The same for those alone who miss them: they were refused or lost, or the first may have been granted meanwhile. */
export const retryUnits = (): Thunk<void> => (dispatch, getState) => {
  const { comUnitsError, masterData } = getState().sessions
  if (comUnitsError.status || !masterData.units?.length) dispatch(reloadUnits())
}

/** Signs out here and now; the server and the phone's storage are told, and neither can hold it up. */
export const closeSession = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { data, token_key } = getState().user
  await forget(userEntry, unitsEntry, notifiedUnitEntry)
  void dispatch(userLogout({ id_user: data.id_user, device_token: token_key }))
  dispatch(resetUserToken())
  dispatch(totalPayReset())
}
