import { useAppDispatch } from '@/core/store'
import { selectUnit } from '@/server/session/choose'
import { go } from '@/ui/navigation/go'
import { useClose } from '@/ui/navigation/useClose'

/**
 * Closes a form and shows the user's requests, which load anew whenever they come to the front.
 * They are those of the current unit, so the app moves to the request's own, if that is one of the user's.
 */
export function useBackToRequests() {
  const dispatch = useAppDispatch()
  const close = useClose()
  return (id_unit: unknown) => {
    close()
    dispatch(selectUnit(id_unit))
    go('ServiceRequest', { selected: 1 })
  }
}
