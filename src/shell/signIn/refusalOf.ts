import type { ServerReply } from '@/core/records'
import { isOffline } from '@/server/request'
import { noConnection } from '@/server/words'

/** What a refused sign-in leads to, and the event that counts it. */
export interface Refusal {
  next: 'message' | 'recovery' | 'question'
  message?: string
  event?: string
}

const unknownEmail = 'Please enter the registered email address and try again'

export function refusalOf(reply: ServerReply): Refusal {
  const { data, message } = reply
  if (isOffline(reply)) return { next: 'message', message: noConnection }
  // UAE PASS knows the person, but no account is linked to them yet.
  if (data === 0) return { next: 'question' }
  if (data?.email === 'N') return { next: 'recovery', event: 'wrong_email' }
  if (message === unknownEmail) return { next: 'recovery', event: 'wrong_email_password' }
  return {
    next: 'message',
    message: message || 'Invalid Username or Password',
    event: 'wrong_email_password',
  }
}
