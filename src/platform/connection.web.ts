import type { Connection } from './connection'

/** A browser knows only whether there is a network at all. */
export function watchConnection(hear: (connection: Connection) => void) {
  const tell = () => hear({ isConnected: navigator.onLine, isReachable: navigator.onLine })
  const events = ['online', 'offline']
  for (const event of events) window.addEventListener(event, tell)
  return () => {
    for (const event of events) window.removeEventListener(event, tell)
  }
}
