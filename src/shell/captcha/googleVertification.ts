import type { ServerReply } from '@/core/records'
import { settings } from '@/core/settings'
import { isFailure, query, send } from '@/server/request'

/** Asks the captcha service what it thinks of the text that its page gave. */
export async function googleVertification(response: string): Promise<ServerReply> {
  const { origin, secret } = settings.captcha
  const answer = await send(`${origin}/recaptcha/api/siteverify`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded; charset=utf-8' },
    body: query({ secret, response }),
  })
  return isFailure(answer) ? answer : ((answer.data ?? {}) as ServerReply)
}
