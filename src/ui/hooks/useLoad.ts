import { useEffect, useEffectEvent, useState } from 'react'
import type { ServerReply } from '@/core/records'
import { useAppDispatch, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'

interface Loaded {
  key: string
  reply?: ServerReply
  failed: boolean
}

/**
 * Loads what belongs to this body, and again whenever the body changes; null loads nothing. A call that takes
 * no body is given none.
 * What was loaded for another body never shows, and a failed reload keeps what was there.
 */
export function useLoad<Body = void>(
  creator: (body: Body) => Thunk<Promise<Outcome>>,
  ...[body]: [Body] extends [void] ? [] : [body: Body | null]
) {
  const dispatch = useAppDispatch()
  const key = body === undefined ? '' : JSON.stringify(body)
  const [turn, setTurn] = useState(0)
  const [ended, setEnded] = useState<Loaded & { turn: number }>()

  const load = useEffectEvent(() => dispatch(creator(body!)))
  useEffect(() => {
    if (key === 'null') return
    let isWanted = true
    void load().then(({ ok, reply }) => {
      if (!isWanted) return
      setEnded((last) => ({ key, turn, failed: !ok, reply: ok || last?.key !== key ? reply : last.reply }))
    })
    return () => {
      isWanted = false
    }
  }, [key, turn])

  const mine = ended?.key === key ? ended : undefined
  return {
    reply: mine?.reply,
    data: mine?.reply?.data,
    loading: key !== 'null' && mine?.turn !== turn,
    failed: Boolean(mine?.failed),
    reload: () => setTurn((last) => last + 1),
  }
}
