/*
 * Renders a short passage as a padded, rounded block of body text, in semi-bold when `bold` is
 * set.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'

/** What a form has to say between its fields. */
export const Note = ({ bold, children }: { bold?: boolean; children: ReactNode }) => (
  <CustomText look="body" style={[styles.note, bold && getAppFont('SemiBold')]}>
    {children}
  </CustomText>
)

/**
 * `overflow` belongs to `borderRadius`: on iOS a text keeps square background corners without it.
 */
const styles = StyleSheet.create({
  note: {
    marginBottom: 16,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderRadius: 12,
    overflow: 'hidden',
    lineHeight: 20,
    backgroundColor: theme.colors.backgroundColor,
  },
})
