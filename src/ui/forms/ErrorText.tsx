import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { useFaultRef } from './FieldScroll'

interface ErrorTextProps {
  /** It holds nothing back, so a form that is handed in does not scroll to it. */
  isWarning?: boolean
  style?: StyleProp<TextStyle>
  children: ReactNode
}

/** Puts a message that follows a field where the field's own would stand. */
export const underField = { marginTop: -12, marginBottom: 16 }

export function ErrorText({ isWarning, style, children }: ErrorTextProps) {
  const ref = useFaultRef()
  return (
    <CustomText
      ref={isWarning ? undefined : ref}
      look="body2"
      accessibilityLiveRegion="polite"
      style={[{ color: theme.colors.red }, style]}
    >
      {children}
    </CustomText>
  )
}
