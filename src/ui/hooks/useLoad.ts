import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { ServerReply } from '@/core/records'
import type { Dispatch, Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'

interface Loaded {
  key: string
  reply?: ServerReply
  failed: boolean
}

/**
 * Loads what belongs to this body, and again whenever the body changes; null loads nothing.
 * What was loaded for another body never shows, and a failed reload keeps what was there.
 */
export function useLoad<Body>(creator: (body: Body) => Thunk<Promise<Outcome>>, body: Body | null) {
  const dispatch = useDispatch<Dispatch>()
  const key = JSON.stringify(body)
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
