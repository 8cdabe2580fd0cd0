/*
 * Draws a cross inside a Touch with a widened press area. The label has a default that a caller
 * can replace, and the other props go to the Touch unchanged.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import X from 'lucide-react-native/icons/x'
import { theme } from '@/core/theme'
import { Touch } from '../Touch'

interface CloseButtonProps {
  onPress: () => void
  size?: number
  color?: string
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** The cross that closes what it stands on. */
export const CloseButton = ({
  size = 22,
  color = theme.colors.black,
  accessibilityLabel = 'Close',
  ...touch
}: CloseButtonProps) => (
  <Touch accessibilityLabel={accessibilityLabel} hitSlop={12} {...touch}>
    <X size={size} color={color} />
  </Touch>
)
