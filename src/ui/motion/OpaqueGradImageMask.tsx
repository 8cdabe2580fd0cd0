import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'

/** Darkens the picture it lies on towards the bottom, so that white text reads. */
export const OpaqueGradImageMask = ({ start = 0.3, end = 1 }: { start?: number; end?: number }) => (
  // As stops, since a browser takes only the direction from a gradient's ends. One beyond the edge is a paler black.
  <LinearGradient
    colors={['rgba(0, 0, 0, 0)', `rgba(0, 0, 0, ${Math.min((1 - start) / (end - start), 1)})`]}
    locations={[start, Math.min(end, 1)]}
    style={styles.mask}
  />
)

const styles = StyleSheet.create({
  mask: { position: 'absolute', bottom: -20, width: '100%', height: '105%', pointerEvents: 'none' },
})
