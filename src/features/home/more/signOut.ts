/*
 * Asks before signing out, and closes the session only when the answer is the 'logout' button.
 */
import type { Thunk } from '@/core/store'
import { closeSession } from '@/shell/session'
import { showAlert } from '@/ui/dialogs/showAlert'

export const signOut = (): Thunk<Promise<void>> => async (dispatch) => {
  const answer = await showAlert({
    title: 'Logout Alert',
    message: 'Are you really want to logout',
    buttons: ['Cancel', 'logout'],
  })
  // The answer is compared with the button's text, so the label above and this string must change
  // together.
  if (answer === 'logout') await dispatch(closeSession())
}
