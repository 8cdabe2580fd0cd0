import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { sameId, type Value } from '@/core/records'
import { useAppState, type Dispatch } from '@/core/store'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { theme } from '@/core/theme'
import { srvRequest } from '@/server/actions/services'
import { selectUnits } from '@/server/session/choose'
import { SwitchTab } from '@/ui/cards/SwitchTab'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter, type FilterSection } from '@/ui/filter/UnitFilter'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { useSelection } from '@/ui/hooks/useSelection'
import { RequestDetails } from '../details/RequestDetails'
import { Catalogue } from './Catalogue'
import { RequestList } from './RequestList'
import { RequestSurvey } from './RequestSurvey'
import { isSurveyDue, type RequestRow } from './services'
import { useCatalogue } from './useCatalogue'
import { usePages } from '@/ui/hooks/usePages'

const [services, requests] = [0, 1]
const tabs = [
  { id: services, val: 'New Service Request' },
  { id: requests, val: 'My Service Requests' },
]

/** What the screen is opened with: a tab, or a request that a message speaks of. */
interface Arrival extends Partial<RequestRow> {
  selected?: Value
  service_req_category?: string | number
}

/** Services and requests of one unit: what can be asked for, and what became of it. */
export default function ServiceRequest() {
  const { goBack } = useNavigation()
  const { top } = useSafeAreaInsets()
  const { params } = useRoute() as { params?: Arrival }
  const { id_user, id_role } = useAppState(({ user }) => user.data)
  const { unit } = useOneUnit()
  const catalogue = useCatalogue()
  const list = usePages<RequestRow>(
    srvRequest,
    unit
      ? {
          id_user: Number(id_user),
          id_role: Number(id_role),
          id_community_arr: [unit.id_community],
          precinct_ids_arr: [unit.id_precinct],
          id_property: [unit.id_property],
        }
      : null,
  )
  const refresh = () => {
    catalogue.reload()
    list.reload()
  }
  useReturn(refresh)

  const [tab, setTab] = useState(requests)
  const [filter, setFilter] = useState<FilterSection>()
  const [opened, setOpened] = useState<RequestRow>()
  const [survey, setSurvey] = useState<{ request: RequestRow; open: boolean }>()
  const open = (request: RequestRow) =>
    isSurveyDue(request) ? setSurvey({ request, open: true }) : setOpened(request)

  const [arrival, setArrival] = useState<Arrival>()
  const [awaited, setAwaited] = useState<RequestRow>()
  if (params && params !== arrival) {
    const { selected, service_req_category, ...request } = params
    setArrival(params)
    if (sameId(selected, 1)) setTab(requests)
    if (request.request_id && !sameId(request.request_id, arrival?.request_id))
      setAwaited({ id_service_category: service_req_category, ...request } as RequestRow)
  }
  // The list knows more of a request than the message that named it.
  if (awaited && list.state !== 'loading') {
    setAwaited(undefined)
    open(list.rows.find(({ request_id }) => sameId(request_id, awaited.request_id)) ?? awaited)
  }

  return (
    <View style={styles.screen}>
      <View style={[styles.head, { paddingTop: Math.max((top * 2) / 3, 8) }]}>
        <NavFilterButton onBackPress={goBack} openFilter={setFilter} testID="Service-Back btn" />
        <View style={styles.tabs}>
          <SwitchTab
            value={tabs}
            selected={tab}
            onChange={({ id }) => setTab(id)}
            testID="MyServices-tabs-"
          />
        </View>
      </View>
      {tab === services ? (
        <Catalogue {...catalogue} />
      ) : (
        <RequestList requests={list} onRefresh={refresh} onOpen={open} />
      )}
      <UnitFilter
        isVisible={Boolean(filter)}
        accordianOpen={filter}
        closeModal={() => setFilter(undefined)}
        onTapApply={() => setFilter(undefined)}
      />
      {opened && (
        <RequestDetails request={opened} onClose={() => setOpened(undefined)} onChanged={list.reload} />
      )}
      {survey && (
        <RequestSurvey
          key={survey.request.request_id}
          {...survey}
          onClose={() => setSurvey({ ...survey, open: false })}
          onSent={() => {
            setSurvey(undefined)
            list.reload()
          }}
        />
      )}
    </View>
  )
}

/** Services belong to one unit: of several chosen ones the first stays, here and in the rest of the app. */
function useOneUnit() {
  const dispatch = useDispatch<Dispatch>()
  const selection = useSelection()
  const isOnTop = useIsOnTop()
  const narrow = useEffectEvent(() => dispatch(selectUnits(selection.units.slice(0, 1))))
  const isWide = selection.units.length > 1
  useEffect(() => {
    if (isOnTop && isWide) narrow()
  }, [isOnTop, isWide])
  return selection
}

/** Runs whenever the user comes back from another screen. */
function useReturn(run: () => void) {
  const isOnTop = useIsOnTop()
  const wasAway = useRef(false)
  const follow = useEffectEvent(run)
  useEffect(() => {
    if (isOnTop && wasAway.current) follow()
    wasAway.current = !isOnTop
  }, [isOnTop])
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  head: { paddingBottom: 14 },
  tabs: { paddingHorizontal: 16, paddingTop: 8 },
})
