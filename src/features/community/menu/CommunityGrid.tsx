/*
 * Opens one community as a full-size picture with a panel of its sections, each leading to the
 * community's home at that tab. The default component finds the community in the master data, and
 * `Menu` makes it the app's selected one and loads its info. That info decides which sections are
 * offered. Both the name and the panel are shown or hidden by whether this screen is on top.
 */
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { sameId, type CommunityRecord } from '@/core/records'
import type { Id } from '@/core/shapes'
import { useAppDispatch, useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { getCommunityInfo } from '@/server/actions/community'
import { selectCommunity } from '@/server/session/choose'
import { BackButton } from '@/ui/buttons/BackButton'
import { CommunityUtilityButton } from '@/ui/cards/CommunityUtilityButton'
import { NoData } from '@/ui/cards/NoData'
import { CustomText } from '@/ui/CustomText'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { useLoad } from '@/ui/hooks/useLoad'
import { useReturn } from '@/ui/hooks/useReturn'
import { Loader } from '@/ui/Loader'
import { OpaqueGradImageMask } from '@/ui/motion/OpaqueGradImageMask'
import { FadeView, SlideView } from '@/ui/motion/SlideView'
import { go } from '@/ui/navigation/go'
import { useParams } from '@/ui/navigation/useParams'
import { TopBar } from '@/ui/TopBar'
import { CommunityInfo } from '../info'
import { looks } from '../looks'
import { Photo } from '../Photo'
import { tabsOf } from '../tabs'
import { TopOpaqueGradientBar } from './TopOpaqueGradientBar'

const backToList = () => go('CommunityList')

/** The door to one community: its picture, and its sections on a panel. */
export default function CommunityGrid() {
  const { id } = useParams<{ id: Id }>()
  const { communities = [] } = useAppState(({ sessions }) => sessions.masterData)
  // With a single community the `id` of the route is ignored, so the screen opens even without
  // one. It then has no back button, as there is no list to choose from.
  const isOnly = communities.length === 1
  // An id that matches none of several communities, or master data without communities, gives
  // undefined and leads to the "No Data" screen.
  const community = isOnly ? communities[0] : communities.find((one) => sameId(one.id_community, id))
  return community ? (
    <Menu community={community} hasList={!isOnly} />
  ) : (
    <View style={looks.screen}>
      <TopBar title="My Community" onBack={backToList} />
      <NoData message="No Data" />
    </View>
  )
}

function Menu({ community, hasList }: { community: CommunityRecord; hasList: boolean }) {
  const { id_community, comm_icon, reference_number } = community
  const dispatch = useAppDispatch()
  const { top } = useSafeAreaInsets()
  const isOnTop = useIsOnTop()
  const info = useLoad(getCommunityInfo, { id_community }, CommunityInfo)
  // Coming back to this screen asks for the info again, so that the sections follow what the
  // server says by then.
  useReturn(info.reload)
  // Tells the store which community is current, and does so again if `id_community` changes while
  // the menu stays mounted.
  useEffect(() => dispatch(selectCommunity({ id_community })), [dispatch, id_community])

  // The tap passes the community's id and the tab's id as parameters. The home looks both up again
  // and falls back on its description tab if the tab is unknown.
  const sections = (
    <ScrollView contentContainerStyle={styles.grid}>
      {tabsOf(info.data).map(({ id, title, Icon }) => (
        <CommunityUtilityButton
          key={id}
          title={title}
          icons={<Icon size={19} color={white} />}
          onPress={() => go('CommunityDetails', { community: id_community, selectedId: id })}
          style={styles.tile}
          outerWrapper={styles.circle}
          textWidth={looks.rest}
          innerText={styles.title}
        />
      ))}
    </ScrollView>
  )
  // The panel waits for `info.reply` and not for `info.data`, so a reply that yields no data still
  // replaces the loader with sections. The picture is placed absolutely in the upper part and
  // reaches below it, under the panel.
  return (
    <View style={styles.screen}>
      <View style={looks.rest}>
        <Photo address={comm_icon} style={styles.picture}>
          <TopOpaqueGradientBar height={top + 80} />
          <OpaqueGradImageMask start={0.2} />
        </Photo>
        <FadeView
          show={isOnTop}
          style={styles.name}
          body={
            <CustomText look="headH3" role="heading" numberOfLines={2} style={{ color: white }}>
              {reference_number}
            </CustomText>
          }
        />
      </View>
      {hasList && <BackButton onPress={backToList} style={[styles.back, { top: top + 9 }]} />}
      {/* Without an answer every section is offered: each says for itself what it has. */}
      <View style={styles.foot}>
        <SlideView show={isOnTop} style={styles.panel} body={info.reply ? sections : <Loader />} />
      </View>
    </View>
  )
}

/**
 * These constants stand below the components that use them, which works because they are read only
 * on rendering, after the whole module has run.
 */
const { white, black, primary, backgroundColor } = theme.colors
/** The panel's round corners, behind which the picture goes on. */
const shoulder = 24
/**
 * The picture's bottom of -24 carries it behind the panel's round corners, which would otherwise
 * show the black screen. The foot is 384 high but at most 68% of the screen: at 800 it keeps 384,
 * at 500 it shrinks to 340 and the grid scrolls if it needs more. A tile's basis of 40% lets two
 * share a row, as a third would need 120%, and `flexGrow` fills the rest.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: black },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, bottom: -shoulder },
  name: { justifyContent: 'flex-end', padding: 20 },
  back: { position: 'absolute', left: 12, padding: 6, borderRadius: 19, backgroundColor: white },
  /** Room for all sections, so that the picture stays as it is when they arrive. */
  foot: { height: 384, maxHeight: '68%' },
  panel: {
    borderTopLeftRadius: shoulder,
    borderTopRightRadius: shoulder,
    overflow: 'hidden',
    backgroundColor: white,
  },
  grid: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'stretch', gap: 8, padding: 14 },
  tile: {
    flexDirection: 'row',
    flexBasis: '40%',
    flexGrow: 1,
    gap: 8,
    padding: 8,
    borderRadius: 16,
    backgroundColor,
  },
  circle: { width: 38, height: 38, borderRadius: 19, backgroundColor: primary },
  title: { textAlign: 'left', ...getAppFont('SemiBold') },
})
