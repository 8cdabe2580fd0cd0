import { Linking } from 'react-native'
import { onIncomingLink } from './onIncomingLink'

/** Hears the link that started the app, and every further one. */
export function listenToLinks(open: (link: string) => void) {
  void Linking.getInitialURL().then((link) => link && open(link))
  return onIncomingLink(open)
}
