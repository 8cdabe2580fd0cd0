/*
 * Lays a picture behind the header and ties its opacity, position and scale to the shared scroll
 * offset. The selection decides which image is used, and a gradient mask lies over it.
 */
import { StyleSheet } from 'react-native'
import { Image } from 'expo-image'
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { read, text } from '@/core/shapes'
import { theme } from '@/core/theme'
import { useSelection } from '@/ui/hooks/useSelection'
import { OpaqueGradImageMask } from '@/ui/motion/OpaqueGradImageMask'

/** The chosen community behind the header. It moves more slowly than the page, and grows when pulled. */
export function Picture({ height, offset }: { height: number; offset: SharedValue<number> }) {
  const { communities } = useSelection()
  // The icon counts only when exactly one community is chosen. With none, several or an empty
  // icon, the bundled header takes its place.
  const icon = communities.length === 1 ? read(text, communities[0]?.comm_icon) : undefined
  // Scrolled by 100, the picture has moved up 60; pulled by 50 at a height of 250, it is scaled to
  // 1.2. Clamping keeps the opacity between 0 and 1.
  const moving = useAnimatedStyle(() => {
    const y = offset.get()
    return {
      opacity: interpolate(y, [0, height - 80], [1, 0], 'clamp'),
      transform: [{ translateY: y > 0 ? -0.6 * y : 0 }, { scale: y < 0 ? 1 - y / height : 1 }],
    }
  })
  return (
    <Animated.View style={[styles.picture, { height: height + 20 }, moving]}>
      <Image
        source={icon || require('../../../../assets/header.jpg')}
        contentFit="cover"
        transition={300}
        style={StyleSheet.absoluteFill}
      />
      <OpaqueGradImageMask start={0.15} end={1.15} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  picture: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    transformOrigin: 'top',
    overflow: 'hidden',
    // Until the picture is there, an evening sky.
    backgroundColor: theme.colors.metalicGold,
  },
})
