/*
 * Folds the reports about the connection into one yes or no, and covers the app with a notice
 * while it is no.
 */
import { useEffect, useReducer } from 'react'
import { StyleSheet, View } from 'react-native'
import WifiOff from 'lucide-react-native/icons/wifi-off'
import { theme } from '@/core/theme'
import { Appearing } from '@/platform/Appearing'
import { watchConnection, type Connection } from '@/platform/connection'
import { CustomText } from '@/ui/CustomText'

/** A connection that came back counts only once something answers; one that holds is not doubted. */
const stillConnected = (was: boolean, { isConnected, isReachable }: Connection) =>
  isConnected === was ? was : isConnected && isReachable === true

/** Lies over everything while the phone has no connection. */
export function Disconnected() {
  // It starts from true, so nothing shows before a loss is reported. From true, isConnected false
  // gives false at once. From false, isConnected true without isReachable true stays false; both
  // together give true. Back at true, a report of isConnected true with isReachable false changes
  // nothing.
  const [isConnected, hear] = useReducer(stillConnected, true)
  // React keeps hear the same for the component's whole life, so listening once is enough.
  useEffect(() => watchConnection(hear), [])
  if (isConnected) return null
  return (
    <Appearing
      role="alert"
      accessibilityViewIsModal
      entering={{ by: 'fading', duration: 300, delay: 100 }}
      exiting={{ by: 'fading', duration: 300 }}
      style={styles.ground}
    >
      <View style={styles.tile}>
        <WifiOff size={50} color={theme.colors.white} />
        <CustomText look="headH5" style={styles.text}>
          Disconnected!
        </CustomText>
      </View>
    </Appearing>
  )
}

const styles = StyleSheet.create({
  ground: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.blackTransparent,
  },
  tile: {
    alignItems: 'center',
    gap: 12,
    paddingVertical: 24,
    paddingHorizontal: 32,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  },
  text: { color: theme.colors.white },
})
