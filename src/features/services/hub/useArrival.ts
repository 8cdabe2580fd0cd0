import { useState } from 'react'
import { sameId } from '@/core/records'
import { id, mapped, part, read, text } from '@/core/shapes'
import type { Pages } from '@/ui/hooks/usePages'
import { useParams } from '@/ui/navigation/useParams'
import { kindOf } from '../details/kinds'
import type { RequestRow } from './services'

/** In a message an empty category is none. Only the list names a late move-out that way. */
const category = mapped(id, (given) => (given === '' ? undefined : given))

/** What the screen is opened with: a tab, or a request that a message speaks of. */
const Arrival = part({
  selected: text,
  request_id: id,
  id_service_category: category,
  service_req_category: category,
  id,
})

function requestIn(params: unknown): RequestRow {
  const { request_id, id_service_category, service_req_category, id } = read(Arrival, params)
  return { request_id, id_service_category: id_service_category ?? service_req_category, id }
}

/** One id may stand for several requests, but only for one of those that are asked for at the same place. */
const mayBeOne = (a: RequestRow, b: RequestRow) =>
  sameId(a.request_id, b.request_id) &&
  (a.id_service_category === undefined ||
    b.id_service_category === undefined ||
    kindOf(a.id_service_category).source === kindOf(b.id_service_category).source)

/** Follows a message to its request, also when the screen is open already. */
export function useArrival(
  list: Pages<RequestRow>,
  open: (request: RequestRow) => void,
  showRequests: () => void,
) {
  const params = useParams()
  const [last, setLast] = useState<object>()
  const [awaited, setAwaited] = useState<RequestRow>()
  if (params !== last) {
    const request = requestIn(params)
    setLast(params)
    if (read(Arrival, params).selected === '1') showRequests()
    if (request.request_id && !mayBeOne(request, requestIn(last))) setAwaited(request)
  }
  // The list knows more of a request than the message that named it.
  if (awaited && list.state !== 'loading') {
    setAwaited(undefined)
    const listed = list.rows.filter((row) => sameId(row.request_id, awaited.request_id))
    open(
      listed.find((row) => sameId(row.id_service_category, awaited.id_service_category)) ??
        listed.find((row) => mayBeOne(row, awaited)) ??
        listed[0] ??
        awaited,
    )
  }
}
