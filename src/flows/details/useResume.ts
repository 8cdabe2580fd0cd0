import { useEffect, useRef } from 'react'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { useReturn } from '@/ui/hooks/useReturn'
import { isPaying } from '../payment/isPaying'

/**
 * Runs when the user comes back to a record from another screen, where it may have been paid or decided.
 * The card page is no such screen: whoever opened it hears how it ended, and may still hold a transaction.
 */
export function useResume(run: () => void) {
  const isOnTop = useIsOnTop()
  const leftToPay = useRef(false)
  useEffect(() => {
    if (!isOnTop) leftToPay.current = isPaying()
  }, [isOnTop])
  useReturn(() => {
    if (!leftToPay.current) run()
  })
}
