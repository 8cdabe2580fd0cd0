/*
 * Drives openTarget and useWaitingTarget through the app's store and a small navigator, to show
 * when a wished-for screen opens. Roots swaps Auth for MainTab as the user signs in, just the
 * change that a waiting target depends on. The helpers below dispatch the same actions as the app,
 * and each screen of interest draws one text to look for.
 */
import { Text } from 'react-native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, screen, waitFor } from '@testing-library/react-native'
import { routeTable } from '@/core/routes'
import { store, useAppState } from '@/core/store'
import { userLogin } from '@/server/actions/signIn'
import { connectBackEnd, renderInApp } from '@/testing/inApp'
import { navigationRef } from '@/ui/navigation/go'
import AppStart from '../AppStart'
import { AuthNavigation } from '../AuthNavigation'
import { ScreensContext, type EveryScreen } from '../screens'
import { closeSession, finishSignIn } from '../session'
import { linkedTarget, notifiedTarget } from './targets'
import { openTarget, useWaitingTarget } from './waiting'

// Jest lifts these calls above the imports, so the modules imported above already receive the
// mocks.
jest.mock('@/platform/attribution', () => ({ logMilestone: jest.fn() }))
jest.mock('@/platform/pushNotifications', () => ({
  registerForPushNotificationsAsync: async () => 'phone',
}))

connectBackEnd()
/**
 * Each name in the route table gets an empty screen, so going to it does not fail. The four named
 * after the spread must stay behind it, since they replace their empty versions with a visible
 * text.
 */
const screens = {
  ...Object.fromEntries(
    Object.values(routeTable).flatMap((names) => names.map((name) => [name, () => null])),
  ),
  Login: () => <Text>Please sign in</Text>,
  VisitorQrCode: () => <Text>The code</Text>,
  Overview: () => <Text>Good morning</Text>,
  ReportAnIssue: () => <Text>The issue</Text>,
}
const Root = createNativeStackNavigator()
/**
 * The hook runs above the navigator, so it outlives the swap of roots and can see MainTab arrive.
 */
function Roots() {
  useWaitingTarget()
  const isSignedIn = useAppState(({ user }) => Boolean(user.data.email))
  return (
    <Root.Navigator>
      {isSignedIn ? (
        <Root.Screen name="MainTab" component={AppStart} />
      ) : (
        <Root.Screen name="Auth" component={AuthNavigation} />
      )}
    </Root.Navigator>
  )
}
const start = () =>
  renderInApp(
    <ScreensContext value={screens as unknown as EveryScreen}>
      <Roots />
    </ScreensContext>,
  )

/**
 * The reply of userLogin is handed to finishSignIn inside one act, so the tests go on after both
 * steps.
 */
const signIn = () =>
  act(async () => {
    const body = { username: 'mariam@example.com', password: 'marina1' }
    const { reply } = await store.dispatch(userLogin(body, 'login'))
    store.dispatch(finishSignIn(reply))
  })
const signOut = () => act(() => store.dispatch(closeSession()))
const follow = (link: string) => act(async () => store.dispatch(openTarget(linkedTarget(link))))
const tap = (payload: object) => act(async () => store.dispatch(openTarget(notifiedTarget(payload))))
const see = (text: string) => waitFor(() => screen.getByText(text))
/**
 * The ids of the units in the current selection: three after a plain sign-in in these tests, one
 * after a notification that names a unit.
 */
const chosen = () => store.getState().sessions.filteredData.units?.map(({ id_property }) => id_property)

test('what was asked for before the sign-in opens after it, once, with its unit', async () => {
  // Nothing is mounted yet, so this wish can only wait. The issue tapped below replaces it, and
  // the inbox does not open.
  store.dispatch(openTarget(linkedTarget('keldra://app/inbox/1/8')))
  await start()
  await tap({ type: 'issue', id: 501, id_unit: 1222 })
  await see('Please sign in')

  // MainTab takes the place of Auth and the units arrive, which lets the waiting issue open.
  await signIn()
  await see('The issue')
  expect(navigationRef.getCurrentRoute()).toMatchObject({ params: { request_id: 501 } })
  // The notification gave the unit as the number 1222, while the chosen record holds it as text.
  expect(chosen()).toEqual(['1222'])

  // A second sign-in proves that the wish was used up: the first screen appears and all three
  // units are selected.
  await signOut()
  await see('Please sign in')
  await signIn()
  await see('Good morning')
  expect(chosen()).toHaveLength(3)

  // With the main screens standing, a tap opens its screen without a sign-in and narrows the
  // selection from three units to one.
  await tap({ type: 'issue', id: 502, id_unit: 2712 })
  await see('The issue')
  expect(chosen()).toEqual(['2712'])
  await signOut()
})

// Nobody signs in here: a public target needs just a root that is ready, and Auth will do.
test('a page opens for everybody', async () => {
  await start()
  await follow('https://homedesk.invalid/qrcodegen/abc')
  await see('The code')
})
