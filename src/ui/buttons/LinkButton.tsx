/*
 * Wraps text in a Touch and records each press before running the caller's handler. The style goes
 * to the text, while the Touch itself is dimmed when disabled.
 */
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'
import { eventCategories, trackEvent, type ButtonEvent } from '../trackEvent'

interface LinkButtonProps {
  children: ReactNode
  onPress: () => void
  style?: StyleProp<TextStyle>
  disabled?: boolean
  event?: ButtonEvent
  testID?: string
}

/** A text that can be pressed. */
export function LinkButton({ children, onPress, style, disabled, event = {}, ...rest }: LinkButtonProps) {
  // An empty name or description falls back as a missing one does; without an event the press is
  // recorded as 'link-button'.
  const press = () => {
    trackEvent(
      eventCategories.buttonPress,
      event.name || 'link-button',
      event.desc || 'link button press',
      event.id,
    )
    onPress()
  }
  return (
    <Touch onPress={press} disabled={disabled} hitSlop={10} style={disabled && { opacity: 0.4 }} {...rest}>
      <CustomText look="body" style={style}>
        {children}
      </CustomText>
    </Touch>
  )
}
