import { sameId } from '@/core/records'
import { useAppDispatch } from '@/core/store'
import { selectUnits } from '@/server/session/choose'
import { go } from '@/ui/navigation/go'
import { useClose } from '@/ui/navigation/useClose'
import { useHomes } from '../place/place'

/**
 * Closes a form and shows the user's requests, which load anew whenever they come to the front.
 * They are those of the current unit, so the app moves to the request's own, if that is one of the user's.
 */
export function useBackToRequests() {
  const dispatch = useAppDispatch()
  const close = useClose()
  const { units } = useHomes()
  return (id_unit?: unknown) => {
    close()
    dispatch(selectUnits(units.filter(({ id_property }) => sameId(id_property, id_unit))))
    go('ServiceRequest', { selected: 1 })
  }
}
