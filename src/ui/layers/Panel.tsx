import type { ReactNode } from 'react'
import {
  KeyboardAvoidingView,
  Platform,
  Pressable,
  StyleSheet,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { theme } from '@/core/theme'
import { Appearing } from '@/platform/Appearing'
import type { Motion } from '@/platform/Appearing.types'
import { useIsSettled } from '../hooks/useIsSettled'

interface PanelProps {
  /** A press on the dimmed ground around it. */
  onGround: () => void
  /** Names it to a screen reader. */
  label?: string
  entering: Motion
  exiting: Motion
  /** How long the ground takes to dim, in milliseconds. */
  dimming?: number
  groundStyle?: StyleProp<ViewStyle>
  /** Where on the screen the panel stands. */
  placing: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  /** It fills the screen. An iPhone has no room to lift it, so what scrolls in it makes way for the keyboard itself. */
  isTall?: boolean
  children: ReactNode
}

/** What makes a view a dialog to the screen readers of phones and browsers. */
export const dialogRole = (label?: string) =>
  ({ role: 'dialog', 'aria-modal': true, 'aria-label': label, accessibilityViewIsModal: true }) as const

/** It appears under the finger that opened the panel, whose second tap shall not close that again. */
const Ground = ({ style, onPress }: { style: PanelProps['groundStyle']; onPress: () => void }) => (
  <Pressable
    style={[styles.ground, style]}
    onPress={useIsSettled() ? onPress : undefined}
    accessible={false}
    focusable={false}
    tabIndex={-1}
  />
)

/** A panel over a dimmed ground, clear of the keyboard: what every sheet and dialog is made of. */
export const Panel = ({
  onGround,
  label,
  entering,
  exiting,
  dimming = 300,
  groundStyle,
  placing,
  style,
  isTall,
  children,
}: PanelProps) => (
  <KeyboardAvoidingView
    behavior="padding"
    enabled={!isTall || Platform.OS === 'android'}
    style={[styles.screen, placing]}
  >
    <Appearing
      entering={{ by: 'fading', duration: dimming }}
      exiting={{ by: 'fading', duration: dimming }}
      style={StyleSheet.absoluteFill}
    >
      <Ground style={groundStyle} onPress={onGround} />
    </Appearing>
    <Appearing entering={entering} exiting={exiting} {...dialogRole(label)} style={style}>
      {children}
    </Appearing>
  </KeyboardAvoidingView>
)

const styles = StyleSheet.create({
  screen: { flex: 1 },
  ground: { flex: 1, backgroundColor: theme.colors.blackTransparent },
})
