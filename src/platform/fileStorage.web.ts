import AsyncStorage from '@react-native-async-storage/async-storage'

/** A browser has no document folder; its own storage keeps the same texts under the same keys. */
export const fileStorage = AsyncStorage
