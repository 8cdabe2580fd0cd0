/*
 * Lays out the bar at the top of a sheet, with an item at each end and a title between them. The
 * title is positioned absolutely with equal insets, so it stays in the middle however wide the
 * items are.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { SetricSign } from '../forms/SetricSign'

interface ModalHeaderProps {
  title?: string
  asterisk?: boolean
  leftItem?: ReactNode
  rightItem?: ReactNode
  style?: StyleProp<ViewStyle>
}

/**
 * SurveySheet subtracts this from the window height, so it must match the height the bar really
 * has.
 */
export const headerHeight = 55

/**
 * Both end Views are drawn even when empty, so `space-between` keeps a lone right item at the
 * right. Without a right item the insets drop from 78 to 52, giving the title 52 points more.
 */
export const ModalHeader = ({ title, asterisk, leftItem, rightItem, style }: ModalHeaderProps) => (
  <View style={[styles.bar, style]}>
    {title && (
      <CustomText
        look="headH5"
        style={[styles.title, !rightItem && styles.wide]}
        numberOfLines={2}
        role="heading"
      >
        {title}
        {asterisk && <SetricSign />}
      </CustomText>
    )}
    <View>{leftItem}</View>
    <View>{rightItem}</View>
  </View>
)

const styles = StyleSheet.create({
  bar: {
    height: headerHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.borderColor,
  },
  title: {
    position: 'absolute',
    left: 78,
    right: 78,
    textAlign: 'center',
    lineHeight: 22,
    ...getAppFont('SemiBold'),
  },
  wide: { left: 52, right: 52 },
})
