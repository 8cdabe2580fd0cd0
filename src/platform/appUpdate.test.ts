/*
 * Checks that appUpdate reports new code and a rollback to the embedded code alike, both when
 * asking and when downloading.
 */
import { checkForUpdateAsync, fetchUpdateAsync } from 'expo-updates'
import { appUpdate } from './appUpdate'

// With isEnabled false, isAvailable would answer false without calling the mocked check.
jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
}))

test.each([
  ['nothing new', false, false, false],
  ['new code', true, false, true],
  ['an update that was taken back', false, true, true],
])('%s', async (_, isNew, isRollBackToEmbedded, isTaken) => {
  jest.mocked(checkForUpdateAsync).mockResolvedValue({ isAvailable: isNew, isRollBackToEmbedded } as never)
  jest.mocked(fetchUpdateAsync).mockResolvedValue({ isNew, isRollBackToEmbedded } as never)
  expect([await appUpdate.isAvailable(), await appUpdate.download()]).toEqual([isTaken, isTaken])
})
