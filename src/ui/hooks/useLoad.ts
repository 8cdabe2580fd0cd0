import { useEffect, useEffectEvent, useState } from 'react'
import type { ServerReply } from '@/core/records'
import { readAnswer, type Shape } from '@/core/shapes'
import { useAppDispatch, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { isFailure } from '@/server/request'

export interface Load<Data> {
  /** What the shape made of the last good answer for this body. A failed reload leaves it. */
  data: Data | undefined
  /** The newest answer for this body as it came, also a refusal. */
  reply: ServerReply | undefined
  loading: boolean
  /** The newest answer was a refusal, lacked what the shape needs, or never came. */
  failed: boolean
  /** It failed on its way, so the server has said nothing: neither no, nor that there is nothing. */
  lost: boolean
  reload: () => void
  /** Loads as if for another body: the last answer is gone at once, whatever becomes of the next. */
  restart: () => void
}

interface Ended<Data> {
  key: string
  turn: number
  data?: Data
  reply: ServerReply
  failed: boolean
}

/**
 * Loads what belongs to this body, and again whenever the body changes; null loads nothing. A call that takes
 * no body is given none. What was loaded for another body never shows.
 * Without a shape it only fills the store, for others to read.
 */
export function useLoad<Body = void, Data = never>(
  creator: (body: Body) => Thunk<Promise<Outcome>>,
  ...[body, shape]: [Body] extends [void]
    ? [body?: undefined | null, shape?: Shape<Data>]
    : [body: Body | null, shape?: Shape<Data>]
): Load<Data> {
  const dispatch = useAppDispatch()
  const key = body === undefined ? '' : JSON.stringify(body)
  const [turn, setTurn] = useState(0)
  const [ended, setEnded] = useState<Ended<Data>>()
  // Whoever leaves a body and comes back to it before the other has answered gets a new answer too.
  if (ended && ended.key !== key) setEnded(undefined)

  const load = useEffectEvent(async () => {
    const { ok, reply } = await dispatch(creator(body as Body))
    const data = ok && shape ? readAnswer(shape, reply) : undefined
    return { data, reply, failed: !ok || (shape !== undefined && data === undefined) }
  })
  useEffect(() => {
    if (key === 'null') return
    let isWanted = true
    void load().then(({ data, ...end }) => {
      if (isWanted) setEnded((last) => ({ ...end, key, turn, data: end.failed ? last?.data : data }))
    })
    return () => {
      isWanted = false
    }
  }, [key, turn])

  const reload = () => setTurn((last) => last + 1)
  const mine = ended?.key === key ? ended : undefined
  return {
    data: mine?.data,
    reply: mine?.reply,
    loading: key !== 'null' && mine?.turn !== turn,
    failed: Boolean(mine?.failed),
    lost: isFailure(mine?.reply),
    reload,
    restart: () => {
      setEnded(undefined)
      reload()
    },
  }
}

/** What it holds may be over by now: the newest question has no good answer yet. */
export const isStale = ({ loading, failed }: Load<unknown>) => loading || failed

export const reloadAll = (loads: readonly Load<unknown>[]) => loads.forEach(({ reload }) => reload())

export const restartAll = (loads: readonly Load<unknown>[]) => loads.forEach(({ restart }) => restart())
