import { Platform } from 'react-native'
import { theme } from '@/core/theme'

const isWeb = Platform.OS === 'web'

/** For rows that scroll sideways: a mouse sees that they go on, and moves them, only by a browser's own bar. */
export const sideways = {
  horizontal: true,
  showsHorizontalScrollIndicator: isWeb,
  style:
    isWeb && ({ scrollbarWidth: 'thin', scrollbarColor: `${theme.colors.lightGray2} transparent` } as object),
} as const
