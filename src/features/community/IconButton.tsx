/*
 * Draws a round icon button that doubles as a switch: `on` decides its role, its checked state and
 * its colours together, while `dotted` only lays a mark over the corner.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import type { LucideIcon } from 'lucide-react-native'
import { theme } from '@/core/theme'
import { Touch } from '@/ui/Touch'

interface IconButtonProps {
  Icon: LucideIcon
  /**
   * Read out by screen readers, since the icon itself has no words.
   */
  name: string
  onPress: () => void
  /** Given, the button is a switch, and filled while it is on. */
  on?: boolean
  /** Says that something is set behind the button. */
  dotted?: boolean
  style?: StyleProp<ViewStyle>
}

const { primary, black } = theme.colors

/**
 * Leaving `on` out is not the same as false: undefined makes a plain button, false a switch that
 * is off.
 */
export const IconButton = ({ Icon, name, onPress, on, dotted, style }: IconButtonProps) => (
  <Touch
    onPress={onPress}
    accessibilityLabel={name}
    accessibilityRole={on === undefined ? 'button' : 'switch'}
    aria-checked={on}
    hitSlop={2}
    style={[styles.button, style]}
  >
    <Icon size={22} color={on ? primary : black} fill={on ? primary : 'none'} />
    {dotted && <View style={styles.dot} />}
  </Touch>
)

/**
 * With the `hitSlop` of 2 on both sides, 40 becomes a touch area of 44.
 */
const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 2,
  },
  dot: {
    position: 'absolute',
    top: 3,
    right: 2,
    width: 9,
    height: 9,
    borderRadius: 5,
    backgroundColor: primary,
  },
})
