import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync } from 'expo-updates'

/** The service that brings new versions of the app's code without a store. Only signed ones are taken. */
export const appUpdate = {
  isAvailable: async () => isEnabled && (await checkForUpdateAsync()).isAvailable,
  /** Resolves with whether there is now something new to start into. */
  download: async () => (await fetchUpdateAsync()).isNew,
  restart: () => reloadAsync(),
}
