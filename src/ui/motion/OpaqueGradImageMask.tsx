import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'

/** Darkens the picture it lies on towards the bottom, so that white text reads. */
export const OpaqueGradImageMask = ({ start = 0.3, end = 1 }: { start?: number; end?: number }) => (
  <LinearGradient
    colors={['transparent', 'black']}
    start={{ x: 0, y: start }}
    end={{ x: 0, y: end }}
    style={styles.mask}
  />
)

const styles = StyleSheet.create({
  mask: { position: 'absolute', bottom: -20, width: '100%', height: '105%', pointerEvents: 'none' },
})
