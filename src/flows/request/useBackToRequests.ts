import { go } from '@/ui/navigation/go'
import { useClose } from '@/ui/navigation/useClose'

/** Closes a form and shows the user's requests, which load anew whenever they come to the front. */
export function useBackToRequests() {
  const close = useClose()
  return () => {
    close()
    go('ServiceRequest', { selected: 1 })
  }
}
