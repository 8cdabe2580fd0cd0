import { StyleSheet } from 'react-native'
import { LinearGradient } from 'expo-linear-gradient'

/** Darkens the top of the picture that it lies on, so that what is white there reads. */
export const TopOpaqueGradientBar = ({ height = 50 }: { height?: number }) => (
  <LinearGradient colors={['rgba(0, 0, 0, 0.3)', 'transparent']} style={[styles.bar, { height }]} />
)

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
})
