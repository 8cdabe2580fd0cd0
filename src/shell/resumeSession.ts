import { isPresent } from '@/core/records'
import { restored, type Thunk } from '@/core/store'
import { deleteUserDataAction, showOtpScreenAction, userLogout } from '@/server/actions/signIn'
import { getUserData } from '@/server/actions/storedRecord'

export type StartTarget = 'MainTabRoute' | 'Auth'

/** Finds out, from what the phone has kept, whether somebody is signed in here. */
export const resumeSession = (): Thunk<Promise<StartTarget>> => async (dispatch, getState) => {
  await restored
  const { data, token_key } = getState().user
  const record = await dispatch(getUserData())

  if (!isPresent(record?.id_user)) {
    // The server may still hold a login of this phone: once by name, once by the connection alone.
    void dispatch(userLogout({ id_user: data.id_user, device_token: token_key }))
    void dispatch(userLogout())
    return 'Auth'
  }
  if ('otp' in record! && !getState().user.otpVerified) {
    dispatch(showOtpScreenAction(false))
    dispatch(deleteUserDataAction())
    return 'Auth'
  }
  return 'MainTabRoute'
}
