import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { theme } from '@/core/theme'
import { Touch } from '../Touch'
import { Card } from './Card'

interface TickCardProps {
  active?: boolean
  onPress?: () => void
  /** Places the card. */
  style?: StyleProp<ViewStyle>
  testID?: string
  children: ReactNode
}

/** A card with a check box in it. A finger may press all of it; a screen reader and a keyboard find the box. */
export const TickCard = ({ active, onPress, children, ...touch }: TickCardProps) => (
  <Touch
    onPress={onPress}
    accessible={false}
    accessibilityRole="none"
    tabIndex={-1}
    dim={onPress ? 0.85 : 1}
    {...touch}
  >
    <Card viewStyle={[styles.card, active && styles.active]}>{children}</Card>
  </Touch>
)

const styles = StyleSheet.create({
  card: { flexGrow: 1, padding: 14, gap: 10, borderWidth: 1.5, borderColor: theme.colors.white },
  active: { borderColor: theme.colors.secondary },
})
