/*
 * Runs updateApp against a mocked update service and checks how often it downloads and restarts,
 * and in what order the notice is shown and hidden. Each row supplies its own check and download.
 */
import { appUpdate } from '@/platform/appUpdate'
import { updateApp } from './updateApp'

jest.mock('@/platform/appUpdate', () => ({
  appUpdate: { isAvailable: jest.fn(), download: jest.fn(), restart: jest.fn() },
}))
const service = jest.mocked(appUpdate)
const notice = jest.fn()

beforeEach(() => {
  // The fake clock also moves Date.now(), by which updateApp measures how long the check took.
  jest.useFakeTimers()
  jest.spyOn(console, 'warn').mockImplementation()
  jest.clearAllMocks()
})

const hang = () => new Promise<boolean>(() => undefined)
/**
 * Five seconds is more than the three after which the app counts as in use, so the code is
 * downloaded without notice or restart.
 */
const late = () => new Promise<boolean>((found) => setTimeout(() => found(true), 5_000))
test.each([
  ['nothing new', async () => false, async () => true, [], 0, 0],
  ['an update', async () => true, async () => true, [[true], [false]], 1, 1],
  ['an update found when the app is in use', late, async () => true, [], 1, 0],
  [
    'a download that breaks off',
    async () => true,
    () => Promise.reject(new Error('lost')),
    [[true], [false]],
    1,
    0,
  ],
  ['a download without end', async () => true, hang, [[true], [false]], 1, 0],
])('%s', async (_, check, download, notices, downloads, restarts) => {
  service.isAvailable.mockImplementation(check)
  service.download.mockImplementation(download)
  const updating = updateApp(notice)
  // One minute is exactly the patience of updateApp, so even the download that never ends is given
  // up and the notice hidden.
  await jest.advanceTimersByTimeAsync(60_000)
  await updating
  expect(service.download).toHaveBeenCalledTimes(downloads)
  expect(service.restart).toHaveBeenCalledTimes(restarts)
  expect(notice.mock.calls).toEqual(notices)
})
