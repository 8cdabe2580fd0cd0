/*
 * Maps three colour flags to a look of PushButton, shrinks it by style, and records each press
 * before handing it on.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { eventCategories, trackEvent } from '../trackEvent'
import { PushButton } from './PushButton'

interface BlueButtonProps {
  title: string
  onPress: () => void
  blue?: boolean
  red?: boolean
  primary?: boolean
  ViewStyle?: StyleProp<ViewStyle>
  TextStyle?: StyleProp<TextStyle>
  testID?: string
}

/** A small pill for quick answers. */
export function BlueButton({
  title,
  onPress,
  blue,
  red,
  primary,
  ViewStyle,
  TextStyle,
  testID,
}: BlueButtonProps) {
  const press = () => {
    trackEvent(eventCategories.eventIntresetBtnPress, title, title)
    onPress()
  }
  // The first flag that is set decides: blue before red, red before primary, so blue with red
  // gives blue. Any of them also marks the button as selected to a screen reader.
  return (
    <PushButton
      title={title}
      look={blue ? 'blue' : red ? 'red' : primary ? 'filled' : 'white'}
      selected={blue || red || primary}
      onPress={press}
      style={[{ minHeight: 32, paddingVertical: 4, paddingHorizontal: 14, borderRadius: 16 }, ViewStyle]}
      textStyle={[{ fontSize: 12 }, primary && { color: 'white' }, TextStyle]}
      testID={testID}
    />
  )
}
