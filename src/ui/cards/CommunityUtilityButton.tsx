/*
 * Draws a round icon with a caption under it and reports each press before passing it on. The same
 * title serves as the caption, the spoken label and the name in the tracked event, so a button
 * built from two lines still needs one joined title.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'
import { eventCategories, trackEvent } from '../trackEvent'

interface CommunityUtilityButtonProps {
  icons: ReactNode
  /**
   * Left out, it is joined from the two lines: "Pay" and "Bills" give "Pay Bills", and a single
   * line is trimmed of the spare space. The default reads `line1` and `line2`, so they must be
   * destructured before it.
   */
  title?: string
  /** Shows `line1` over `line2` in place of the title. */
  showTwoLine?: boolean
  line1?: string
  line2?: string
  onPress: () => void
  disabled?: boolean
  /** Given, it is one of a row of tabs. */
  selected?: boolean
  style?: StyleProp<ViewStyle>
  outerWrapper?: StyleProp<ViewStyle>
  innerText?: StyleProp<TextStyle>
  textWidth?: StyleProp<ViewStyle>
  testID?: string
}

/** A round quick link with its name under it. */
export function CommunityUtilityButton({
  icons,
  showTwoLine,
  line1 = '',
  line2 = '',
  title = [line1, line2].join(' ').trim(),
  onPress,
  disabled,
  selected,
  style,
  outerWrapper,
  innerText,
  textWidth,
  testID,
}: CommunityUtilityButtonProps) {
  // Tracking comes first, so the event is already sent off if `onPress` leaves the screen or
  // throws.
  const press = () => {
    trackEvent(eventCategories.gridButtonPress, title, `${title}grid_button_press`)
    onPress()
  }
  // Only `undefined` makes this a plain button; `selected={false}` is still a tab, one that is not
  // chosen.
  return (
    <Touch
      onPress={press}
      disabled={disabled}
      testID={testID}
      accessibilityLabel={title}
      accessibilityRole={selected === undefined ? 'button' : 'tab'}
      aria-selected={selected}
      style={[styles.tile, style, disabled && styles.faded]}
    >
      <View style={[styles.circle, outerWrapper]}>{icons}</View>
      <View style={textWidth}>
        {showTwoLine ? (
          <>
            <CustomText style={[styles.text, styles.small, innerText]}>{line1}</CustomText>
            <CustomText style={[styles.text, innerText]}>{line2}</CustomText>
          </>
        ) : (
          <CustomText numberOfLines={2} style={[styles.text, innerText]}>
            {title}
          </CustomText>
        )}
      </View>
    </Touch>
  )
}

/**
 * The circle's radius is half its side, so a wrapper style that changes the size must change the
 * radius too.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 10 },
  faded: { opacity: 0.4 },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: theme.colors.yellow,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: 14, textAlign: 'center', color: theme.colors.black, ...getAppFont('Medium') },
  small: { fontSize: 12, lineHeight: 15 },
})
