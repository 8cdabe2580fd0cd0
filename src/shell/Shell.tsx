/*
 * Provides the table of screens and the navigation container, and shows the start component until
 * that reports back; then RouteSwitch takes its place for good. CommonComponent runs beside them
 * from the beginning, in a boundary that draws nothing if it breaks.
 */
import { useEffect, useLayoutEffect, useState } from 'react'
import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { StatusBar } from 'expo-status-bar'
import { settings } from '@/core/settings'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { startAnalytics } from '@/platform/analytics'
import { startAttribution } from '@/platform/attribution'
import { listenToBackButton } from '@/platform/backButton'
import { Boundary } from '@/ui/Boundary'
import { LayerHost } from '@/ui/layers/LayerHost'
import { navigationRef } from '@/ui/navigation/go'
import { AppStartUserLoggedin } from './AppStartUserLoggedin'
import { CommonComponent } from './CommonComponent'
import { laterScreens } from './laterScreens'
import { rootFor, RouteSwitch } from './RouteSwitch'
import { shellScreens, type FeatureScreens } from './routes'
import { ScreensContext } from './screens'

const look = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: theme.colors.white } }

/**
 * Tells its caller whether it went back. The question comes before the step: on the second of two
 * screens the answer must be true, though after going back it would be false.
 */
function leaveScreen() {
  const canLeave = navigationRef.canGoBack()
  if (canLeave) navigationRef.goBack()
  return canLeave
}

/** The app around the screens: it starts, knows who is signed in, and opens screens by their names. */
export function Shell({ loadFeatures }: { loadFeatures: () => Promise<FeatureScreens> }) {
  // Built once, so each screen remains the same component type; a new table on every render would
  // unmount whatever is open. The shell's own screens are spread last and so win over later ones
  // of the same name.
  const [screens] = useState(() => ({ ...laterScreens(loadFeatures), ...shellScreens }))
  const [hasStarted, setHasStarted] = useState(false)
  // Before any screen has something to report.
  useLayoutEffect(() => {
    // Without a key analytics stays off, while attribution starts either way.
    const { key, host } = settings.analytics
    if (key) startAnalytics(key, host)
    startAttribution(settings.attribution.app)
  }, [])
  useEffect(() => listenToBackButton(leaveScreen), [])

  // Fetched beside the main screens rather than after them. If it fails, the first screen asks again and says so.
  const isSignedIn = useAppState(({ user }) => rootFor(user) !== 'Auth')
  // The root with the code screen counts as signed in here too. The caller should pass the same
  // loadFeatures each time, else this runs again on every render.
  useEffect(() => {
    if (isSignedIn) loadFeatures().catch(() => undefined)
  }, [isSignedIn, loadFeatures])

  return (
    <ScreensContext value={screens}>
      <StatusBar style="dark" />
      <NavigationContainer ref={navigationRef} theme={look} documentTitle={{ enabled: false }}>
        <LayerHost>
          {hasStarted ? <RouteSwitch /> : <AppStartUserLoggedin isLoggedin={() => setHasStarted(true)} />}
        </LayerHost>
        <Boundary otherwise={() => null}>
          <CommonComponent />
        </Boundary>
      </NavigationContainer>
    </ScreensContext>
  )
}
