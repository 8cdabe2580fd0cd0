import { Suspense, type ComponentType, type ReactNode } from 'react'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { routeTable, type Navigator, type RouteName } from '@/core/routes'
import type { Fields } from '@/core/records'
import { Loader } from '@/ui/Loader'
import { NotBuilt } from './NotBuilt'
import { ScreenBoundary } from './ScreenBoundary'
import { useScreens } from './screens'

const Stack = createNativeStackNavigator()

/** A screen's code arrives when the screen is first opened. */
export const screenLayout = ({ children }: { children: ReactNode }) => (
  <ScreenBoundary>
    <Suspense fallback={<Loader />}>{children}</Suspense>
  </ScreenBoundary>
)

interface ScreenStackProps {
  /** The navigator whose screens these are. */
  of: Navigator
  without?: readonly RouteName[]
  /** Screens that the shell itself draws under some of the names. */
  own?: { [Name in RouteName]?: ComponentType }
  /** What the first screen is opened with. */
  params?: Fields
}

/** A stack of all the screens that the route table gives a navigator. Each draws its own header. */
export function ScreenStack({ of, without = [], own, params }: ScreenStackProps) {
  const screens = { ...useScreens(), ...own }
  const names = (routeTable[of] as readonly RouteName[]).filter((name) => !without.includes(name))
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={screenLayout}>
      {names.map((name, i) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screens[name] ?? NotBuilt}
          initialParams={i === 0 ? params : undefined}
        />
      ))}
    </Stack.Navigator>
  )
}
