import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { sameId, type CommunityRecord } from '@/core/records'
import type { Id } from '@/core/shapes'
import { useAppDispatch, useAppState } from '@/core/store'
import { theme } from '@/core/theme'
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
  const isOnly = communities.length === 1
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
  useReturn(info.reload)
  useEffect(() => dispatch(selectCommunity({ id_community })), [dispatch, id_community])

  const sections = (
    <ScrollView contentContainerStyle={styles.grid}>
      {tabsOf(info.data).map(({ id, title, Icon }) => (
        <View key={id} style={styles.cell}>
          <CommunityUtilityButton
            title={title}
            icons={<Icon size={22} color={white} />}
            onPress={() => go('CommunityDetails', { community: id_community, selectedId: id })}
            outerWrapper={styles.circle}
          />
        </View>
      ))}
    </ScrollView>
  )
  return (
    <View style={styles.screen}>
      <Photo address={comm_icon} style={styles.picture}>
        <TopOpaqueGradientBar height={top + 80} />
        <OpaqueGradImageMask end={1.2} />
      </Photo>
      <View style={styles.head}>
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
      {hasList && <BackButton onPress={backToList} color={white} style={[styles.back, { top: top + 10 }]} />}
      {/* Without an answer every section is offered: each says for itself what it has. */}
      <SlideView show={isOnTop} style={styles.panel} body={info.reply ? sections : <Loader />} />
    </View>
  )
}

const { white, black, primary, lightShade } = theme.colors
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: black },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, height: '44%' },
  head: { height: '36%' },
  name: { justifyContent: 'flex-end', padding: 20 },
  back: { position: 'absolute', left: 12, padding: 6, borderRadius: 19, backgroundColor: lightShade },
  panel: { borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: white },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 18, paddingVertical: 22, paddingHorizontal: 12 },
  cell: { width: '50%' },
  circle: { width: 46, height: 46, borderRadius: 23, backgroundColor: primary },
})
