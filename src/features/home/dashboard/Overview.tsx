/*
 * Holds the dashboard screen: a loader until the homes of this visit are there, then the page
 * itself. The page scrolls a header and the content over a picture, and a bar slides in once the
 * header is gone. useCollapse supplies the scroll offset and the collapsed flag, useUnitFilter
 * tells whether the filter is open, and together they drive the header's fading and the content's
 * sinking. A pull renews both the homes and the widgets.
 */
import { useEffect, useState } from 'react'
import { RefreshControl, StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, {
  interpolate,
  SlideInUp,
  SlideOutUp,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useAppDispatch, useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { LightStatusBar } from '@/platform/LightStatusBar'
import { reloadUnits, retryUnits } from '@/shell/session'
import { barHeight } from '@/ui/Bar'
import { CustomText } from '@/ui/CustomText'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter, type FilterSection } from '@/ui/filter/UnitFilter'
import { useUnitFilter } from '@/ui/filter/useUnitFilter'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { useReturn } from '@/ui/hooks/useReturn'
import { useSelection } from '@/ui/hooks/useSelection'
import { Loader } from '@/ui/Loader'
import { Prompts } from '../prompts/Prompts'
import { useTripSheet } from '../trips/useTripSheet'
import { Content } from './Content'
import { Header } from './Header'
import { Marks } from './Marks'
import { Picture } from './Picture'
import { Provisions } from './Provisions'
import { useCollapse } from './useCollapse'
import { useLoginCheck } from './useLoginCheck'
import { refreshDashboard } from './useWidget'

/**
 * Right after a start the homes chosen last time are still there for a moment, until those of this visit are.
 * Nothing is loaded for them.
 */
export default function Overview() {
  const isLoading = useAppState(({ sessions }) => sessions.unitPrecinctLoading)
  // Moves from new through waiting to ready and not back, so a later reload of the homes leaves
  // the dashboard in place.
  const [stage, setStage] = useState<'new' | 'waiting' | 'ready'>('new')
  // Before this timer has run, isLoading may still be false because loading has not begun, and the
  // former homes would pass for the present ones.
  useEffect(() => {
    // The session opens in the same moment as its first screen.
    const timer = setTimeout(() => setStage('waiting'))
    return () => clearTimeout(timer)
  }, [])
  // Setting state while rendering is allowed here because the new stage makes the condition false.
  // React then renders again at once.
  if (stage === 'waiting' && !isLoading) setStage('ready')
  return stage === 'ready' ? <Dashboard /> : <Loader />
}

/** What a resident sees first: the home, and everything about it that matters today. */
function Dashboard() {
  useLoginCheck()
  const dispatch = useAppDispatch()
  const { unit } = useSelection()
  const isOnTop = useIsOnTop()
  const { top } = useSafeAreaInsets()
  const { height } = useWindowDimensions()
  // Half the window plus 80: a height of 844 gives 502. With a bar of 100, useCollapse gets 402,
  // the distance after which only the bar's height is left of the header.
  const headerHeight = Math.round(height / 2) + 80
  const bar = barHeight + top
  const { page, offset, collapsed, expand, rests } = useCollapse(headerHeight - bar)
  const { openFilter, filter } = useUnitFilter()
  const { openTrips, tripSheet } = useTripSheet()
  const [refreshing, setRefreshing] = useState(false)

  // The widgets show themselves when they are ready: the sign at the top only says that the pull was heard.
  const refresh = () => {
    setRefreshing(true)
    dispatch(reloadUnits())
    refreshDashboard()
    setTimeout(() => setRefreshing(false), 800)
  }
  useReturn(() => dispatch(retryUnits()))
  const expandAndFilter = (section: FilterSection) => {
    // The filter can also be opened from the bar, when the page is scrolled down, so the header is
    // brought back first.
    expand()
    openFilter(section)
  }

  // Header and content make room for the filter.
  const isFiltering = filter.isVisible
  // 1 means that header and content are in place, 0 that they have given way to the filter.
  const presence = useDerivedValue(() => withTiming(isFiltering ? 0 : 1, { duration: 300 }))
  // Two factors are multiplied, so either can hide the header: scrolled 201 of 402 gives 0.5, and
  // with presence at 0.5 the opacity is 0.25. The clamp holds it at 1 when the page is pulled
  // below its start, and at 0 past the end.
  const fading = useAnimatedStyle(() => ({
    opacity: presence.get() * interpolate(offset.get(), [0, headerHeight - bar], [1, 0], 'clamp'),
  }))
  // At presence 0 the content has moved down by the full height of the header.
  const sinking = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - presence.get()) * headerHeight }],
  }))

  // Later children lie over earlier ones, so the picture comes first and the bar after the page.
  // The sheet's minHeight lets even short content collapse the header: 502 plus 844 less 100 is
  // 1246, and in a window of 844 that scrolls by 402, exactly the distance needed.
  return (
    <View style={styles.screen}>
      {isOnTop && !collapsed && <LightStatusBar />}
      <Picture height={headerHeight} offset={offset} />
      <Animated.ScrollView
        ref={page}
        {...rests}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl refreshing={refreshing} onRefresh={refresh} progressViewOffset={60} />
        }
      >
        <Animated.View style={[{ height: headerHeight }, fading]}>
          <Header openFilter={expandAndFilter} openTrips={openTrips} />
        </Animated.View>
        <Animated.View style={[styles.sheet, { minHeight: height - bar }, sinking]}>
          <Content />
        </Animated.View>
      </Animated.ScrollView>
      {collapsed && (
        <Animated.View
          entering={SlideInUp.duration(200)}
          exiting={SlideOutUp.duration(200)}
          style={[styles.bar, { height: bar }]}
        >
          <NavFilterButton
            onBackPress={expand}
            openFilter={expandAndFilter}
            filterEn={Boolean(unit)}
            navRight={!unit && <CustomText look="headH5">Overview</CustomText>}
          />
        </Animated.View>
      )}
      <UnitFilter {...filter} isCommunityMultiselect isUnitMultiselect allUnit selectAllProp />
      {tripSheet}
      <Provisions />
      <Prompts />
      <Marks isHeaderShown={isOnTop && !collapsed} openTrips={openTrips} />
    </View>
  )
}

/**
 * Screen and sheet share this colour, so no seam shows where the sheet ends.
 */
const ground = theme.colors.lightGray1
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ground },
  sheet: { backgroundColor: ground, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: theme.colors.white,
    ...theme.topBarShadow,
    shadowOpacity: 0.08,
  },
})
