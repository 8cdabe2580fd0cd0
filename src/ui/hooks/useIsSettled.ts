import { useEffect, useState } from 'react'
import { useIsOnTop } from './useIsOnTop'

/** The second tap of a double tap comes within so many milliseconds. */
const doubleTap = 500

/**
 * False while a tap may still be meant for what stood here before, or for a screen that lay above: nothing is closed
 * or deleted by such a one.
 */
export function useIsSettled() {
  const isOnTop = useIsOnTop()
  const [isSettled, setIsSettled] = useState(false)
  useEffect(() => {
    if (!isOnTop) return
    const timer = setTimeout(() => setIsSettled(true), doubleTap)
    return () => {
      clearTimeout(timer)
      setIsSettled(false)
    }
  }, [isOnTop])
  return isSettled
}
