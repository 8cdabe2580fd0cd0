import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { Fields } from '@/core/records'
import { readAnswer, type Shape } from '@/core/shapes'
import { useAppDispatch, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'

type State = 'loading' | 'adding' | 'failed' | 'ready'

export interface Pages<Row> {
  rows: readonly Row[]
  state: State
  keyOf: (row: Row) => string
  /** Begins again with the first page. What is listed stays until that is there. */
  reload: () => void
  /** Asks for the next page, or again for the one that failed. */
  more: () => void
}

interface Listing<Row> {
  /** Finds the rows in an answer: `rows(Row)`, or `within('list', rows(Row))`. */
  shape: Shape<Row[]>
  /** What tells a row from all others. */
  keyOf: (row: Row) => string
}

interface Held<Row> {
  key: string
  rows: readonly Row[]
  /** The page to ask for: the one after the last that came, or one that failed. */
  next: number
  isLast: boolean
  state: State
}

/** A new row pushes older ones on to the next page, which then repeats them. */
function withoutRepeats<Row>(rows: readonly Row[], keyOf: Listing<Row>['keyOf']) {
  const seen = new Set<string>()
  return rows.filter((row) => !seen.has(keyOf(row)) && seen.add(keyOf(row)))
}

/**
 * A list that arrives page by page, one at a time, until a page brings nothing new; null lists nothing.
 * A page that failed is asked for again, and what was listed for another body never shows.
 */
export function usePages<Row>(
  creator: (body: Fields, page: number) => Thunk<Promise<Outcome>>,
  body: Fields | null,
  { shape, keyOf }: Listing<Row>,
): Pages<Row> {
  const dispatch = useAppDispatch()
  const key = JSON.stringify(body)
  const none: Held<Row> = { key, rows: [], next: 1, isLast: !body, state: body ? 'loading' : 'ready' }
  const [pages, setPages] = useState(none)
  if (pages.key !== key) setPages(none)
  const underWay = useRef<object>(undefined)

  const load = (page: number) => {
    const mine = {}
    underWay.current = mine
    void dispatch(creator({ ...body, page }, page)).then(({ ok, reply }) => {
      if (underWay.current !== mine) return
      underWay.current = undefined
      const added = ok ? readAnswer(shape, reply) : undefined
      if (!added) return setPages({ ...pages, next: page, isLast: false, state: 'failed' })
      const before = page === 1 ? [] : pages.rows
      const rows = withoutRepeats([...before, ...added], keyOf)
      setPages({ key, rows, next: page + 1, isLast: rows.length === before.length, state: 'ready' })
    })
  }
  const begin = useEffectEvent(() => load(1))
  useEffect(() => {
    if (key !== 'null') begin()
    return () => {
      underWay.current = undefined
    }
  }, [key])

  const ask = (page: number) => {
    setPages({ ...pages, state: page === 1 ? 'loading' : 'adding' })
    load(page)
  }
  const { rows, state } = pages.key === key ? pages : none
  return {
    rows,
    state,
    keyOf,
    reload: () => void (body && ask(1)),
    more: () => void (underWay.current || pages.isLast || ask(pages.next)),
  }
}
