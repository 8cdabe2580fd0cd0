import { useEffect, useEffectEvent, useState } from 'react'
import type { Fields } from '@/core/records'
import { readAnswer, type Shape } from '@/core/shapes'
import { useAppDispatch, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { isFailure } from '@/server/request'
import { isRefusal } from '@/server/words'

/** A list is "dry" after a page that brought nothing new and yet may not have been the last. */
type State = 'loading' | 'adding' | 'failed' | 'dry' | 'ready'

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
  /** The page to ask for: the one after the last that came, or one that did not. None after the last of all. */
  next?: number
  /** The question under way. A new record asks anew, and the answer to the former is dropped. */
  asked?: { page: number }
  state: State
}

/** A new row pushes older ones on to the next page, which then repeats them. */
function withoutRepeats<Row>(rows: readonly Row[], keyOf: Listing<Row>['keyOf']) {
  const seen = new Set<string>()
  return rows.filter((row) => !seen.has(keyOf(row)) && seen.add(keyOf(row)))
}

const asking = <Row>(held: Held<Row>, page: number): Held<Row> => ({
  ...held,
  asked: { page },
  state: page === 1 ? 'loading' : 'adding',
})

/**
 * The list once the page is answered. The server may refuse an empty list, and a page past the end, as it does when
 * it is merely busy.
 */
function withPage<Row>(
  { key, rows: listed }: Held<Row>,
  page: number,
  { ok, reply }: Outcome,
  { shape, keyOf }: Listing<Row>,
): Held<Row> {
  const added = ok ? readAnswer(shape, reply) : undefined
  if (!added?.length && isRefusal(reply) && !isFailure(reply))
    return page === 1 ? { key, rows: [], state: 'ready' } : { key, rows: listed, next: page, state: 'dry' }
  if (!added) return { key, rows: listed, next: page, state: 'failed' }
  const before = page === 1 ? [] : listed
  if (added.length === 0) return { key, rows: before, state: 'ready' }
  const rows = withoutRepeats([...before, ...added], keyOf)
  return { key, rows, next: page + 1, state: rows.length > before.length ? 'ready' : 'dry' }
}

/**
 * A list that arrives page by page, one at a time, until a page is empty; null lists nothing.
 * A page that did not come is asked for again, and what was listed for another body never shows.
 * `reload` and `more` act on the list as it is when they are called, whichever render gave them.
 */
export function usePages<Row>(
  creator: (body: Fields, page: number) => Thunk<Promise<Outcome>>,
  body: Fields | null,
  listing: Listing<Row>,
): Pages<Row> {
  const dispatch = useAppDispatch()
  const key = JSON.stringify(body)
  const anew = (held: Held<Row>) => (held.key === 'null' ? held : asking(held, 1))
  const none = anew({ key, rows: [], state: 'ready' })
  const [pages, setPages] = useState(none)
  if (pages.key !== key) setPages(none)
  const { rows, state, asked } = pages.key === key ? pages : none

  const ask = useEffectEvent((page: number) => dispatch(creator({ ...body, page }, page)))
  const take = useEffectEvent((question: { page: number }, outcome: Outcome) =>
    setPages((held) => (held.asked === question ? withPage(held, question.page, outcome, listing) : held)),
  )
  useEffect(() => {
    if (asked) void ask(asked.page).then((outcome) => take(asked, outcome))
  }, [asked])

  return {
    rows,
    state,
    keyOf: listing.keyOf,
    reload: () => setPages(anew),
    more: () => setPages((held) => (held.asked || !held.next ? held : asking(held, held.next))),
  }
}
