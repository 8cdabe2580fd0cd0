import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'

/** Runs whenever the app comes back to the front. */
export function useForeground(run: () => void) {
  const wake = useEffectEvent(run)
  useEffect(() => {
    const watch = AppState.addEventListener('change', (state) => {
      if (state === 'active') wake()
    })
    return () => watch.remove()
  }, [])
}
