import { useEffect } from 'react'
import type { Id } from '@/core/shapes'
import { useAppDispatch, type Thunk } from '@/core/store'
import { selectCommunity } from '@/server/session/choose'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { useSelection } from '@/ui/hooks/useSelection'

const widen = (): Thunk<void> => (dispatch, getState) => {
  const current = getState().sessions.filteredData.communities?.[0]
  if (current) dispatch(selectCommunity(current))
}

/**
 * Issues are listed by community, so one is chosen with all of its units, here and in the rest of the app:
 * the current one, or the one that came with this arrival.
 */
export function useWholeCommunity(arrival: object, named?: Id) {
  const dispatch = useAppDispatch()
  const isOnTop = useIsOnTop()
  const { community, units } = useSelection()
  useEffect(() => {
    if (named !== undefined) dispatch(selectCommunity({ id_community: named }))
  }, [dispatch, arrival, named])
  useEffect(() => {
    if (isOnTop) dispatch(widen())
  }, [dispatch, isOnTop, units])
  return community
}
