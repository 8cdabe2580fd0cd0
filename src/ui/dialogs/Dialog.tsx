import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { theme } from '@/core/theme'
import { Panel } from '../layers/Panel'

interface DialogProps {
  /** A press beside the box. */
  onClose: () => void
  /** The edge from which it comes and to which it goes. */
  from?: 'bottom' | 'top'
  label?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The box in the middle of the screen, over a dimmed ground, that every pop-up is made of. */
export function Dialog({ onClose, from = 'bottom', label, style, children }: DialogProps) {
  const { width } = useSafeAreaFrame()
  const slide = { by: from, duration: 200 }
  return (
    <Panel
      entering={slide}
      exiting={slide}
      onGround={onClose}
      label={label}
      dimming={100}
      placing={styles.middle}
      style={styles.box}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={[styles.content, { width: Math.min(360, width - 2 * margin) }, style]}
      >
        {children}
      </ScrollView>
    </Panel>
  )
}

const margin = 20
const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center', padding: margin },
  box: { maxHeight: '100%', borderRadius: 20, overflow: 'hidden' },
  scroll: { flexGrow: 0 },
  content: { padding: 24, backgroundColor: theme.colors.white, alignItems: 'center', gap: 14 },
})
