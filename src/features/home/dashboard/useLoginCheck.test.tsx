/*
 * Runs useLoginCheck inside the app against a back end whose next loginsetforuser answer each test
 * sets beforehand. Overview is a bare screen that only calls the hook, so mounting it sends the
 * question. The first test follows a change of account up to the restart, the second checks that
 * the outcome is held back while a payment page is open.
 */
import { reloadAppAsync } from 'expo'
import { act, screen, waitFor } from '@testing-library/react-native'
import { persistConfig } from '@/core/persistence'
import { restored, store } from '@/core/store'
import { getText, unitsEntry } from '@/server/session/phoneStorage'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { getLayers, removeLayer } from '@/ui/layers/layers'
import { go, navigationRef } from '@/ui/navigation/go'
import { useLoginCheck } from './useLoginCheck'

jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: jest.fn() }))

/**
 * The name has to start with "mock": Jest moves the jest.mock call above this line and lets its
 * factory use only such outside variables.
 */
const mockFiles = new Map<string, string>()
jest.mock('@/platform/fileStorage', () => {
  // A phone takes its time, and does one thing after the other.
  let turns = Promise.resolve()
  // Chains each read or write behind the one before and adds 5 ms, so a restart that did not wait
  // for its writes would still find the old text in mockFiles.
  const inTurn = (work: () => unknown) => {
    const done = turns.then(() => new Promise((ready) => setTimeout(ready, 5))).then(work)
    turns = done.then(() => undefined)
    return done
  }
  const getItem = (key: string) => inTurn(() => mockFiles.get(key) ?? null)
  const setItem = (key: string, text: string) => inTurn(() => void mockFiles.set(key, text))
  return { fileStorage: { getItem, setItem } }
})

const backEnd = connectBackEnd()

function Overview() {
  useLoginCheck()
  return null
}

beforeEach(() => {
  jest.mocked(reloadAppAsync).mockReset()
  for (const { id } of getLayers()) removeLayer(id)
})

const daniel = { id_user: '1002', email: 'daniel@example.com' }

test('the app starts anew as another account without a trace of the former homes', async () => {
  backEnd.faults.next('loginsetforuser', { body: { status: 'success', data: daniel } })
  const kept = jest.fn()
  // Takes the persisted text at the very moment of the restart, so that what is written later
  // cannot make the test pass.
  jest.mocked(reloadAppAsync).mockImplementation(async () => kept(mockFiles.get(persistConfig.key)))
  await restored
  await signInAs('Mariam')
  await renderScreens({ Overview })
  await waitFor(() => expect(kept).toHaveBeenCalled())

  const { user, sessions } = JSON.parse(kept.mock.lastCall![0])
  expect(user.data).toMatchObject(daniel)
  expect(sessions).toMatchObject({ masterData: {}, filteredData: {}, unitPrecinct: {} })
  expect(JSON.stringify(sessions)).not.toContain('A-1204')
  expect(await getText(unitsEntry)).toBeNull()
})

test.each([
  ['a sign-in that has ended', { status: 'fail' }],
  ['another account', { status: 'success', data: daniel }],
])('%s waits until a payment is over', async (_, body) => {
  const isInterrupted = () =>
    screen.queryByText('Session Expired') !== null || jest.mocked(reloadAppAsync).mock.calls.length > 0
  backEnd.faults.next('loginsetforuser', { body })
  await signInAs('Mariam')
  // The question is asked as the card page opens, so that no answer can come before.
  await renderScreens({ Home: () => null, GenrelPayment: Overview })
  await act(async () => go('GenrelPayment'))
  // Leaves 100 ms for the answer to arrive, so that the checks below see an outcome held back and
  // not one still on its way.
  await act(() => new Promise((answered) => setTimeout(answered, 100)))
  expect(isInterrupted()).toBe(false)
  expect(store.getState().user.data.email).toBe('mariam@example.com')

  await act(async () => navigationRef.goBack())
  await waitFor(() => expect(isInterrupted()).toBe(true))
})
