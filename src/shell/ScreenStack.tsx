import { Suspense, type ReactNode } from 'react'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { routeTable, type Navigator, type RouteName } from '@/core/routes'
import type { Fields } from '@/core/records'
import { ScreenBoundary } from '@/ui/Boundary'
import { Fetching } from './Fetching'
import { useScreens, type Screens } from './screens'

const Stack = createNativeStackNavigator()

/** A screen's code arrives when the screen is first opened; until then something else stands in its place. */
export const layoutWith = (standIn: ReactNode) =>
  function Layout({ children }: { children: ReactNode }) {
    return (
      <ScreenBoundary>
        <Suspense fallback={standIn}>{children}</Suspense>
      </ScreenBoundary>
    )
  }
export const screenLayout = layoutWith(<Fetching />)

interface ScreenStackProps {
  /** The navigator whose screens these are. */
  of: Navigator
  without?: readonly RouteName[]
  /** Screens that the shell itself draws under some of the names. */
  own?: Screens
  /** What the first screen is opened with. */
  params?: Fields
  layout?: typeof screenLayout
}

/** A stack of all the screens that the route table gives a navigator. Each draws its own header. */
export function ScreenStack({ of, without = [], own, params, layout = screenLayout }: ScreenStackProps) {
  const screens: Screens = { ...useScreens(), ...own }
  const names = (routeTable[of] as readonly RouteName[]).filter((name) => !without.includes(name))
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={layout}>
      {names.map((name, i) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screens[name]!}
          initialParams={i === 0 ? params : undefined}
        />
      ))}
    </Stack.Navigator>
  )
}
