import type { ReactNode } from 'react'
import { RefreshControl, StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { useAnimatedRef, useAnimatedStyle, useScrollOffset } from 'react-native-reanimated'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { FadeView, SlideView } from '@/ui/motion/SlideView'
import { looks } from './looks'

interface RisingSheetProps {
  head: ReactNode
  /** The top of the sheet, which stays in sight. */
  title: ReactNode
  onRefresh?: () => void
  children: ReactNode
}

/** A sheet that scrolls up over the head of its page, which falls behind and fades. */
export function RisingSheet({ head, title, onRefresh, children }: RisingSheetProps) {
  const { height } = useWindowDimensions()
  const isOnTop = useIsOnTop()
  const page = useAnimatedRef<Animated.ScrollView>()
  const offset = useScrollOffset(page)
  const receding = useAnimatedStyle(() => {
    const way = Math.min(Math.max(offset.get(), 0), height / 3)
    return { opacity: 1 - way / (height / 3), transform: [{ translateY: way / 2 }] }
  })
  return (
    <Animated.ScrollView
      ref={page}
      stickyHeaderIndices={[1]}
      showsVerticalScrollIndicator={false}
      refreshControl={onRefresh && <RefreshControl refreshing={false} onRefresh={onRefresh} />}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <Animated.View style={receding}>
        <FadeView show={isOnTop} body={head} style={styles.fitting} />
      </Animated.View>
      <View>
        <SlideView show={isOnTop} body={title} style={[styles.fitting, looks.sheet, styles.title]} />
      </View>
      <SlideView show={isOnTop} body={children} style={[styles.fitting, looks.list]} />
    </Animated.ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  content: { flexGrow: 1 },
  fitting: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  // The rest of the sheet begins under it, so that no seam shows between the two.
  title: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 6, gap: 12, marginBottom: -1 },
})
