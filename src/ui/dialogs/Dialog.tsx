import type { ReactNode } from 'react'
import {
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import Animated, {
  FadeIn,
  FadeOut,
  SlideInDown,
  SlideInUp,
  SlideOutDown,
  SlideOutUp,
} from 'react-native-reanimated'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { theme } from '@/core/theme'

interface DialogProps {
  /** A press beside the box. */
  onClose: () => void
  /** The edge from which it comes and to which it goes. */
  from?: 'bottom' | 'top'
  label?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

const ways = {
  bottom: [SlideInDown.duration(200), SlideOutDown.duration(200)],
  top: [SlideInUp.duration(200), SlideOutUp.duration(200)],
} as const

/** The box in the middle of the screen, over a dimmed ground, that every pop-up is made of. */
export function Dialog({ onClose, from = 'bottom', label, style, children }: DialogProps) {
  const { width } = useSafeAreaFrame()
  const [entering, exiting] = ways[from]
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <Animated.View
        entering={FadeIn.duration(100)}
        exiting={FadeOut.duration(100)}
        style={StyleSheet.absoluteFill}
      >
        <Pressable
          style={styles.ground}
          onPress={onClose}
          accessible={false}
          focusable={false}
          tabIndex={-1}
        />
      </Animated.View>
      <Animated.View
        entering={entering}
        exiting={exiting}
        role="dialog"
        aria-modal
        aria-label={label}
        accessibilityViewIsModal
        style={styles.box}
      >
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={styles.scroll}
          contentContainerStyle={[styles.content, { width: Math.min(360, width - 2 * margin) }, style]}
        >
          {children}
        </ScrollView>
      </Animated.View>
    </KeyboardAvoidingView>
  )
}

const margin = 20
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: margin },
  ground: { flex: 1, backgroundColor: theme.colors.blackTransparent },
  box: { maxHeight: '100%', borderRadius: 20, overflow: 'hidden' },
  scroll: { flexGrow: 0 },
  content: { padding: 24, backgroundColor: theme.colors.white, alignItems: 'center', gap: 14 },
})
