/*
 * Draws a chevron inside a Touch and passes the caller's remaining props on to it; they are spread
 * last, so the press, style and testID land on the Touch itself.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { theme } from '@/core/theme'
import { Touch } from '../Touch'

interface BackButtonProps {
  onPress: () => void
  size?: number
  color?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** The arrow to where the user came from. */
export const BackButton = ({ size = 26, color = theme.colors.black, ...touch }: BackButtonProps) => (
  <Touch accessibilityLabel="Back" hitSlop={12} {...touch}>
    <ChevronLeft size={size} color={color} />
  </Touch>
)
