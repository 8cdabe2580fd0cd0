import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native'
import { isSameBody } from '@/core/records'
import { routeTable, type Navigator, type RouteName } from '@/core/routes'
import { getLayers } from '../layers/layers'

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

/** The way to a screen that only one tab holds, with the tab's first screen under it. */
function throughTab(name: RouteName, params?: object) {
  const tab = knows('MainTab', name) ? undefined : tabs.find((each) => knows(each, name))
  const nested = { screen: name, params, initial: false, pop: true }
  return tab && CommonActions.navigate('MainTabRoute', { screen: tab, params: nested }, { pop: true })
}

/** The stack on screen that knows the name. */
const stackFor = (name: RouteName) =>
  shown(navigationRef.getRootState()).find(({ routeNames }) => routeNames.includes(name))

/** The keys of the screens that something from outside has covered. They wait for the user's return. */
const interrupted = new Set<string>()

const topOf = ({ routes, index }: NavigationState) => routes[index]!.key

/** Whether coming back to the open screen of this name would close or replace what the user had begun. */
function isInterrupted({ routes }: NavigationState, name: RouteName) {
  const place = routes.map((route) => route.name).lastIndexOf(name)
  return place >= 0 && routes.slice(place).some(({ key }) => interrupted.has(key))
}

/**
 * Opens a screen by its name, from wherever the user is now: in the stack on screen that knows the name,
 * else in the tab that does. A screen that is open already comes back to the front with the new
 * parameters, and those above it close. A name that nobody has registered does nothing.
 */
export function go(name: RouteName, params?: object) {
  if (!navigationRef.isReady()) return
  const home = stackFor(name)
  if (home) {
    // Whoever goes on from a screen has returned to it.
    interrupted.delete(topOf(home))
    const pop = !isInterrupted(home, name)
    navigationRef.dispatch({ ...CommonActions.navigate(name, params, { pop }), target: home.key })
    return
  }
  const main = stackFor('MainTabRoute')
  const way = main && throughTab(name, params)
  if (way) navigationRef.dispatch({ ...way, target: main.key })
}

/** Opens a screen above whatever is open: nothing closes, and what lies beneath waits for the user's return. */
export function openAbove(name: RouteName, params?: object) {
  const home = stackFor(name)
  if (!home) return go(name, params)
  interrupted.add(topOf(home))
  navigationRef.dispatch({ ...StackActions.push(name, params), target: home.key })
}

/**
 * Opens a screen for a notification or a link, above whatever is open. The screen in front takes the news itself,
 * unless it has more open than the sheet about that very thing.
 */
export function interrupt(name: RouteName, params: object) {
  const front = navigationRef.getCurrentRoute()
  const isFree = getLayers().length <= (isSameBody(front?.params, params) ? 1 : 0)
  if (front?.name === name && isFree) go(name, params)
  else openAbove(name, params)
}
