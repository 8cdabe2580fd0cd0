import { ActivityIndicator, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { SetricSign } from '../forms/SetricSign'
import { Touch } from '../Touch'

const { colors } = theme

/** The background, the border and the title of each look. */
const looks = {
  filled: [colors.yellow, colors.yellow, colors.black, 'Bold'],
  outlined: [colors.white, colors.yellow, colors.black, 'Regular'],
  bold: [colors.white, colors.yellow, colors.black, 'Bold'],
  blue: [colors.blue, colors.blue, colors.white, 'Medium'],
  red: [colors.red, colors.red, colors.white, 'Medium'],
  white: [colors.white, colors.blue, colors.blue, 'Medium'],
} as const

interface PushButtonProps {
  title: string
  look: keyof typeof looks
  onPress: () => void
  /** It looks disabled and is so to a screen reader; what a press then does is the caller's. */
  faded?: boolean
  /** Tells a screen reader that it is the answer given. */
  selected?: boolean
  /** A wheel turns in the place of the title. It still takes the press. */
  busy?: boolean
  asterisk?: boolean
  numberOfLines?: number
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  testID?: string
}

/** The one button that all the kit's buttons are. */
export function PushButton({
  title,
  look,
  onPress,
  faded,
  selected,
  busy,
  asterisk,
  numberOfLines,
  style,
  textStyle,
  testID,
}: PushButtonProps) {
  const [backgroundColor, borderColor, color, weight] = looks[look]
  return (
    <Touch
      onPress={onPress}
      testID={testID}
      accessibilityLabel={title}
      aria-disabled={Boolean(faded)}
      aria-selected={selected}
      aria-busy={busy}
      dim={faded ? 1 : 0.75}
      style={[styles.box, { backgroundColor, borderColor }, style, faded && styles.faded]}
    >
      {busy ? (
        <ActivityIndicator color={color} />
      ) : (
        <CustomText
          numberOfLines={numberOfLines}
          style={[styles.title, getAppFont(weight), { color }, textStyle]}
        >
          {title}
          {asterisk && <SetricSign />}
        </CustomText>
      )}
    </Touch>
  )
}

const styles = StyleSheet.create({
  box: {
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: 18,
    borderWidth: 1,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontSize: 16, textAlign: 'center' },
  faded: { opacity: 0.5 },
})
