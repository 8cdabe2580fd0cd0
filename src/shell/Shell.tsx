import { lazy, Suspense, useEffect, useLayoutEffect, useState } from 'react'
import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { StatusBar } from 'expo-status-bar'
import { settings } from '@/core/settings'
import { theme } from '@/core/theme'
import { startAnalytics } from '@/platform/analytics'
import { startAttribution } from '@/platform/attribution'
import { listenToBackButton } from '@/platform/backButton'
import { Boundary } from '@/ui/Boundary'
import { LayerHost } from '@/ui/layers/LayerHost'
import { navigationRef } from '@/ui/navigation/go'
import { AppStartUserLoggedin } from './AppStartUserLoggedin'
import { RouteSwitch } from './RouteSwitch'
import { shellScreens } from './routes'
import { ScreensContext, type Screens } from './screens'

const CommonComponent = lazy(() => import('./CommonComponent'))

const look = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: theme.colors.white } }

function leaveScreen() {
  const canLeave = navigationRef.canGoBack()
  if (canLeave) navigationRef.goBack()
  return canLeave
}

/** The app around the screens: it starts, knows who is signed in, and opens screens by their names. */
export function Shell({ screens }: { screens: Screens }) {
  const [hasStarted, setHasStarted] = useState(false)
  // Before any screen has something to report.
  useLayoutEffect(() => {
    const { key, host } = settings.analytics
    if (key) startAnalytics(key, host)
    startAttribution(settings.attribution.app)
  }, [])
  useEffect(() => listenToBackButton(leaveScreen), [])
  return (
    <ScreensContext value={{ ...shellScreens, ...screens }}>
      <StatusBar style="dark" />
      <NavigationContainer ref={navigationRef} theme={look} documentTitle={{ enabled: false }}>
        <LayerHost>
          {hasStarted ? <RouteSwitch /> : <AppStartUserLoggedin isLoggedin={() => setHasStarted(true)} />}
        </LayerHost>
        <Boundary otherwise={() => null}>
          <Suspense fallback={null}>
            <CommonComponent />
          </Suspense>
        </Boundary>
      </NavigationContainer>
    </ScreensContext>
  )
}
