import { useEffect } from 'react'
import { Platform } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { StatusBar } from 'expo-status-bar'

/** While it is drawn, the phone's clock and signs are white, for a screen that is dark at the top. */
export function LightStatusBar() {
  const navigation = useNavigation()
  // An iPhone asks the screen on top of a stack, and does not hear `StatusBar`. A tab answers by the screen it is in.
  useEffect(() => {
    if (Platform.OS !== 'ios') return
    const screen = navigation.getState()?.type === 'tab' ? navigation.getParent() : navigation
    screen?.setOptions({ statusBarStyle: 'light' })
    return () => screen?.setOptions({ statusBarStyle: 'dark' })
  }, [navigation])
  return <StatusBar style="light" />
}
