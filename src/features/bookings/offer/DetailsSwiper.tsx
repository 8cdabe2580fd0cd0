/*
 * Lays out a pager of pictures with a gradient over each and the caller's children on top.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import { theme } from '@/core/theme'
import { OpaqueGradImageMask } from '@/ui/motion/OpaqueGradImageMask'
import { Pager } from '@/ui/Pager'

/**
 * A bundled image comes from require as a number, which is why the pager takes numbers as well as
 * texts. It becomes the only page when pictures is empty.
 */
const fallback: number = require('../../../../assets/header.jpg')

interface DetailsSwiperProps {
  pictures: readonly string[]
  height: number
  /** Lies over the lower part of the pictures. */
  children: ReactNode
}

/** The pictures of what can be booked, side by side. */
export const DetailsSwiper = ({ pictures, height, children }: DetailsSwiperProps) => (
  <Pager<string | number>
    items={pictures.length ? pictures : [fallback]}
    page={(source) => (
      <>
        <Image source={source} style={StyleSheet.absoluteFill} contentFit="cover" transition={200} />
        <OpaqueGradImageMask start={0} />
      </>
    )}
    dotsAt={24}
    style={[styles.ground, { height }]}
  >
    <View style={styles.body}>{children}</View>
  </Pager>
)

/**
 * The body lets touches through, so a swipe that starts on the words still reaches the pager.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: theme.colors.secondary },
  body: { position: 'absolute', left: 20, right: 20, bottom: 50, pointerEvents: 'none' },
})
