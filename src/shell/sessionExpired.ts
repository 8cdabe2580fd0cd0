import type { Thunk } from '@/core/store'
import { closeSession } from './session'
import { showAlert } from '@/ui/dialogs/showAlert'

/** There is one way on from here, whichever way the message is closed. */
export const sessionExpired = (): Thunk<Promise<void>> => async (dispatch, _, ledger) => {
  const isSignedIn = ledger.inSession()
  await showAlert({
    title: 'Session Expired',
    message: 'Please login again to continue using the app.',
    buttons: ['logout'],
  })
  if (isSignedIn()) await dispatch(closeSession())
}
