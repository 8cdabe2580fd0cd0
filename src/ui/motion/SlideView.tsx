import { useEffect, type ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import { theme } from '@/core/theme'

interface MovingViewProps {
  show: boolean
  body: ReactNode
  style?: StyleProp<ViewStyle>
}

// With the library's own mass of 4 it would swing far past its place.
const spring = { mass: 1, damping: 24, stiffness: 140 }

/** The main content of a large screen: it rises from below the window. */
export function SlideView({ show, body, style }: MovingViewProps) {
  const { height } = useWindowDimensions()
  const offset = useSharedValue(height)
  useEffect(() => offset.set(withSpring(show ? 0 : height, spring)), [show, height, offset])
  const moving = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))
  return <Animated.View style={[styles.view, styles.ground, style, moving]}>{body}</Animated.View>
}

/** The header of a large screen: it rises while it fades in, at first from below the window, and sinks a little while it fades out. */
export function FadeView({ show, body, style }: MovingViewProps) {
  const { height } = useWindowDimensions()
  const offset = useSharedValue(height)
  const opacity = useSharedValue(0)
  useEffect(() => {
    offset.set(withDelay(100, withSpring(show ? 0 : 100, spring)))
    opacity.set(withDelay(50, withTiming(show ? 1 : 0, { duration: 500 })))
  }, [show, offset, opacity])
  const moving = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }))
  return <Animated.View style={[styles.view, style, moving]}>{body}</Animated.View>
}

const styles = StyleSheet.create({
  view: { flex: 1, width: '100%', overflow: 'hidden' },
  ground: { backgroundColor: theme.colors.lightGray1 },
})
