import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Image } from 'expo-image'
import { theme } from '@/core/theme'

interface PhotoProps {
  address?: string
  /** Shows the whole picture, on whatever lies behind it. */
  whole?: boolean
  /** Gives it its size, so that nothing moves when the picture comes. */
  style: StyleProp<ViewStyle>
  /** Lies over the picture. */
  children?: ReactNode
}

const placeholder = require('../../../assets/placeholder-community.jpg')

/** A picture that fades in. A drawing takes the place of one that is missing or does not come. */
export function Photo({ address, whole, style, children }: PhotoProps) {
  const [broken, setBroken] = useState<string>()
  return (
    <View style={[styles.frame, !whole && styles.ground, style]}>
      <Image
        source={address && address !== broken ? address : placeholder}
        onError={() => setBroken(address)}
        contentFit={whole ? 'contain' : 'cover'}
        transition={250}
        accessibilityLabel=""
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  ground: { backgroundColor: theme.colors.borderColor },
})
