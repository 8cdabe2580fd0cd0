/*
 * Checks how replies are judged and which words are shown for them, with emphasis on answers
 * nested in `data`.
 */
import type { ServerReply } from '@/core/records'
import { isRefusal, noConnection, objectionOf, reasonOf } from './words'

// When the inner answer says no, its words go first; with none there, the outer `Too late` is
// used. A bare `Success` is skipped, which leaves undefined, and so is a message that is not text.
// Status `'57'` says neither yes nor no, hence no refusal.
test.each<[ServerReply, boolean, string | undefined]>([
  [{ status: 'fail', message: 'Closed', data: [] }, true, 'Closed'],
  [{ status: 'success', message: 'Done', data: { status: 'fail', msg: 'Not yours' } }, true, 'Not yours'],
  [{ status: 'fail', message: 'Too late', data: { status: 'fail' } }, true, 'Too late'],
  [{ status: 'success', message: 'Success', data: { status: 'fail' } }, true, undefined],
  [{ status: false, message: { email: 'taken' } }, true, undefined],
  [{ status: 'success', data: { status: false, msg: 'Twice' } }, true, 'Twice'],
  [{ status: 'success', data: { status: '57' } }, false, undefined],
  [{ error: 'No connection', err: undefined }, false, noConnection],
])('%j', (reply, refused, reason) => expect([isRefusal(reply), reasonOf(reply)]).toEqual([refused, reason]))

// An inner status outranks the outer one: `full` is no yes, so its words are returned. With `data:
// []` there is no inner status, and the outer `success` decides.
test.each<[ServerReply, string | undefined]>([
  [{ status: 'success', message: 'Request added successfully', data: [] }, undefined],
  [{ status: 'success', data: { status: 'success', msg: 'Request added successfully' } }, undefined],
  [{ status: 'success', data: { status: 'full', msg: 'No seat left' } }, 'No seat left'],
  [
    { error: 'HTTP 400', err: { message: 'Card limit reached' }, message: 'Card limit reached' },
    'Card limit reached',
  ],
])('the words against %j', (reply, words) => expect(objectionOf(reply)).toBe(words))
