import { useEffect } from 'react'
import { reloadAppAsync } from 'expo'
import { endpoints } from '@/core/endpoints'
import { isPresent, sameId, type UserRecord } from '@/core/records'
import { asIs, id, part, read, text } from '@/core/shapes'
import { useAppDispatch, type Thunk } from '@/core/store'
import { isFailure } from '@/server/request'
import { postApiCall } from '@/server/requests/generic'
import { saveUserData } from '@/server/actions/storedRecord'
import { forgetUnits } from '@/server/actions/unitData'
import { sessionExpired } from '@/shell/sessionExpired'
import { untilFree } from '@/shell/untilFree'

const Login = part({ status: text, data: asIs })
const Account = part({ id_user: id })

const checkLogin = (): Thunk<Promise<void>> => async (dispatch, getState, ledger) => {
  const isSignedIn = ledger.inSession()
  const { id_user } = getState().user.data
  const answer = await postApiCall(endpoints.loginUpdate, { id_user })
  if (isFailure(answer) || answer.status !== 200 || !isSignedIn()) return

  const { status, data } = read(Login, answer.data)
  const account = read(Account, data)
  if (isPresent(account.id_user) && !sameId(account.id_user, id_user)) {
    await untilFree()
    if (!isSignedIn() || !(await dispatch(saveUserData(data as UserRecord)))) return
    await dispatch(forgetUnits())
    await reloadAppAsync()
  } else if (status === 'fail') await dispatch(sessionExpired())
}

/**
 * Asks whether this sign-in still stands. It may have ended, or belong to another account by now: the app
 * then starts anew as that one. Without an answer the user goes on as before.
 */
export function useLoginCheck() {
  const dispatch = useAppDispatch()
  useEffect(() => void dispatch(checkLogin()), [dispatch])
}
