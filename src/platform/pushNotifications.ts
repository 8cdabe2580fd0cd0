import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  AndroidImportance,
  clearLastNotificationResponse,
  getExpoPushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  requestPermissionsAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  type Notification,
} from 'expo-notifications'
import { Platform } from 'react-native'

/** Asks for the right to notify, and gives the address under which this phone is reached. */
export async function registerForPushNotificationsAsync(projectId: string): Promise<string> {
  if (Platform.OS === 'android')
    await setNotificationChannelAsync('default', {
      name: 'default',
      importance: AndroidImportance.MAX,
      vibrationPattern: [0, 250, 250, 250],
    })
  const held = await getPermissionsAsync()
  const { granted } = held.granted ? held : await requestPermissionsAsync()
  if (!granted) console.warn('notification permission error!')
  return (await getExpoPushTokenAsync({ projectId })).data
}

export interface PushListeners {
  /** The user tapped a notification, perhaps before the app was running. */
  onTap: (data: Record<string, unknown>) => void
  /** One arrived while the app is open. */
  onArrive: (data: Record<string, unknown>) => void
}

/** Notifications without data have nothing to say to the app. The system shows none while the app is open. */
export function listenToPushNotifications({ onTap, onArrive }: PushListeners) {
  const tell = (listener: typeof onTap, { request }: Notification) => {
    const { data } = request.content
    if (data && Object.keys(data).length) listener(data)
  }
  // The system keeps the last tap until it is cleared: taking it from there alone hears each one once.
  const takeTap = () => {
    const tapped = getLastNotificationResponse()
    clearLastNotificationResponse()
    if (tapped) tell(onTap, tapped.notification)
  }
  const silent = {
    shouldShowBanner: false,
    shouldShowList: false,
    shouldPlaySound: false,
    shouldSetBadge: false,
  }
  setNotificationHandler({ handleNotification: async () => silent })
  const subscriptions = [
    addNotificationResponseReceivedListener(takeTap),
    addNotificationReceivedListener((notification) => tell(onArrive, notification)),
  ]
  takeTap()
  return () => {
    for (const subscription of subscriptions) subscription.remove()
  }
}
