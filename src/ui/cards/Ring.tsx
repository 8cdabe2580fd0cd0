/*
 * Draws a pale full circle with a coloured arc over it that grows from the top to the given share.
 * The arc is one dash as long as the circle, uncovered by shrinking its offset.
 */
import { useEffect } from 'react'
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated'
import Svg, { Circle } from 'react-native-svg'
import { theme } from '@/core/theme'

const Arc = Animated.createAnimatedComponent(Circle)

interface RingProps {
  /** How much of the circle is filled, from 0 to 1. */
  part: number
  size: number
  width: number
  color: string
}

/** A ring that fills itself when it appears. */
export function Ring({ part, size, width, color }: RingProps) {
  const filled = useSharedValue(0)
  // A changed `part` animates from the present fill, not from 0.
  useEffect(() => {
    filled.set(withTiming(part, { duration: 1000 }))
  }, [part, filled])

  // A stroke lies half outside its radius: size 140 and width 15 give 62.5, so the edge ends at
  // 70.
  const radius = (size - width) / 2
  const length = 2 * Math.PI * radius
  // At 0.25 the offset is three quarters of the length, which leaves a quarter drawn.
  const arc = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - filled.get()) }))
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: width, fill: 'none' }
  return (
    <Svg width={size} height={size} style={{ transform: [{ rotate: '-90deg' }] }}>
      <Circle {...circle} stroke={theme.colors.lightGray9} />
      <Arc {...circle} stroke={color} strokeLinecap="round" strokeDasharray={length} animatedProps={arc} />
    </Svg>
  )
}
