/*
 * Talks to the identity service at its own origin: `token` is asked with form fields, and
 * `userinfo` with an access token in the Bearer header and no body.
 */
import type { Fields } from '@/core/records'
import { settings } from '@/core/settings'
import { formOf, replyOf, send } from '../request'

/** The identity service answers in JSON whatever the HTTP status. */
const ask = (path: string, init: RequestInit) =>
  replyOf(send(`${settings.uaePass.origin}/idshub/${path}`, { method: 'POST', ...init }), 'any')

export const uaePassAccessTokenApi = (fields: Fields) => ask('token', { body: formOf(fields) })

export const uaePassUserInformationApi = (token: string) =>
  ask('userinfo', { headers: { Authorization: `Bearer ${token}` } })
