import { useEffect, useEffectEvent } from 'react'
import { useAppDispatch } from '@/core/store'
import { selectUnits } from '@/server/session/choose'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { useSelection } from '@/ui/hooks/useSelection'

/** For a screen about one unit: of several chosen ones the first stays, here and in the rest of the app. */
export function useOneUnit({ narrows = true } = {}) {
  const dispatch = useAppDispatch()
  const { unit, units } = useSelection()
  const isOnTop = useIsOnTop()
  const narrow = useEffectEvent(() => dispatch(selectUnits(units.slice(0, 1))))
  const isWide = narrows && units.length > 1
  useEffect(() => {
    if (isOnTop && isWide) narrow()
  }, [isOnTop, isWide])
  return unit
}
