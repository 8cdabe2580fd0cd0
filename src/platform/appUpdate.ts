import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync } from 'expo-updates'

/**
 * The service that brings new versions of the app's code without a store. Only signed ones are taken.
 * It takes a bad one back by sending the app to the code that it was installed with, which counts as new too.
 */
export const appUpdate = {
  async isAvailable() {
    if (!isEnabled) return false
    const { isAvailable, isRollBackToEmbedded } = await checkForUpdateAsync()
    return isAvailable || isRollBackToEmbedded
  },
  /** Resolves with whether there is now something new to start into. */
  async download() {
    const { isNew, isRollBackToEmbedded } = await fetchUpdateAsync()
    return isNew || isRollBackToEmbedded
  },
  restart: () => reloadAsync(),
}
