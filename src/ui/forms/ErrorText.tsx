import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { theme } from '@/core/theme'
import { CustomText } from '../CustomText'

export const ErrorText = ({ children, style }: { children: ReactNode; style?: StyleProp<TextStyle> }) => (
  <CustomText look="body2" accessibilityLiveRegion="polite" style={[{ color: theme.colors.red }, style]}>
    {children}
  </CustomText>
)
