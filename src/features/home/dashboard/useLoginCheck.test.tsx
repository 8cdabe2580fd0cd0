import { reloadAppAsync } from 'expo'
import { waitFor } from '@testing-library/react-native'
import { persistConfig } from '@/core/persistence'
import { restored } from '@/core/store'
import { getText, unitsEntry } from '@/server/session/phoneStorage'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { useLoginCheck } from './useLoginCheck'

jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: jest.fn() }))

const mockFiles = new Map<string, string>()
jest.mock('@/platform/fileStorage', () => {
  // A phone takes its time, and does one thing after the other.
  let turns = Promise.resolve()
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

const daniel = { id_user: '1002', email: 'daniel@example.com' }

test('the app starts anew as another account without a trace of the former homes', async () => {
  backEnd.faults.next('loginsetforuser', { body: { status: 'success', data: daniel } })
  const kept = jest.fn()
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
