import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { Fields } from '@/core/records'
import { useAppDispatch, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'

interface Pages<Row> {
  key: string
  rows: readonly Row[]
  /** The page to ask for: the one after the last that came, or one that failed. */
  next: number
  isLast: boolean
  state: 'loading' | 'adding' | 'failed' | 'ready'
}

/**
 * A list that arrives page by page, one at a time; null lists nothing. A page that failed is asked for again,
 * and what was listed for another body never shows.
 */
export function usePages<Row>(
  creator: (body: Fields, page: number) => Thunk<Promise<Outcome>>,
  body: Fields | null,
) {
  const dispatch = useAppDispatch()
  const key = JSON.stringify(body)
  const none: Pages<Row> = { key, rows: [], next: 1, isLast: !body, state: body ? 'loading' : 'ready' }
  const [held, setHeld] = useState(none)
  const pages = held.key === key ? held : none
  const underWay = useRef<object>(undefined)

  const load = (page: number) => {
    const mine = {}
    underWay.current = mine
    void dispatch(creator({ ...body, page }, page)).then(({ ok, reply }) => {
      if (underWay.current !== mine) return
      underWay.current = undefined
      const rows: Row[] | undefined = ok && Array.isArray(reply.data) ? reply.data : undefined
      if (!rows) return setHeld({ ...pages, next: page, state: 'failed' })
      const before = page === 1 ? [] : pages.rows
      setHeld({ key, rows: [...before, ...rows], next: page + 1, isLast: !rows.length, state: 'ready' })
    })
  }
  const begin = useEffectEvent(() => load(1))
  useEffect(() => {
    if (key !== 'null') begin()
  }, [key])

  const ask = (page: number) => {
    setHeld({ ...pages, state: page === 1 ? 'loading' : 'adding' })
    load(page)
  }
  return {
    rows: pages.rows,
    state: pages.state,
    reload: () => void (body && ask(1)),
    more: () => void (underWay.current || pages.isLast || ask(pages.next)),
  }
}
