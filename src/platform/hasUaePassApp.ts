import { Linking } from 'react-native'

/** Whether the UAE PASS app is on this phone. */
export const hasUaePassApp = (): Promise<boolean> => Linking.canOpenURL('uaepass://').catch(() => false)
