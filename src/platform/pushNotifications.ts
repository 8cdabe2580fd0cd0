import {
  AndroidImportance,
  getExpoPushTokenAsync,
  getPermissionsAsync,
  requestPermissionsAsync,
  setNotificationChannelAsync,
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
