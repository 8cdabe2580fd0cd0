import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { sameId, type Value } from '@/core/records'
import { useAppDispatch, useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { srvRequest } from '@/server/actions/services'
import { selectUnits } from '@/server/session/choose'
import { SwitchTab } from '@/ui/cards/SwitchTab'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter } from '@/ui/filter/UnitFilter'
import { useUnitFilter } from '@/ui/filter/useUnitFilter'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { usePages } from '@/ui/hooks/usePages'
import { useReturn } from '@/ui/hooks/useReturn'
import { useSelection } from '@/ui/hooks/useSelection'
import { useParams } from '@/ui/navigation/useParams'
import { RequestDetails } from '../details/RequestDetails'
import { Catalogue } from './Catalogue'
import { RequestList } from './RequestList'
import { RequestSurvey } from './RequestSurvey'
import { isSurveyDue, type RequestRow } from './services'
import { useCatalogue } from './useCatalogue'

const [services, requests] = [0, 1]
const tabs = [
  { id: services, val: 'New Service Request' },
  { id: requests, val: 'My Service Requests' },
]

/** Services and requests of one unit: what can be asked for, and what became of it. */
export default function ServiceRequest() {
  const { goBack } = useNavigation()
  const { top, bottom } = useSafeAreaInsets()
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
  const [survey, setSurvey] = useState<{ request: RequestRow; open: boolean }>()
  const open = (request: RequestRow) =>
    isSurveyDue(request) ? setSurvey({ request, open: true }) : setOpened(request)
  useArrival(list, open, () => setTab(requests))

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <View style={[styles.head, { paddingTop: Math.max((top * 2) / 3, 8) }]}>
        <NavFilterButton onBackPress={goBack} openFilter={openFilter} testID="Service-Back btn" />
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
      <UnitFilter {...filter} />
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

type Requests = ReturnType<typeof usePages<RequestRow>>

function useRequests(): Requests {
  const { id_user, id_role } = useAppState(({ user }) => user.data)
  const unit = useOneUnit()
  return usePages(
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
}

/** Services belong to one unit: of several chosen ones the first stays, here and in the rest of the app. */
function useOneUnit() {
  const dispatch = useAppDispatch()
  const { unit, units } = useSelection()
  const isOnTop = useIsOnTop()
  const narrow = useEffectEvent(() => dispatch(selectUnits(units.slice(0, 1))))
  const isWide = units.length > 1
  useEffect(() => {
    if (isOnTop && isWide) narrow()
  }, [isOnTop, isWide])
  return unit
}

/** What the screen is opened with: a tab, or a request that a message speaks of. */
interface Arrival extends Partial<RequestRow> {
  selected?: Value
  service_req_category?: string | number
}

/** Follows a message to its request, also when the screen is open already. */
function useArrival(list: Requests, open: (request: RequestRow) => void, showRequests: () => void) {
  const params = useParams<Arrival>()
  const [last, setLast] = useState<Arrival>({})
  const [awaited, setAwaited] = useState<RequestRow>()
  if (params !== last) {
    const { selected, service_req_category, request_id, ...request } = params
    setLast(params)
    if (sameId(selected, 1)) showRequests()
    if (request_id && !sameId(request_id, last.request_id))
      setAwaited({ id_service_category: service_req_category, ...request, request_id })
  }
  // The list knows more of a request than the message that named it.
  if (awaited && list.state !== 'loading') {
    setAwaited(undefined)
    open(list.rows.find(({ request_id }) => sameId(request_id, awaited.request_id)) ?? awaited)
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  head: { paddingBottom: 14 },
  tabs: { paddingHorizontal: 16, paddingTop: 8 },
})
