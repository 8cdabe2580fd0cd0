import { useEffect, useRef, useState, type ReactElement, type ReactNode } from 'react'
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from './CustomText'
import { Touch } from './Touch'

interface PagerProps<Item> {
  items: readonly Item[]
  /** Each page fills the pager. */
  page: (item: Item, index: number) => ReactElement
  /** The page that it opens on. */
  first?: number
  onIndexChanged?: (index: number) => void
  /** Gives it its height. */
  style?: StyleProp<ViewStyle>
  /** How far above the lower edge the dots stand. */
  dotsAt?: number
  /** Turns the page by itself after so many milliseconds, and from the last one back to the first. */
  turnsAfter?: number
  /** Lies over the pages. */
  children?: ReactNode
}

/** More dots than these would not fit: the pages are counted instead. */
const mostDots = 10

/** Pages side by side, of which those next to the one in sight are drawn. */
export function Pager<Item>({
  items,
  page,
  first = 0,
  onIndexChanged,
  style,
  dotsAt = 12,
  turnsAfter,
  children,
}: PagerProps<Item>) {
  const frame = useSafeAreaFrame()
  const [{ width, height, opening }, setSize] = useState({ width: frame.width, height: 0, opening: first })
  const [reached, setReached] = useState(first)
  const index = Math.max(Math.min(reached, items.length - 1), 0)
  const list = useRef<FlatList<Item>>(null)

  // A browser never says that the pages have come to rest, so the page in sight is read off the offset.
  const follow = (offset: number) => {
    const now = Math.round(offset / width)
    if (now === index || !(now >= 0 && now < items.length)) return
    setReached(now)
    onIndexChanged?.(now)
  }
  const measure = (size: { width: number; height: number }) => {
    // A hidden screen has no size.
    if (size.width > 0) setSize({ ...size, opening: size.width === width ? opening : index })
  }
  const turnTo = (to: number) => list.current?.scrollToOffset({ offset: to * width })

  const next = ((index + 1) % items.length) * width
  const wait = items.length > 1 && turnsAfter
  useEffect(() => {
    if (!wait) return
    const timer = setInterval(() => list.current?.scrollToOffset({ offset: next }), wait)
    return () => clearInterval(timer)
  }, [next, wait])

  return (
    <View style={style} onLayout={({ nativeEvent }) => measure(nativeEvent.layout)}>
      <FlatList
        // The offsets of another width are worth nothing.
        key={width}
        ref={list}
        horizontal
        pagingEnabled
        data={items}
        renderItem={({ item, index: i }) => <View style={{ width, height }}>{page(item, i)}</View>}
        keyExtractor={(_, i) => String(i)}
        extraData={height}
        getItemLayout={(_, i) => ({ index: i, length: width, offset: i * width })}
        initialScrollIndex={opening}
        initialNumToRender={1}
        windowSize={5}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        style={StyleSheet.absoluteFill}
      />
      {children}
      {items.length > 1 && (
        <View style={[styles.dots, { bottom: dotsAt }]}>
          {items.length > mostDots ? (
            <Count index={index} count={items.length} turnTo={turnTo} />
          ) : (
            items.map((_, i) => (
              <Touch
                key={i}
                onPress={() => turnTo(i)}
                accessibilityLabel={`Page ${i + 1} of ${items.length}`}
                aria-selected={i === index}
                style={styles.room}
              >
                <View style={[styles.dot, i === index && styles.active]} />
              </Touch>
            ))
          )}
        </View>
      )}
    </View>
  )
}

const Count = ({ index, count, turnTo }: { index: number; count: number; turnTo: (to: number) => void }) => (
  <View style={styles.count}>
    <Touch
      onPress={() => turnTo(index - 1)}
      disabled={index === 0}
      accessibilityLabel="Previous"
      hitSlop={10}
    >
      <ChevronLeft size={22} color={index === 0 ? faint : white} />
    </Touch>
    <CustomText style={styles.figures}>{`${index + 1} / ${count}`}</CustomText>
    <Touch
      onPress={() => turnTo(index + 1)}
      disabled={index === count - 1}
      accessibilityLabel="Next"
      hitSlop={10}
    >
      <ChevronRight size={22} color={index === count - 1 ? faint : white} />
    </Touch>
  </View>
)

const { white, blackTransparent } = theme.colors
const faint = 'rgba(227,226,221,0.4)'
const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  room: { paddingHorizontal: 5, paddingVertical: 8 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: faint },
  active: { backgroundColor: white },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 6,
    borderRadius: 18,
    backgroundColor: blackTransparent,
  },
  figures: { fontSize: 13, color: white, ...getAppFont('SemiBold') },
})
