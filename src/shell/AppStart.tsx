/*
 * Asks the server for the session once on mounting and moves to the main stack when either the
 * store holds communities or the reply is no failure. Until then the start screen stands, with a
 * retry dialog over it after a failure. Each time the app becomes active again, the units are
 * asked for anew.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { AppState } from 'react-native'
import { useAppDispatch, useAppState } from '@/core/store'
import { isFailure } from '@/server/request'
import { ConfirmationModal } from '@/ui/dialogs/ConfirmationModal'
import { AuthNavigation } from './AuthNavigation'
import { MainTabRoute } from './MainTabRoute'
import { ScreenStack } from './ScreenStack'
import { openSession, retryUnits } from './session'
import { StartScreen } from './StartScreen'
import { useWithoutBills } from './useWithoutBills'

/**
 * The main screens. They open at once on the units that the phone knows, else when the server has answered;
 * a user without any unit gets in as well.
 */
export default function AppStart() {
  const dispatch = useAppDispatch()
  // An empty list counts as known; only undefined makes the user wait.
  const knowsHome = useAppState(({ sessions }) => sessions.masterData.communities !== undefined)
  const [state, setState] = useState<'loading' | 'answered' | 'failed'>('loading')
  const withoutBills = useWithoutBills()

  const open = () =>
    dispatch(openSession()).then(({ reply }) => setState(isFailure(reply) ? 'failed' : 'answered'))
  // Going back to 'loading' first hides the dialog, so that a second failure can show it again.
  const retry = () => {
    setState('loading')
    void open()
  }
  const start = useEffectEvent(open)
  useEffect(() => void start(), [])
  useEffect(() => {
    const watch = AppState.addEventListener('change', (now) => now === 'active' && dispatch(retryUnits()))
    return () => watch.remove()
  }, [dispatch])

  // This comes before any look at 'failed', so a failed opening stays unseen by whoever has
  // communities in the store.
  if (knowsHome || state === 'answered')
    return <ScreenStack of="MainTab" own={{ MainTabRoute, Auth: AuthNavigation }} without={withoutBills} />
  return (
    <StartScreen>
      <ConfirmationModal
        isVisible={state === 'failed'}
        closeModal={retry}
        modalTitle="Please check your internet connection and try again."
        buttonTitle1="Retry"
        onYesTapped={retry}
      />
    </StartScreen>
  )
}
