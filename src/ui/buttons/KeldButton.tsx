import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { showAlert } from '../dialogs/showAlert'
import { eventCategories, trackEvent } from '../trackEvent'
import { PushButton } from './PushButton'

interface KeldButtonProps {
  title: string
  onPress?: () => void
  /** Filled; otherwise outlined. */
  active?: boolean
  disabled?: boolean
  /** Looks disabled, yet takes the press. */
  faded?: boolean
  /** Told when somebody presses the disabled button. */
  disabledMessage?: string | false
  /** What the press asked for is on its way. */
  busy?: boolean
  asterisk?: boolean
  numberOfLines?: number
  showBorder?: boolean
  parentStyle?: StyleProp<ViewStyle>
  parentText?: StyleProp<TextStyle>
  testID?: string
}

/** The standard button of forms and dialogs. */
export function KeldButton({
  title,
  onPress,
  active,
  disabled,
  faded = disabled,
  disabledMessage,
  busy,
  asterisk,
  numberOfLines,
  showBorder,
  parentStyle,
  parentText,
  testID,
}: KeldButtonProps) {
  const press = () => {
    trackEvent(eventCategories.buttonPress, title, title)
    if (!disabled) onPress?.()
    else if (disabledMessage) void showAlert({ title: disabledMessage })
  }
  return (
    <PushButton
      title={title}
      look={!active ? 'outlined' : showBorder ? 'bold' : 'filled'}
      onPress={press}
      faded={faded}
      busy={busy}
      asterisk={asterisk}
      numberOfLines={numberOfLines}
      style={parentStyle}
      textStyle={parentText}
      testID={testID}
    />
  )
}
