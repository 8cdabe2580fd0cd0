import { Linking } from 'react-native'

/** Hears every link that another app opens in this one, until the returned function is called. */
export function onIncomingLink(hear: (address: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => hear(url))
  return () => subscription.remove()
}
