/*
 * Shows a document as a small tile with its icon, title and size, and opens its address when
 * pressed. The press is handled by `Card`, which becomes touchable because it is given `open`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { openLink } from '../openLink'
import { docView, eventCategories, trackEvent } from '../trackEvent'
import { Card } from './Card'

interface DocumentCardProps {
  title: string
  size?: string
  url: string
  icon: ReactNode
  color?: string
  IconStyle?: StyleProp<ViewStyle>
  viewStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** A document that opens with a tap. */
export function DocumentCard({
  title,
  size,
  url,
  icon,
  color,
  IconStyle,
  viewStyle,
  testID,
}: DocumentCardProps) {
  // The view is tracked before the link is opened, and nothing here waits for the link or reads
  // its result.
  const open = () => {
    trackEvent(eventCategories.docViewPress, docView.e, docView.d)
    void openLink(url)
  }
  // `IconStyle` follows `color`, so a background set there wins.
  return (
    <Card onPress={open} testID={testID} viewStyle={[styles.tile, viewStyle]}>
      <View style={[styles.icon, { backgroundColor: color }, IconStyle]}>{icon}</View>
      <CustomText look="body" numberOfLines={3} style={styles.title}>
        {title}
      </CustomText>
      <CustomText look="body2" style={styles.size}>
        {size}
      </CustomText>
    </Card>
  )
}

/**
 * The title has a fixed height of three lines, 3 × 17 = 51, so tiles side by side keep their sizes
 * level whether a title is short or long.
 */
const styles = StyleSheet.create({
  tile: {
    width: 150,
    padding: 12,
    gap: 8,
    alignItems: 'center',
    marginLeft: 17,
    marginBottom: 10,
    borderRadius: 12,
  },
  icon: { width: 40, height: 45, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  title: { height: 51, lineHeight: 17, textAlign: 'center' },
  size: { color: theme.colors.lightGray2 },
})
