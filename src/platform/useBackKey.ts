import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'

/** Answers the back key while there is something to go back from. */
export function useBackKey(goBack: (() => void) | undefined) {
  const isListening = Boolean(goBack)
  const press = useEffectEvent(() => {
    goBack?.()
    return true
  })
  useEffect(() => {
    if (!isListening) return
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => press())
    return () => subscription.remove()
  }, [isListening])
}
