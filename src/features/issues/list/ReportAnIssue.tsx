/*
 * Shows two tabs, one that opens the forms for a new issue and one that pages through the issues
 * of the chosen community. Parameters of the route can steer the screen: when they read as an
 * arrival, they set the tab, the community and the issue to open. Taps and arrivals meet in the
 * same state, which decides what lies over the screen. The community comes from the shared
 * selection, and its id goes into the request for the list.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Fields } from '@/core/records'
import { id, read, record, requiredId, type Id } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { EmptyCards, RequestCard } from '@/flows/details/RequestCard'
import { anyReply, direct } from '@/server/call'
import { issuesReportedApi } from '@/server/requests/services'
import { Bar } from '@/ui/Bar'
import { RequestButton } from '@/ui/cards/RequestButton'
import { SwitchTab } from '@/ui/cards/SwitchTab'
import { CustomText } from '@/ui/CustomText'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter } from '@/ui/filter/UnitFilter'
import { useUnitFilter } from '@/ui/filter/useUnitFilter'
import { useForeground } from '@/ui/hooks/useForeground'
import { usePages } from '@/ui/hooks/usePages'
import { LayerBoundary } from '@/ui/layers/LayerBoundary'
import { useClose } from '@/ui/navigation/useClose'
import { useParams } from '@/ui/navigation/useParams'
import { PagedList } from '@/ui/PagedList'
import { ReportAnIssueComponent } from '../report/ReportAnIssueComponent'
import { ReportanIssueAgainstAnotherUnit } from '../report/ReportanIssueAgainstAnotherUnit'
import { listing } from './issues'
import { MyRequestDetails } from './MyRequestDetails'
import { useWholeCommunity } from './useWholeCommunity'

/**
 * An arrival's selected is compared with these same numbers, so changing them also changes which
 * tab a message opens.
 */
const [reporting, reported] = [0, 1]
const tabs = [
  { id: reporting, val: 'Report an Issue' },
  { id: reported, val: 'My Reported Issues' },
]

/** What a message about an issue opens the screen with. */
const Arrival = record({ community: requiredId, selected: requiredId, request_id: id })

/** An answer without a list means that there is nothing, or nothing more. */
const listIssues = direct((body: Fields) => issuesReportedApi(body), anyReply)

/** Where an issue is reported, and what became of the earlier ones in this community. */
export default function ReportAnIssue() {
  const close = useClose()
  const { bottom } = useSafeAreaInsets()
  const { openFilter, filter } = useUnitFilter()
  const [tab, setTab] = useState(reported)
  const [form, setForm] = useState<'commonArea' | 'anotherUnit'>()
  // The id may be missing, since an arrival can come without a request. The tab is then set, but
  // no sheet opens.
  const [opened, setOpened] = useState<{ id?: Id; id_community?: Id }>()

  const params = useParams()
  const arrival = read(Arrival, params)
  const [followed, setFollowed] = useState<object>()
  // Set while rendering and not in an effect, so the old tab is not shown first. Noting the params
  // makes this run once for each arrival; without that, every render would set state and cause the
  // next. The objects are compared by identity, so a second arrival with equal content still
  // counts.
  if (arrival && params !== followed) {
    setFollowed(params)
    // Number lets "0" and 0 both open the reporting tab. Anything else, also a text that gives
    // NaN, leads to the list.
    setTab(Number(arrival.selected) === reporting ? reporting : reported)
    setOpened({ id: arrival.request_id, id_community: arrival.community })
  }

  const id_user = useAppState(({ user }) => user.data.id_user)
  // The hook chooses an arrival's community in an effect, so this render may still have the one
  // chosen before.
  const id_community = useWholeCommunity(params, arrival?.community)?.id_community
  const list = usePages(listIssues, { id_user, page: 1, id_community }, listing)
  useForeground(list.reload)

  // Both forms get the same callbacks. Closing leaves the tab as it is, while a sent report also
  // turns to the list and reloads it, so that the new issue can appear.
  const sheet = {
    closeModal: () => setForm(undefined),
    onReported: () => {
      setForm(undefined)
      setTab(reported)
      list.reload()
    },
  }
  // The sheet of an issue has the id in its key, so another issue starts with fresh state, while a
  // new message about the same one keeps the sheet and reaches it as followed. An issue opened by
  // a tap gets the last message too, but takes it as already heard.
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <Bar>
        <NavFilterButton onBackPress={close} openFilter={openFilter} />
        <View style={styles.tabs}>
          <SwitchTab value={tabs} selected={tab} onChange={(chosen) => setTab(chosen.id)} />
        </View>
      </Bar>
      {tab === reporting ? (
        <ScrollView>
          <CustomText look="headH5" role="heading" style={styles.heading}>
            Select Issue Type
          </CustomText>
          <RequestButton title="Report an Issue in Common Area" onPress={() => setForm('commonArea')} />
          <RequestButton
            title="Report an Issue Against Another Unit"
            onPress={() => setForm('anotherUnit')}
          />
        </ScrollView>
      ) : (
        <PagedList
          pages={list}
          contentContainerStyle={styles.list}
          card={(issue) => (
            <RequestCard
              request={issue}
              number={issue.service_num}
              onPress={() => setOpened({ id: issue.id_service_req, id_community })}
            />
          )}
          none="No Reported Issues"
          waiting={<EmptyCards />}
        />
      )}
      <UnitFilter {...filter} allUnit />
      {form === 'commonArea' && <ReportAnIssueComponent {...sheet} />}
      {form === 'anotherUnit' && <ReportanIssueAgainstAnotherUnit {...sheet} />}
      {opened?.id !== undefined && (
        <LayerBoundary key={`issue ${opened.id}`} onClose={() => setOpened(undefined)}>
          <MyRequestDetails
            id={opened.id}
            id_community={opened.id_community}
            message={followed}
            closeModal={() => setOpened(undefined)}
          />
        </LayerBoundary>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.lightGray1 },
  tabs: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12 },
  list: { paddingTop: 16 },
  heading: { margin: 16, marginBottom: 8, ...getAppFont('Bold') },
})
