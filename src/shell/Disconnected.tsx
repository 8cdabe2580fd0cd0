import { useEffect, useReducer } from 'react'
import { StyleSheet } from 'react-native'
import WifiOff from 'lucide-react-native/icons/wifi-off'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { theme } from '@/core/theme'
import { watchConnection, type Connection } from '@/platform/connection'
import { CustomText } from '@/ui/CustomText'

/** A connection that came back counts only once something answers; one that holds is not doubted. */
const stillConnected = (was: boolean, { isConnected, isReachable }: Connection) =>
  isConnected === was ? was : isConnected && isReachable === true

/** Lies over everything while the phone has no connection. */
export function Disconnected() {
  const [isConnected, hear] = useReducer(stillConnected, true)
  useEffect(() => watchConnection(hear), [])
  if (isConnected) return null
  return (
    <Animated.View
      role="alert"
      accessibilityViewIsModal
      entering={FadeIn.duration(300).delay(100)}
      exiting={FadeOut.duration(300)}
      style={styles.ground}
    >
      <WifiOff size={50} color={theme.colors.white} />
      <CustomText look="headH5" style={styles.text}>
        Disconnected!
      </CustomText>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  ground: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: theme.colors.blackTransparent,
  },
  text: { color: theme.colors.white },
})
