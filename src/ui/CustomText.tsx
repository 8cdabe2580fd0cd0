import type { ComponentRef, Ref } from 'react'
import { Platform, Text, type TextProps } from 'react-native'
import { Heading } from '@/platform/Inert'
import { theme } from '@/core/theme'

const base = Platform.select({ android: { includeFontPadding: false } })

type TextLook = keyof typeof theme.typography

/** One of the theme's text styles, in its own colour or another. */
export function textLook(look: TextLook, color?: string) {
  const { c, s, fontFamily } = theme.typography[look]
  return { color: color ?? c, fontSize: s, fontFamily }
}

interface CustomTextProps extends TextProps {
  ref?: Ref<ComponentRef<typeof Text>>
  look?: TextLook
}

/** Every text of the app. Without a look or a style it shows in the platform's own face. */
export function CustomText({ look, style, ...rest }: CustomTextProps) {
  const Words = rest.role === 'heading' ? Heading : Text
  return <Words {...rest} style={[base, look && textLook(look), style]} />
}
