import { useState } from 'react'
import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { theme } from '@/core/theme'
import { LayerHost } from '@/ui/layers/LayerHost'
import { navigationRef } from '@/ui/navigation/go'
import { AppStartUserLoggedin } from './AppStartUserLoggedin'
import { RouteSwitch } from './RouteSwitch'
import { shellScreens } from './routes'
import { ScreensContext, type Screens } from './screens'

const look = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: theme.colors.white } }

/** The app around the screens: it starts, knows who is signed in, and opens screens by their names. */
export function Shell({ screens }: { screens: Screens }) {
  const [hasStarted, setHasStarted] = useState(false)
  return (
    <ScreensContext value={{ ...shellScreens, ...screens }}>
      <NavigationContainer ref={navigationRef} theme={look} documentTitle={{ enabled: false }}>
        <LayerHost>
          {hasStarted ? <RouteSwitch /> : <AppStartUserLoggedin isLoggedin={() => setHasStarted(true)} />}
        </LayerHost>
      </NavigationContainer>
    </ScreensContext>
  )
}
