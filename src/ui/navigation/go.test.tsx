/*
 * Runs `go` and `interrupt` against a small app: a root stack whose first screen holds two tabs,
 * one of them with a stack of its own. The tests open screens by name, then compare the names in
 * the root stack and the route in front. They show when an open screen is returned to, when a
 * second one is put above it, and what ends the wait of a covered screen.
 */
import { Text } from 'react-native'
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer, StackActions } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import type { RouteName } from '@/core/routes'
import { putLayer, removeLayer } from '../layers/layers'
import { go, interrupt, navigationRef } from './go'
import { useParams } from './useParams'

const Screen = () => <Text>{JSON.stringify(useParams())}</Text>

const Main = createNativeStackNavigator()
const Tabs = createBottomTabNavigator()
const More = createNativeStackNavigator()

const MoreStack = () => (
  <More.Navigator>
    <More.Screen name="SideMenu" component={Screen} />
    <More.Screen name="MyProfile" component={Screen} />
  </More.Navigator>
)
const MainTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Overview" component={Screen} />
    <Tabs.Screen name="More" component={MoreStack} />
  </Tabs.Navigator>
)
const App = () => (
  <NavigationContainer ref={navigationRef}>
    <Main.Navigator>
      <Main.Screen name="MainTabRoute" component={MainTabs} />
      <Main.Screen name="ServiceRequest" component={Screen} />
      <Main.Screen name="MoveOut" component={Screen} />
      <Main.Screen name="MyBookings" component={Screen} />
    </Main.Navigator>
  </NavigationContainer>
)

const open = (name: RouteName, params?: object) => act(async () => go(name, params))
const here = () => navigationRef.getCurrentRoute() as { name: string; params?: object } | undefined
/**
 * Names in the root stack only, from the bottom up; a screen inside a tab shows as MainTabRoute.
 */
const opened = () => navigationRef.getRootState()!.routes.map(({ name }) => name)

test('screens open by name from anywhere, and an open one comes back with new parameters', async () => {
  // No container is mounted yet, so the ref is not ready and the call has to pass without effect.
  go('MoveOut')
  await render(<App />)

  await open('ServiceRequest', { request_id: 1 })
  await open('MoveOut')
  expect(opened()).toEqual(['MainTabRoute', 'ServiceRequest', 'MoveOut'])
  await open('ServiceRequest', { selected: 1 })
  expect(opened()).toEqual(['MainTabRoute', 'ServiceRequest'])
  expect(here()).toMatchObject({ name: 'ServiceRequest', params: { selected: 1 } })
  // The earlier request_id is gone: new parameters replace the old ones and are not merged with
  // them.
  expect(screen.getByText('{"selected":1}')).toBeTruthy()

  await open('MyProfile', { id: 7 })
  expect(opened()).toEqual(['MainTabRoute'])
  expect(here()).toMatchObject({ name: 'MyProfile', params: { id: 7 } })
  // The profile was opened with `initial: false`, which puts the tab's first screen beneath it to
  // go back to.
  await act(async () => navigationRef.goBack())
  expect(here()?.name).toBe('SideMenu')

  await open('Bills')
  expect(here()?.name).toBe('SideMenu')
})

test('what a notification opens closes nothing, nor does the way on from there', async () => {
  await render(<App />)
  const notify = (request_id: number) => act(async () => interrupt('ServiceRequest', { request_id }))
  await open('ServiceRequest')
  await open('MoveOut')
  await notify(1)
  await notify(2)
  expect(opened()).toEqual(['MainTabRoute', 'ServiceRequest', 'MoveOut', 'ServiceRequest'])
  expect(here()?.params).toEqual({ request_id: 2 })

  // The first MoveOut still waits, so this opens a second one as the fifth screen. ServiceRequest
  // then comes back by closing that second one alone.
  await open('MoveOut')
  await open('ServiceRequest', { selected: 1 })
  expect(opened()).toEqual(['MainTabRoute', 'ServiceRequest', 'MoveOut', 'ServiceRequest'])
})

test('a form waits for the user’s return, also when the notification’s own screen has closed', async () => {
  await render(<App />)
  await open('MoveOut')
  await act(async () => interrupt('MyBookings', {}))
  const { key: source } = navigationRef.getCurrentRoute()!
  await open('ServiceRequest')
  const target = navigationRef.getRootState()!.key
  // Takes MyBookings out from beneath ServiceRequest by its key, as `useClose` does. The mark lies
  // on the covered MoveOut, so it outlasts this.
  await act(async () => navigationRef.dispatch({ ...StackActions.pop(), source, target }))
  await open('MoveOut')
  expect(opened()).toEqual(['MainTabRoute', 'MoveOut', 'ServiceRequest', 'MoveOut'])

  // Back on the first MoveOut, going on from it ends its wait, so the last call may return to it.
  await act(async () => navigationRef.dispatch(StackActions.pop(2)))
  await open('ServiceRequest')
  await open('MoveOut')
  expect(opened()).toEqual(['MainTabRoute', 'MoveOut'])
})

test.each([
  ['its sheet', [1], 1],
  ['what is being written over its sheet', [1, 2], 2],
])('more news of the same booking finds %s, and closes nothing', async (_, layers, screens) => {
  await render(<App />)
  const notify = () => act(async () => interrupt('MyBookings', { request_id: 1 }))
  await notify()
  for (const id of layers) putLayer({ id, node: null, onBack: jest.fn(), screen: 'in front' })
  await notify()
  // Taken away before the check, so that a failing one leaves no layers to the next case.
  layers.forEach(removeLayer)
  expect(opened().slice(1)).toHaveLength(screens)
})
