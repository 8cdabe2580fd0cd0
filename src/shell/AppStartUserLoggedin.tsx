import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import * as SplashScreen from 'expo-splash-screen'
import type { Dispatch } from '@/core/store'
import { dayjs } from '@/core/dates'
import { trackEvent } from '@/ui/trackEvent'
import { resumeSession, type StartTarget } from './resumeSession'
import { StartScreen } from './StartScreen'

/** The first thing on the screen, until it is known whether somebody is signed in on this phone. */
export function AppStartUserLoggedin({ isLoggedin }: { isLoggedin: (target: StartTarget) => void }) {
  const dispatch = useDispatch<Dispatch>()
  const start = useEffectEvent(() => {
    trackEvent('app_opened', 'app_opened', dayjs().format('dddd, MMMM D, YYYY - h:m:ss'))
    SplashScreen.hide()
    void dispatch(resumeSession()).then(isLoggedin)
  })
  useEffect(() => start(), [])
  return <StartScreen />
}
