import { useEffect, useState } from 'react'

/** The second tap of a double tap comes within so many milliseconds. */
const doubleTap = 500

/** False while a tap may still be meant for what stood here before: nothing is closed or deleted by such a one. */
export function useIsSettled() {
  const [isSettled, setIsSettled] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), doubleTap)
    return () => clearTimeout(timer)
  }, [])
  return isSettled
}
