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
    // Before the text field that has the focus: it would keep the key to itself.
    window.addEventListener('keydown', listen, true)
    return () => window.removeEventListener('keydown', listen, true)
  }, [isListening])
}
