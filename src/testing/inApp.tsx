import type { ComponentType, ReactElement, ReactNode } from 'react'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { typesOf } from '@/core/actionTypes'
import { store } from '@/core/store'
import { userLogin } from '@/server/actions/signIn'
import { getFullUnitData } from '@/server/actions/unitData'
import { LayerHost } from '@/ui/layers/LayerHost'
import { interrupt, navigationRef } from '@/ui/navigation/go'
import { createBackEnd } from '../../demo/backEnd'
import { signIns } from '../../demo/residents'

/** A town of its own for a test file, new for every test, as is who is signed in: all that the app asks for comes from there. */
export function connectBackEnd() {
  const backEnd = createBackEnd()
  global.fetch = (url, init) => backEnd.fetch(new Request(url as string, init))
  beforeEach(() => {
    backEnd.reset()
    store.dispatch({ type: typesOf('GET_LOGOUT').START })
  })
  return backEnd
}

/** Signs one of the sample residents in, by first name, with the homes that belong to them. */
export async function signInAs(resident: string) {
  const { email: username, password } = signIns.find(({ name }) => name.startsWith(resident))!
  await store.dispatch(userLogin({ username, password }, 'login'))
  await store.dispatch(getFullUnitData(store.getState().user.data))
}

const App = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <NavigationContainer ref={navigationRef}>
      <LayerHost>{children}</LayerHost>
    </NavigationContainer>
  </Provider>
)

const Stack = createNativeStackNavigator()

const Screen = ({ children }: { children: ReactNode }) => (
  <App>
    <Stack.Navigator>
      <Stack.Screen name="Screen">{() => children}</Stack.Screen>
    </Stack.Navigator>
  </App>
)

/** A piece with the app around it, in no screen. */
export const renderInApp = (piece: ReactElement) => render(piece, { wrapper: App })

/** A piece that knows its screen. */
export const renderInScreen = (piece: ReactElement) => render(piece, { wrapper: Screen })

/** Opens the first of these screens; the others can be reached from there. */
export const renderScreens = (screens: Record<string, ComponentType>) =>
  renderInApp(
    <Stack.Navigator>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>,
  )

/** A notification opens the inbox, which has to be among the screens; the user then comes back. */
export async function lookAway() {
  await act(async () => interrupt('Inbox', {}))
  await act(async () => navigationRef.goBack())
}
