import { useEffect, useEffectEvent } from 'react'

/** Escape is a browser's back key. */
export function useBackKey(goBack: (() => void) | undefined) {
  const isListening = Boolean(goBack)
  const press = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape') goBack?.()
  })
  useEffect(() => {
    if (!isListening) return
    const listen = (event: KeyboardEvent) => press(event)
    window.addEventListener('keydown', listen)
    return () => window.removeEventListener('keydown', listen)
  }, [isListening])
}
