/*
 * Draws the white rounded box that other cards are built on. With `onPress` the box is a `Touch`;
 * without it the same style and test id go to a plain `View`, which takes no press.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { theme } from '@/core/theme'
import { Touch } from '../Touch'

interface CardProps {
  children: ReactNode
  onPress?: () => void
  viewStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** A white card. The whole of it takes the press, if there is anything to do. */
export const Card = ({ children, onPress, viewStyle, testID }: CardProps) =>
  onPress ? (
    <Touch onPress={onPress} dim={0.85} testID={testID} style={[styles.card, viewStyle]}>
      {children}
    </Touch>
  ) : (
    <View testID={testID} style={[styles.card, viewStyle]}>
      {children}
    </View>
  )

/**
 * The shadow values below `theme.cardShadow` must stay after the spread, because the later key
 * wins. A caller's `viewStyle` is applied after all of them.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 15,
    borderColor: '#ddd',
    backgroundColor: theme.colors.white,
    ...theme.cardShadow,
    shadowOpacity: 0.08,
    shadowRadius: 10,
    elevation: 3,
  },
})
