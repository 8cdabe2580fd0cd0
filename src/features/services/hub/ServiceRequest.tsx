/*
 * Shows the service catalogue and the user's requests for one unit on two tabs, and decides what
 * opening a request leads to. A tap on a card and a message both end in `open`, which picks either
 * the survey or the details. Requests come page by page from `useRequests`, whose body travels on
 * to the survey, so that the same list can be asked again. Returning to the screen and pulling
 * down the requests reload both catalogue and list, while a change in the details or a sent survey
 * reloads just the list.
 */
import { useState, type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Fields } from '@/core/records'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { EmptyCards, RequestCard } from '@/flows/details/RequestCard'
import { useOneUnit } from '@/flows/place/useOneUnit'
import { srvRequest } from '@/server/actions/services'
import { Bar } from '@/ui/Bar'
import { SwitchTab } from '@/ui/cards/SwitchTab'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter } from '@/ui/filter/UnitFilter'
import { useUnitFilter } from '@/ui/filter/useUnitFilter'
import { usePages, type Pages } from '@/ui/hooks/usePages'
import { useReturn } from '@/ui/hooks/useReturn'
import { LayerBoundary } from '@/ui/layers/LayerBoundary'
import { PagedList } from '@/ui/PagedList'
import { RequestDetails } from '../details/RequestDetails'
import { Catalogue } from './Catalogue'
import { SurveyModal } from './SurveyModal'
import { isSurveyDue, keyOf, RequestRows, type RequestRow } from './services'
import { useArrival } from './useArrival'
import { useCatalogue } from './useCatalogue'

/**
 * The ids are also the tab values. `useArrival` asks for the requests tab when a message has
 * `selected` 1, so that number must stay in step with `requests`.
 */
const [services, requests] = [0, 1]
const tabs = [
  { id: services, val: 'New Service Request' },
  { id: requests, val: 'My Service Requests' },
]

/** Services and requests of one unit: what can be asked for, and what became of it. */
export default function ServiceRequest() {
  const { goBack } = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const catalogue = useCatalogue()
  const list = useRequests()
  const refresh = () => {
    catalogue.reload()
    list.reload()
  }
  useReturn(refresh)

  const { openFilter, filter } = useUnitFilter()
  const [tab, setTab] = useState(requests)
  const [opened, setOpened] = useState<RequestRow>()
  // Closing the sheet sets `open` to false but leaves it mounted; it is removed once its answers
  // are in or its layer is closed.
  const [survey, setSurvey] = useState<Omit<ComponentProps<typeof SurveyModal>, 'onClose' | 'onSent'>>()
  // In these states the rows on screen may be older than what the server holds. 'adding' is left
  // out, as it merely fetches a further page.
  const wasStale = list.state === 'loading' || list.state === 'failed'
  // The body and the staleness are stored as they are at this moment, so later renders of the list
  // do not alter the survey's recheck. A request known just from a message has no `serv_status`,
  // so it goes to its details.
  const open = (request: RequestRow) =>
    isSurveyDue(request)
      ? setSurvey({ request, listedBy: list.body, wasStale, open: true })
      : setOpened(request)
  // The hook may call `open` and the tab setter during rendering. React permits that for a
  // component's own state, so both must do nothing beyond setting state here.
  useArrival(list, open, () => setTab(requests))

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <Bar>
        <NavFilterButton onBackPress={goBack} openFilter={openFilter} testID="Service-Back btn" />
        <View style={styles.tabs}>
          <SwitchTab
            value={tabs}
            selected={tab}
            onChange={({ id }) => setTab(id)}
            testID="MyServices-tabs-"
          />
        </View>
      </Bar>
      {tab === services ? (
        <Catalogue {...catalogue} />
      ) : (
        <PagedList
          pages={list}
          contentContainerStyle={styles.list}
          card={(request) => (
            <RequestCard
              request={request}
              number={request.request_number}
              onPress={() => open(request)}
              testID={`ServiceRequestDetails${request.request_number ?? ''}`}
            />
          )}
          none="No Service Requests"
          waiting={<EmptyCards />}
          onRefresh={refresh}
        />
      )}
      <UnitFilter {...filter} />
      {opened && (
        <RequestDetails request={opened} onClose={() => setOpened(undefined)} onChanged={list.reload} />
      )}
      {survey && (
        <LayerBoundary key={keyOf(survey.request)} onClose={() => setSurvey(undefined)}>
          <SurveyModal
            {...survey}
            onClose={() => setSurvey({ ...survey, open: false })}
            onSent={() => {
              // The sheet goes first, then the list is read anew. Until that answer comes, the old
              // row still counts as due, and the stale state makes a new survey recheck it.
              setSurvey(undefined)
              list.reload()
            }}
          />
        </LayerBoundary>
      )}
    </View>
  )
}

/** The user's own requests for the one unit, the newest first. Who holds none may have asked for one. */
function useRequests(): Pages<RequestRow> & { body: Fields } {
  const { id_user, id_role } = useAppState(({ user }) => user.data)
  // True while units are being fetched and none have been stored yet. A later fetch finds stored
  // units, so it does not take the list away.
  const areHomesComing = useAppState(
    ({ sessions }) => sessions.unitPrecinctLoading && !sessions.masterData.units,
  )
  const unit = useOneUnit()
  const units = unit ? [unit] : []
  // Without a unit the three arrays are empty, which is how a newcomer's own requests are asked
  // for.
  const body = {
    id_user: Number(id_user),
    id_role: Number(id_role),
    id_community_arr: units.map(({ id_community }) => id_community),
    precinct_ids_arr: units.map(({ id_precinct }) => id_precinct),
    id_property: units.map(({ id_property }) => id_property),
  }
  // No body is given while homes are still coming, since asking with empty arrays would then be
  // premature. `keyOf` tells apart requests that share a `request_id`.
  const pages = {
    ...usePages(srvRequest, unit || !areHomesComing ? body : null, { shape: RequestRows, keyOf }),
    body,
  }
  // The server need not answer a question about no unit, and that is no fault to show to a newcomer.
  return !unit && pages.state === 'failed' ? { ...pages, state: 'ready', more: () => undefined } : pages
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.lightGray1 },
  tabs: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12 },
  list: { paddingTop: 16 },
})
