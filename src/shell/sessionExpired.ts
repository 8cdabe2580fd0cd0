import type { Thunk } from '@/core/store'
import { closeSession } from './session'
import { showAlert } from '@/ui/dialogs/showAlert'
import { untilFree } from './untilFree'

/** There is one way on from here, whichever way the message is closed. Nobody is torn from a payment. */
export const sessionExpired = (): Thunk<Promise<void>> => async (dispatch, _, ledger) => {
  const isSignedIn = ledger.inSession()
  await untilFree()
  if (!isSignedIn()) return
  await showAlert({
    title: 'Session Expired',
    message: 'Please login again to continue using the app.',
    buttons: ['logout'],
  })
  if (isSignedIn()) await dispatch(closeSession())
}
