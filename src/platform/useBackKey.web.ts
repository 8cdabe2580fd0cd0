import { useEffect, useEffectEvent } from 'react'

/** Presses the back key; false if nothing was listening. */
export const pressBackKey = () =>
  !window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', cancelable: true }))

/** Escape is a browser's back key. */
export function useBackKey(goBack: (() => void) | undefined) {
  const isListening = Boolean(goBack)
  const press = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape') return
    event.preventDefault()
    goBack?.()
  })
  useEffect(() => {
    if (!isListening) return
    const listen = (event: KeyboardEvent) => press(event)
    // Before the text field that has the focus: it would keep the key to itself.
    window.addEventListener('keydown', listen, true)
    return () => window.removeEventListener('keydown', listen, true)
  }, [isListening])
}
