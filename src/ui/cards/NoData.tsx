/*
 * Shows a picture and a message, centred, where a list has nothing to show. The picture is hidden
 * from screen readers, so the message alone has to explain the empty list.
 */
import { Image, StyleSheet, View } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'

/** What an empty list says. */
export const NoData = ({ message, height }: { message: string; height?: number }) => (
  <View style={[styles.box, height ? { height } : styles.free]}>
    <Image
      source={require('../../../assets/empty-list.png')}
      style={styles.picture}
      resizeMode="contain"
      aria-hidden
    />
    <CustomText style={styles.text}>{message}</CustomText>
  </View>
)

/**
 * `free` applies when the height is missing or 0, and lets the box grow into its parent.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  free: { flex: 1 },
  picture: { width: 180, height: 135 },
  text: { fontSize: 18, textAlign: 'center', color: theme.colors.lightGray2, ...getAppFont('Medium') },
})
