import { createContext, use, useRef, type ComponentRef, type RefObject } from 'react'
import { Platform, Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { pressByKey } from '@/platform/pressByKey'
import { isBeneathLayer, OwnLayer } from './layers/layers'

interface TouchProps extends Omit<PressableProps, 'style' | 'onPress'> {
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  /** Opacity while pressed; 1 for areas that give no sign. */
  dim?: number
}

/** What holds something that is drawn in a button: to a screen reader the two are one. */
export const OwnButton = createContext<RefObject<ComponentRef<typeof Pressable> | null> | null>(null)

/** That a button is the chosen one. A browser's reader hears `aria-selected` of tabs and options alone. */
const chosen = (role: string, selected?: boolean) =>
  Platform.OS === 'web' && role === 'button' ? { 'aria-pressed': selected } : { 'aria-selected': selected }

/**
 * Everything that can be pressed: a button to a screen reader and a keyboard, unless it says what else it is.
 * A second tap can arrive before what the first has opened is drawn over the button. It does nothing.
 */
export function Touch({
  style,
  dim = 0.6,
  accessibilityRole = 'button',
  'aria-selected': selected,
  onPress,
  ...rest
}: TouchProps) {
  const layer = use(OwnLayer)
  const button = useRef<ComponentRef<typeof Pressable>>(null)
  const press = onPress && (() => (isBeneathLayer(layer) ? undefined : onPress()))
  return (
    <OwnButton value={button}>
      <Pressable
        ref={button}
        accessibilityRole={accessibilityRole}
        onKeyDown={pressByKey}
        onPress={press}
        // Else an iPhone's screen reader taps the middle of the button, where another may lie over it.
        onAccessibilityTap={rest.disabled ? undefined : press}
        {...chosen(accessibilityRole, selected)}
        style={({ pressed }) => [style, pressed && { opacity: dim }]}
        {...rest}
      />
    </OwnButton>
  )
}
