import { useAppDispatch } from '@/core/store'
import { useReturn } from '@/ui/hooks/useReturn'
import { openLedger } from '../payment/openLedger'

/**
 * Runs when the user comes back to a record from another screen, where it may have been paid or decided. Not while
 * something that the server has taken for this subject waits for its payment: the record may show that very thing
 * as made, and leave no way to pay for it.
 */
export function useResume(run: () => void, subject?: string) {
  const dispatch = useAppDispatch()
  useReturn(() => {
    if (subject === undefined || !dispatch(openLedger()).isDue(subject)) run()
  })
}
