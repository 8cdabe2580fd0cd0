import { useEffect, useRef, useState } from 'react'
import { Platform, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import Animated, { useAnimatedReaction, useAnimatedRef, useScrollOffset } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

/** A page moved less than this stays with its header. */
const slack = 20

/**
 * A page whose header goes out with the scrolling: once begun, it goes on by itself.
 * `way` is how far the page has to move until only the bar is left of it.
 */
export function useCollapse(way: number) {
  const page = useAnimatedRef<Animated.ScrollView>()
  const offset = useScrollOffset(page)
  const [collapsed, setCollapsed] = useState(false)
  useAnimatedReaction(
    () => offset.get() > way / 2,
    (now, before) => {
      if (now !== before) scheduleOnRN(setCollapsed, now)
    },
  )
  const scrollTo = (y: number) => page.current?.scrollTo({ y, animated: true })
  return { page, offset, collapsed, expand: () => scrollTo(0), rests: useRests(way, scrollTo) }
}

/** Phones know places of rest themselves. In a browser a page rests when it has not moved for a moment. */
function useRests(way: number, scrollTo: (y: number) => void) {
  const last = useRef(0)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  if (Platform.OS !== 'web') return { snapToOffsets: [0, way], snapToEnd: false }

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    clearTimeout(timer.current)
    const { y } = nativeEvent.contentOffset
    timer.current = setTimeout(() => {
      const collapses = last.current <= slack ? y > slack : y >= way - slack
      if (y > 0 && y < way) scrollTo(collapses ? way : 0)
      last.current = y
    }, 140)
  }
  return { onScroll, scrollEventThrottle: 16 }
}
