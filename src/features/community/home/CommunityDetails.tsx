import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { CommunityTab, type CommunityTabId } from '@/core/communityTabs'
import { sameId } from '@/core/records'
import { id, part, read, type Read } from '@/core/shapes'
import { useAppDispatch, useAppState } from '@/core/store'
import { selectCommunity } from '@/server/session/choose'
import { NoData } from '@/ui/cards/NoData'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { useReturn } from '@/ui/hooks/useReturn'
import { useSelection } from '@/ui/hooks/useSelection'
import { Loader } from '@/ui/Loader'
import { useParams } from '@/ui/navigation/useParams'
import { useVisit } from '@/ui/navigation/useVisit'
import { TopBar } from '@/ui/TopBar'
import { looks } from '../looks'
import { tabs } from '../tabs'
import { CommunityHome } from './CommunityHome'

/** Links write their numbers as texts. */
const CommunityDetailsParams = part({ id_community: id, community: id, selectedId: id, eventId: id })

/** A community's home. Whoever opens it again while it is open begins a new visit. */
export default function CommunityDetails() {
  return <Visit key={useVisit()} {...read(CommunityDetailsParams, useParams())} />
}

/** The chosen community. One that a notification chooses meanwhile is not followed: back here, the app moves back. */
function useVisitedCommunity() {
  const dispatch = useAppDispatch()
  const isOnTop = useIsOnTop()
  const { community: chosen } = useSelection()
  const [held, setHeld] = useState({ chosen, visited: chosen })
  if (held.chosen !== chosen) setHeld({ chosen, visited: isOnTop ? chosen : held.visited })
  const { visited } = held
  useReturn(() => {
    if (visited && !sameId(visited.id_community, chosen?.id_community)) dispatch(selectCommunity(visited))
  })
  return visited
}

/** Moves the app to the community that was asked for, and only then lets its home load anything. */
function Visit({ id_community, community: named, selectedId, eventId }: Read<typeof CommunityDetailsParams>) {
  const dispatch = useAppDispatch()
  const community = useVisitedCommunity()
  const { communities: chosen } = useSelection()
  const { communities = [] } = useAppState(({ sessions }) => sessions.masterData)
  const wanted = communities.find((one) => sameId(one.id_community, id_community ?? named))?.id_community
  useEffect(() => {
    if (wanted !== undefined) dispatch(selectCommunity({ id_community: wanted }))
  }, [dispatch, wanted])

  const [first, setFirst] = useState<string | number>()
  const isThere = wanted === undefined || (chosen.length === 1 && sameId(community?.id_community, wanted))
  if (first === undefined && community && isThere) setFirst(community.id_community)

  const [tab, setTab] = useState<CommunityTabId>(
    tabs.find((one) => sameId(one.id, selectedId))?.id ?? CommunityTab.description,
  )
  const [post, setPost] = useState(eventId || undefined)
  if (post && community && first !== undefined && !sameId(first, community.id_community)) setPost(undefined)

  return community && first !== undefined ? (
    <CommunityHome
      // Filters and searches belong to the community in which they were made.
      key={community.id_community}
      communityId={community.id_community}
      tab={tab}
      onTab={setTab}
      openedFor={post}
    />
  ) : (
    <View style={looks.screen}>
      <TopBar title="My Community" />
      {wanted === undefined ? <NoData message="No Data" /> : <Loader />}
    </View>
  )
}
