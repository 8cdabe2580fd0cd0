import { useEffect, useEffectEvent } from 'react'
import * as SplashScreen from 'expo-splash-screen'
import { useAppDispatch } from '@/core/store'
import { dayjs } from '@/core/dates'
import { trackEvent } from '@/ui/trackEvent'
import { resumeSession, type StartTarget } from './resumeSession'
import { StartScreen } from './StartScreen'

// Until there is something to see in its place.
void SplashScreen.preventAutoHideAsync()

/** The first thing on the screen, until it is known whether somebody is signed in on this phone. */
export function AppStartUserLoggedin({ isLoggedin }: { isLoggedin: (target: StartTarget) => void }) {
  const dispatch = useAppDispatch()
  const start = useEffectEvent(() => {
    trackEvent('app_opened', 'app_opened', dayjs().format('dddd, MMMM D, YYYY - h:m:ss'))
    SplashScreen.hide()
    void dispatch(resumeSession()).then(isLoggedin)
  })
  useEffect(() => start(), [])
  return <StartScreen />
}
