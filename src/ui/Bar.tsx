import { StyleSheet, View, type ViewProps } from 'react-native'
import { theme } from '@/core/theme'

/** Of the first row of every bar, so that the back arrow stays where it is from screen to screen. */
export const barHeight = 56

/** What stays at the top of a screen, raised over the page that scrolls under it. */
export const Bar = ({ style, ...view }: ViewProps) => <View style={[styles.bar, style]} {...view} />

const styles = StyleSheet.create({
  bar: { backgroundColor: theme.colors.white, zIndex: 1, ...theme.topBarShadow, shadowOpacity: 0.08 },
})
