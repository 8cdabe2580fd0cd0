import type { ServerReply } from '@/core/records'
import { readAnswer, text, within } from '@/core/shapes'
import { isSuccess } from '@/server/call'
import { isOffline } from '@/server/request'
import { noConnection, reasonOf } from '@/server/words'

/** What a refused sign-in leads to, and the event that counts it. */
export interface Refusal {
  next: 'message' | 'recovery' | 'question'
  message?: string
  event?: string
}

const unknownEmail = 'Please enter the registered email address and try again'

/** Whether the answer says that no account has the address. */
export const isUnknownEmail = (reply: ServerReply) => readAnswer(within('email', text), reply) === 'N'

export function refusalOf(reply: ServerReply): Refusal {
  const message = reasonOf(reply)?.trim()
  if (isOffline(reply)) return { next: 'message', message: noConnection }
  // UAE PASS knows the person, but no account is linked to them yet.
  if (reply.data === 0) return { next: 'question' }
  if (isUnknownEmail(reply)) return { next: 'recovery', event: 'wrong_email' }
  // The password was right, but the answer names nobody.
  if (isSuccess(reply)) return { next: 'message', message: 'Something went wrong' }
  if (message === unknownEmail) return { next: 'recovery', event: 'wrong_email_password' }
  return {
    next: 'message',
    message: message || 'Invalid Username or Password',
    event: 'wrong_email_password',
  }
}
