import { useRef } from 'react'

/**
 * A second tap can come before the first has covered the button. While `walk` is under way, the function
 * given here does nothing and says false.
 */
export function useOneAtATime<Given>(walk: (given: Given) => Promise<boolean>) {
  const isUnderWay = useRef(false)
  return async (given: Given) => {
    if (isUnderWay.current) return false
    isUnderWay.current = true
    return walk(given).finally(() => {
      isUnderWay.current = false
    })
  }
}
