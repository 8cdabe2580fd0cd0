import type { PushListeners } from './pushNotifications'

/** A browser tab is reached by its own events, so any name will do. */
export const registerForPushNotificationsAsync = (_projectId: string) => Promise.resolve('browser')

/**
 * No push reaches a tab either, so the page plays one:
 * dispatchEvent(new CustomEvent('push', { detail: { tapped: true, data: { type: 'inbox', id: 7 } } }))
 */
export function listenToPushNotifications({ onTap, onArrive }: PushListeners) {
  const hear = (event: Event) => {
    const { tapped, data } = (event as CustomEvent).detail
    if (tapped) onTap(data)
    else onArrive(data)
  }
  window.addEventListener('push', hear)
  return () => window.removeEventListener('push', hear)
}
