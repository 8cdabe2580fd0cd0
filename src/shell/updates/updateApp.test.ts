import { appUpdate } from '@/platform/appUpdate'
import { updateApp } from './updateApp'

jest.mock('@/platform/appUpdate', () => ({
  appUpdate: { isAvailable: jest.fn(), download: jest.fn(), restart: jest.fn() },
}))
const service = jest.mocked(appUpdate)
const notice = jest.fn()

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'warn').mockImplementation()
  jest.clearAllMocks()
})

const hang = () => new Promise<boolean>(() => undefined)
test.each([
  ['nothing new', false, async () => true, [], 0],
  ['an update', true, async () => true, [[true], [false]], 1],
  ['a download that breaks off', true, () => Promise.reject(new Error('lost')), [[true], [false]], 0],
  ['a download without end', true, hang, [[true], [false]], 0],
])('%s', async (_, isAvailable, download, notices, restarts) => {
  service.isAvailable.mockResolvedValue(isAvailable)
  service.download.mockImplementation(download)
  const updating = updateApp(notice)
  await jest.advanceTimersByTimeAsync(60_000)
  await updating
  expect(service.restart).toHaveBeenCalledTimes(restarts)
  expect(notice.mock.calls).toEqual(notices)
})
