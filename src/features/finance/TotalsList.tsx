/*
 * Shows rows in a scrolling list headed by tick cards, and repeats the totals in a strip over its
 * top. The list's scroll handler writes to one shared value, which the strip reads to decide both
 * whether it is there and how opaque it is. Cards and strip draw from the same totals, so a tick
 * shows in both.
 */
import { useState, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { theme } from '@/core/theme'
import { Heading } from '@/flows/details/DetailSheet'
import { looks } from './looks'
import { PayBillsCard, TotalTick, type Total } from './PayBillsCard'

interface TotalsListProps<Row> {
  title: string
  totals: readonly Total[]
  /**
   * Keyed by position, so they need no id of their own.
   */
  rows: readonly Row[]
  card: (row: Row) => ReactElement
  onRefresh: () => void
  /** Between the totals and the rows. */
  children?: ReactNode
}

/** A long list under two totals that can be ticked. Once they have scrolled away, a strip keeps them at hand. */
export function TotalsList<Row>({ title, totals, rows, card, onRefresh, children }: TotalsListProps<Row>) {
  // A shared value and not state, so that scrolling does not render the list again on each event.
  const offset = useSharedValue(0)
  const follow = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y))
  return (
    <View style={[looks.sheet, looks.fill]}>
      <Animated.FlatList
        data={rows}
        renderItem={({ item }) => card(item)}
        keyExtractor={(_, i) => String(i)}
        windowSize={7}
        onScroll={follow}
        refreshing={false}
        onRefresh={onRefresh}
        contentContainerStyle={looks.list}
        ListHeaderComponent={
          <View style={looks.stack}>
            <Heading>{title}</Heading>
            <View style={looks.pair}>
              {totals.map((total, i) => (
                <PayBillsCard key={i} {...total} />
              ))}
            </View>
            {children}
          </View>
        }
      />
      <Strip offset={offset} totals={totals} />
    </View>
  )
}

function Strip({ offset, totals }: { offset: SharedValue<number>; totals: readonly Total[] }) {
  // What cannot be seen yet must not take a press.
  const [isShown, setIsShown] = useState(false)
  // The reaction runs on the UI thread, where React state cannot be set, so the answer is sent
  // over to the React Native thread, and only when it differs from the last one, not on every
  // scroll.
  useAnimatedReaction(
    () => offset.get() > 50,
    (now, before) => {
      if (now !== before) scheduleOnRN(setIsShown, now)
    },
  )
  // At 50 the opacity is 0, at 70 it is 0.5, and from 90 on it stays 1.
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [50, 90], [0, 1], 'clamp'),
  }))
  // Comes after the hooks, which must run on every render.
  if (!isShown) return null
  return (
    <Animated.View style={[looks.pair, styles.strip, fading]}>
      {totals.map(({ name, ...total }, i) => (
        <View key={i} style={looks.fill}>
          <TotalTick {...total} title={name ?? total.title} />
        </View>
      ))}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: 20,
    paddingVertical: 12,
    backgroundColor: theme.colors.white,
    ...theme.topBarShadow,
  },
})
