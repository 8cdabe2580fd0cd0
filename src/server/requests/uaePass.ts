import type { Fields, ServerReply } from '@/core/records'
import { settings } from '@/core/settings'
import { formOf, isFailure, send } from '../request'

/** The identity service answers in JSON whatever the HTTP status. */
async function ask(path: string, init: RequestInit): Promise<ServerReply> {
  const answer = await send(`${settings.uaePass.origin}/idshub/${path}`, { method: 'POST', ...init })
  return isFailure(answer) ? answer : answer.data
}

export const uaePassAccessTokenApi = (fields: Fields) => ask('token', { body: formOf(fields) })

export const uaePassUserInformationApi = (token: string) =>
  ask('userinfo', { headers: { Authorization: `Bearer ${token}` } })
