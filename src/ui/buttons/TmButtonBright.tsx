/*
 * Chooses one of two looks of PushButton, makes it taller, and records each press before the
 * caller's handler runs.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { eventCategories, trackEvent, type ButtonEvent } from '../trackEvent'
import { PushButton } from './PushButton'

interface TmButtonBrightProps {
  title: string
  onPress: () => void
  inverted?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  event?: ButtonEvent
  testID?: string
}

/** The large call to action of the sign-in and profile screens. */
export function TmButtonBright({
  title,
  onPress,
  inverted,
  style,
  textStyle,
  event = {},
  testID,
}: TmButtonBrightProps) {
  // The title stands in for a missing or empty name or description, so without an event the title
  // is recorded twice and the id is undefined.
  const press = () => {
    trackEvent(eventCategories.buttonPress, event.name || title, event.desc || title, event.id)
    onPress()
  }
  return (
    <PushButton
      title={title}
      look={inverted ? 'outlined' : 'filled'}
      onPress={press}
      style={[{ minHeight: 54 }, style]}
      textStyle={textStyle}
      testID={testID}
    />
  )
}
