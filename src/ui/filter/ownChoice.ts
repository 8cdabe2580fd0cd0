import { useEffect, useState } from 'react'
import type { Selection } from '@/core/records'

const listeners = new Set<(choice: Selection) => void>()

export const tellOwnChoice = (choice: Selection) => listeners.forEach((listener) => listener(choice))

/**
 * What the user has last applied in a filter since this screen opened. The app's selection says less: links,
 * notifications and screens about one unit move that too.
 */
export function useOwnChoice() {
  const [choice, setChoice] = useState<Selection>()
  useEffect(() => {
    listeners.add(setChoice)
    return () => void listeners.delete(setChoice)
  }, [])
  return choice
}
