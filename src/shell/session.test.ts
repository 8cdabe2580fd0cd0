import AsyncStorage from '@react-native-async-storage/async-storage'
import { store } from '@/core/store'
import { userLogin } from '@/server/actions/signIn'
import { getUserData } from '@/server/actions/storedRecord'
import { forget, unitsEntry, userEntry } from '@/server/session/phoneStorage'
import { connectBackEnd } from '@/testing/inApp'
import { resumeSession } from './resumeSession'
import { rootFor } from './RouteSwitch'
import { closeSession, finishSignIn, openSession } from './session'

const backEnd = connectBackEnd()
const act = store.dispatch
const root = () => rootFor(store.getState().user)
/** What nobody waits for has arrived a moment later. */
const sent = async (ending: string) => {
  await new Promise((done) => setTimeout(done, 20))
  return backEnd.sent(ending)
}

beforeEach(() => AsyncStorage.clear())

const signIn = async (username: string, password: string) => {
  const { reply } = await act(userLogin({ username, password, logic_source: 'ios' }, 'login'))
  act(finishSignIn(reply, username))
  return reply
}

test('a sign-in lasts over restarts until the user signs out, which a failing storage cannot prevent', async () => {
  await signIn('mariam@example.com', 'marina1')
  expect(root()).toBe('MainTab')
  await act(openSession())
  const { units } = store.getState().sessions.masterData
  const id_unit = units!.map(({ id_property }) => String(id_property))
  expect(id_unit).toHaveLength(3)
  expect(await sent('forPMunitCheck')).toEqual([expect.objectContaining({ id_unit })])

  expect(await act(resumeSession())).toBe('MainTabRoute')

  jest.mocked(AsyncStorage.removeItem).mockRejectedValueOnce(new Error('full'))
  await act(closeSession())
  expect(root()).toBe('Auth')
  expect(store.getState().sessions.masterData).toEqual({})
  await forget(userEntry, unitsEntry)
  expect(await act(resumeSession())).toBe('Auth')
})

test('who was asked for a code signs in again after a restart', async () => {
  await signIn('omar@example.com', 'marina4')
  expect(root()).toBe('OtpVerificationScreen')
  expect(await act(getUserData())).toMatchObject({ otp: null })
  expect(await act(resumeSession())).toBe('Auth')
  expect(root()).toBe('Auth')
})

test('a damaged record is nobody: the server hears of it and sign-in shows', async () => {
  await AsyncStorage.setItem(userEntry, '[1,2')
  expect(await act(resumeSession())).toBe('Auth')
  expect(await sent('logout')).toHaveLength(2)
})
