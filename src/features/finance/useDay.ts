import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

const watch = (look: () => void) => {
  const watching = AppState.addEventListener('change', look)
  return () => watching.remove()
}

/**
 * A day that the calendar decides, such as `getTodaysDate`. A page that was left open overnight finds the new one
 * when the app comes back to the front, or at its next drawing.
 */
export const useDay = (read: () => string) => useSyncExternalStore(watch, read, read)
