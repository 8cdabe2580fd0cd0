/*
 * Turns the focus and blur events of the surrounding navigation screen into a boolean that
 * rerenders its reader.
 */
import { useContext, useSyncExternalStore } from 'react'
import { NavigationContext } from '@react-navigation/native'

/** False while another screen covers this one. */
export function useIsOnTop() {
  const navigation = useContext(NavigationContext)
  const subscribe = (listener: () => void) => {
    const stops = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)]
    return () => stops.forEach((stop) => stop?.())
  }
  // Outside any navigation screen there is no context value, and the answer is true.
  const isOnTop = () => navigation?.isFocused() ?? true
  return useSyncExternalStore(subscribe, isOnTop, isOnTop)
}
