import { useAppDispatch, type Thunk } from '@/core/store'
import { selectUnit } from '@/server/session/choose'
import { go, openAbove } from '@/ui/navigation/go'
import { useClose } from '@/ui/navigation/useClose'

/**
 * Shows the user's requests, which load anew whenever they come to the front.
 * They are those of the current unit, so the app moves to the request's own, if that is one of the user's.
 */
export const showRequests =
  (id_unit: unknown, open: typeof go = openAbove): Thunk<void> =>
  (dispatch) => {
    dispatch(selectUnit(id_unit))
    open('ServiceRequest', { selected: 1 })
  }

/** Closes a form and shows the user's requests in its place. */
export function useBackToRequests() {
  const dispatch = useAppDispatch()
  const close = useClose()
  return (id_unit: unknown) => {
    close()
    dispatch(showRequests(id_unit, go))
  }
}
