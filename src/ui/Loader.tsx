/*
 * Draws a centred, labelled spinner with optional content beneath it.
 */
import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native'
import { theme } from '@/core/theme'

interface LoaderProps {
  color?: string
  /** Of the box, or its whole style. */
  height?: number | `${number}%` | ViewStyle
  children?: ReactNode
}

/**
 * A number or percentage only sets the height, while an object is applied after the box style and
 * can override its flex, as LoaderMask's tile does.
 */
export const Loader = ({ color = theme.colors.black, height, children }: LoaderProps) => (
  <View style={[styles.box, typeof height === 'object' ? height : { height }]}>
    <ActivityIndicator size="large" color={color} accessibilityLabel="Loading" />
    {children}
  </View>
)

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
})
