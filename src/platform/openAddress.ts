import { Linking } from 'react-native'

/** Hands an address to the system, which opens it in the app registered for it. */
export const openAddress = (address: string): Promise<unknown> => Linking.openURL(address)
