import { useEffect, useEffectEvent, useRef } from 'react'
import { useIsOnTop } from './useIsOnTop'

/** Runs whenever the user comes back from another screen, where what this one shows may have changed. */
export function useReturn(run: () => void) {
  const isOnTop = useIsOnTop()
  const wasAway = useRef(false)
  const comeBack = useEffectEvent(run)
  useEffect(() => {
    if (isOnTop && wasAway.current) comeBack()
    wasAway.current = !isOnTop
  }, [isOnTop])
}
