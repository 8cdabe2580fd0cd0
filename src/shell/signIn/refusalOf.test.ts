/*
 * Runs refusalOf over sample replies and checks the step each leads to. The rows include data that
 * is null, 0, false, a list or absent, and messages that are empty, blank or no text at all.
 */
import { noConnection } from '@/server/words'
import { refusalOf } from './refusalOf'

const wrong = 'Invalid Username or Password'
const unknown = 'Please enter the registered email address and try again'

test.each([
  [{ status: 'fail', data: { email: 'N' }, message: unknown }, 'recovery', undefined],
  [{ status: 'fail', data: null, message: unknown }, 'recovery', undefined],
  [{ status: 'fail', data: 0, message: 'No account' }, 'question', undefined],
  [{ status: 'fail', data: [], message: 'Your account is locked' }, 'message', 'Your account is locked'],
  [{ status: 'fail', data: {}, message: '' }, 'message', wrong],
  [{ status: 'fail', message: { password: ['Too short'] } }, 'message', wrong],
  [{ status: 'fail', data: false, message: 401 }, 'message', wrong],
  [{ status: 'fail', message: ' ' }, 'message', wrong],
  [{ status: 'success', data: [], message: 'Welcome' }, 'message', 'Something went wrong'],
  [{ error: 'Something went wrong', err: null }, 'message', wrong],
  [{ error: 'timeout', err: undefined }, 'message', noConnection],
])('%j leads to %s', (reply, next, message) => {
  // An undefined message spreads to nothing, so those rows check next alone. The event is not
  // compared in any row.
  expect(refusalOf(reply)).toMatchObject({ next, ...(message && { message }) })
})
