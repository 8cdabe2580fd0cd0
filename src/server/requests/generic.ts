import { getFullUrl } from '@/core/addresses'
import type { Fields } from '@/core/records'
import { accepted, jsonHeaders, loginId, query, send } from '../request'

/** For screens that keep an answer to themselves: the whole HTTP answer, or a failure. */
export const getApiCall = (path: string, params: Fields = {}, headers?: Record<string, string>) =>
  accepted(send(`${getFullUrl(path)}?${query(params)}`, { method: 'GET', headers }))

export const postApiCall = (path: string, body: Fields = {}, headers?: Record<string, string>) =>
  accepted(
    send(getFullUrl(path), {
      method: 'POST',
      headers: { ...jsonHeaders, ...headers },
      body: JSON.stringify({ ...body, loginhistory_id: loginId() }),
    }),
  )
