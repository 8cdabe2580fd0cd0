import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native'
import { routeTable, type Navigator, type RouteName } from '@/core/routes'

export const navigationRef = createNavigationContainerRef<ParamListBase>()

type State = NavigationState | PartialState<NavigationState>

/** The navigators on screen, the innermost first. */
function shown(state: State | undefined): NavigationState[] {
  if (!state?.key) return []
  return [...shown(state.routes[state.index ?? 0]?.state), state as NavigationState]
}

const tabs = ['Finance', 'More', 'Community'] as const satisfies readonly Navigator[]
const knows = (navigator: Navigator, name: RouteName) =>
  (routeTable[navigator] as readonly RouteName[]).includes(name)

const comeBackTo = (name: RouteName, params?: object) => CommonActions.navigate(name, params, { pop: true })

/** The way to a screen that only one tab holds, with the tab's first screen under it. */
function throughTab(name: RouteName, params?: object) {
  const tab = knows('MainTab', name) ? undefined : tabs.find((each) => knows(each, name))
  const nested = { screen: name, params, initial: false, pop: true }
  return tab && comeBackTo('MainTabRoute', { screen: tab, params: nested })
}

/**
 * Opens a screen by its name, from wherever the user is now: in the stack on screen that knows the name,
 * else in the tab that does. A screen that is open already comes back to the front with the new
 * parameters, and those above it close. A name that nobody has registered does nothing.
 */
export function go(name: RouteName, params?: object) {
  if (!navigationRef.isReady()) return
  const open = shown(navigationRef.getRootState())
  const home = open.find(({ routeNames }) => routeNames.includes(name))
  if (home) {
    navigationRef.dispatch({ ...comeBackTo(name, params), target: home.key })
    return
  }
  const main = open.find(({ routeNames }) => routeNames.includes('MainTabRoute'))
  const way = main && throughTab(name, params)
  if (way) navigationRef.dispatch({ ...way, target: main.key })
}
