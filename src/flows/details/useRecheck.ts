import { useState } from 'react'
import type { Fields } from '@/core/records'
import type { Shape } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { useLoad } from '@/ui/hooks/useLoad'

/** How the server is asked whether something is still there to be done. */
export interface Recheck {
  ask: (body: Fields) => Thunk<Promise<Outcome>>
  body: Fields
  isOpen: Shape<boolean | undefined>
}

type Standing = 'open' | 'asking' | 'unknown' | 'over'

/**
 * For a sheet that has its record from a list. It goes by the list's word until it has to `askAgain`, and then
 * asks for itself: the list may have moved to another home.
 */
export function useRecheck({ ask, body, isOpen }: Recheck, asksAtOnce = false) {
  const [isAsked, setIsAsked] = useState(asksAtOnce)
  const { data, loading, failed, reload } = useLoad(ask, isAsked ? body : null, isOpen)
  const askAgain = () => {
    setIsAsked(true)
    reload()
  }
  const standing: Standing = loading ? 'asking' : failed ? 'unknown' : data === false ? 'over' : 'open'
  return { standing, askAgain }
}
