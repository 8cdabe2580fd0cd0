import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { pressByKey } from '@/platform/pressByKey'

interface TouchProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>
  /** Opacity while pressed; 1 for areas that give no sign. */
  dim?: number
}

/** Everything that can be pressed: a button to a screen reader and a keyboard, unless it says what else it is. */
export const Touch = ({ style, dim = 0.6, disabled, accessibilityRole = 'button', ...rest }: TouchProps) => (
  <Pressable
    disabled={disabled}
    accessibilityRole={accessibilityRole}
    onKeyDown={pressByKey}
    style={({ pressed }) => [style, pressed && { opacity: dim }]}
    {...rest}
  />
)
