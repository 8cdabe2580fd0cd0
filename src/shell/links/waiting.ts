import { useEffect, useSyncExternalStore } from 'react'
import { sameId } from '@/core/records'
import type { Id } from '@/core/shapes'
import { useAppDispatch, useAppState, type AppState, type Thunk } from '@/core/store'
import { forget, notifiedUnitEntry, saveText } from '@/server/session/phoneStorage'
import { selectUnit } from '@/server/session/choose'
import { go, interrupt, navigationRef } from '@/ui/navigation/go'
import { isBusy, watchBusy } from '../untilFree'
import type { Target } from './targets'

/** The one screen that was asked for and cannot open yet. */
let waiting: Target | undefined

/** While a unit waits, the phone's storage tells it to whoever loads the units. */
function wait(target: Target | undefined) {
  waiting = target
  const unit = target?.unit
  void (unit === undefined ? forget(notifiedUnitEntry) : saveText({ id_unit: unit }, notifiedUnitEntry))
}

/** The root whose screens can be opened by now. */
function openRoot() {
  const root = navigationRef.isReady() ? navigationRef.getRootState()?.routes[0] : undefined
  return root?.state && root.name
}
const hasSelection = ({ sessions }: AppState) => sessions.filteredData.units !== undefined

/** A unit that is not the user's changes nothing. */
const moveTo =
  (unit: Id): Thunk<void> =>
  (dispatch, getState) => {
    if (!sameId(getState().sessions.filteredData.units?.[0]?.id_property, unit)) dispatch(selectUnit(unit))
  }

const openWaiting = (): Thunk<void> => (dispatch, getState) => {
  const root = openRoot()
  const isTime = waiting?.isPublic ? root : root === 'MainTab' && hasSelection(getState())
  if (!waiting || !isTime || isBusy()) return
  const { name, params, unit } = waiting
  wait(undefined)
  if (unit !== undefined) dispatch(moveTo(unit))
  // The page for a new password ends at the sign-in beneath it.
  if (root === 'MainTab') interrupt(name, params)
  else go(name, params)
}

/** Opens a screen now or as soon as the main screens stand and are free. The newest wish replaces the last. */
export const openTarget =
  (target: Target | undefined): Thunk<void> =>
  (dispatch) => {
    if (!target) return
    wait(target)
    dispatch(openWaiting())
  }

/** Opens what waits when its time comes, and forgets it when the user leaves. */
export function useWaitingTarget() {
  const dispatch = useAppDispatch()
  const root = useSyncExternalStore((changed) => navigationRef.addListener('state', changed), openRoot)
  const canChoose = useAppState(hasSelection)
  useEffect(() => (root === 'MainTab' ? () => wait(undefined) : undefined), [root])
  useEffect(() => dispatch(openWaiting()), [dispatch, root, canChoose])
  useEffect(() => watchBusy(() => dispatch(openWaiting())), [dispatch])
}
