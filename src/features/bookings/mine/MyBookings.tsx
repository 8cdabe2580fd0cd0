/*
 * Lists the user's bookings for the current community and opens the details of one over the list.
 * The chosen units and service type shape the paged request, and the route parameters may name a
 * booking to open straight away. The filter choice and the opened booking are both stored with the
 * `params` object they were made under, so new parameters make them lapse without an effect to
 * reset them. Changes in a sheet, a return to the screen and a return to the app reload the list.
 */
import { useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import Funnel from 'lucide-react-native/icons/funnel'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { amount, id, part, present, read, rows, type Id } from '@/core/shapes'
import { useAppDispatch, useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { anyReply, direct } from '@/server/call'
import { myBookingApi } from '@/server/requests/home'
import { CommunityWallFilter } from '@/ui/filter/CommunityWallFilter'
import { UnitFilter } from '@/ui/filter/UnitFilter'
import { useUnitFilter } from '@/ui/filter/useUnitFilter'
import { useForeground } from '@/ui/hooks/useForeground'
import { usePages } from '@/ui/hooks/usePages'
import { useReturn } from '@/ui/hooks/useReturn'
import { useSelection } from '@/ui/hooks/useSelection'
import { LayerBoundary } from '@/ui/layers/LayerBoundary'
import { go } from '@/ui/navigation/go'
import { useClose } from '@/ui/navigation/useClose'
import { useParams } from '@/ui/navigation/useParams'
import { PagedList } from '@/ui/PagedList'
import { Touch } from '@/ui/Touch'
import { BookingBar } from '../BookingBar'
import { BookClassDetails } from './BookClassDetails'
import { Booking, bookingFilterData, BookingType, keyOf, type DetailsProps } from './bookings'
import { MyBookingCard } from './MyBookingCard'
import { MyBookingDetails } from './MyBookingDetails'
import { rescheduleClass } from './rescheduleClass'
import { StorageBookingDetails } from './StorageBookingDetails'

const Params = part({
  bookId: id,
  request_id: id,
  community: id,
  service_req_category: amount,
  fromNotification: present,
})

/**
 * Picks the sheet by service category. A category without an entry opens nothing, and the filter
 * icon is filled only for the kinds listed here.
 */
const sheets: Partial<Record<number, ComponentType<DetailsProps>>> = {
  [BookingType.amenity]: MyBookingDetails,
  [BookingType.class]: BookClassDetails,
  [BookingType.storage]: StorageBookingDetails,
}

// An empty list may come as a refusal.
const askBookings = direct(myBookingApi, anyReply)
const Bookings = rows(Booking)

/**
 * Two fields are enough to open a sheet, which lets a booking named by the parameters open before
 * the list has loaded or when it is not on the list.
 */
type Opened = Pick<Booking, 'request_id' | 'id_service_category'>

/** The booking that a notification, a link or a storage card asks for. */
function askedFor(params: object): Opened | undefined {
  // Both the request and the community must be given; a link with only one of them just shows the
  // list.
  const { request_id, community, service_req_category } = read(Params, params)
  return request_id && community ? { request_id, id_service_category: service_req_category } : undefined
}

/** All that the user has booked in the current community. */
export default function MyBookings() {
  const dispatch = useAppDispatch()
  const { bottom } = useSafeAreaInsets()
  const { id_user } = useAppState(({ user }) => user.data)
  const { ids, units } = useSelection()
  const { openFilter, filter } = useUnitFilter()
  const leave = useClose()

  // What the user chose belongs to one visit: new parameters put an end to it, so that a new booking shows.
  const params = useParams()
  const [narrowed, setNarrowed] = useState<{ params: object; kind: Id }>()
  // Compares by identity: a choice made under an earlier `params` object is ignored and the kind
  // returns to 0.
  const kind = narrowed?.params === params ? narrowed.kind : 0
  const [isFiltering, setIsFiltering] = useState(false)
  const list = usePages(
    askBookings,
    {
      id_user,
      page: 1,
      id_community: ids.id_community,
      id_unit_arr: units.map(({ id_property }) => id_property),
      id_service_type: kind,
    },
    { shape: Bookings, keyOf },
  )
  // Choosing the kind already in force would leave the request as it was, so the list is reloaded
  // explicitly; another kind changes the request itself.
  const narrow = (chosen: Id) => (chosen === kind ? list.reload() : setNarrowed({ params, kind: chosen }))
  useReturn(list.reload)
  useForeground(list.reload)

  const { bookId, fromNotification, service_req_category } = read(Params, params)
  const [tapped, setTapped] = useState<{ params: object; booking?: Opened }>()
  // Three cases meet here. With no tap under these parameters, the booking they ask for is opened;
  // after a tap, the tapped one is; after closing, the entry exists with no booking, so nothing is
  // open and the parameters do not open their booking again.
  const opened = tapped?.params === params ? tapped.booking : askedFor(params)
  const open = (booking?: Opened) => setTapped({ params, booking })
  // An unknown category is looked up as 0.
  const Details = sheets[opened?.id_service_category ?? 0]

  const closeDetails = () => {
    open(undefined)
    // When the parameters named the storage category, closing a storage sheet leaves the screen
    // too, rather than showing the list.
    if (Details === StorageBookingDetails && service_req_category === BookingType.storage) leave()
  }
  const goBack = () => {
    // With parameters that did not come from a notification, Back leads to the community's
    // details. That call comes before `leave`, which runs in either case.
    if (!fromNotification && Object.keys(params).length > 0)
      go('CommunityDetails', { community: ids.id_community, selectedId: bookId })
    leave()
  }
  const reschedule = async ({ request_id }: Booking) => {
    // A falsy result means there is nothing new to show, so the list is left alone.
    if (await dispatch(rescheduleClass(request_id))) list.reload()
  }

  // The filter shows 1 as selected while the kind is still 0. The key on the boundary gives each
  // opened booking a fresh sheet, so state such as a finished cancellation cannot carry over to
  // the next one.
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <BookingBar title="My Bookings" onBackPress={goBack} openFilter={openFilter}>
        <Touch onPress={() => setIsFiltering(true)} accessibilityLabel="Filter" style={styles.funnel}>
          <Funnel
            size={22}
            color={theme.colors.black}
            fill={sheets[Number(kind)] ? theme.colors.yellow : 'none'}
          />
        </Touch>
      </BookingBar>
      <PagedList
        pages={list}
        contentContainerStyle={styles.list}
        card={(booking) => <MyBookingCard booking={booking} onPress={open} onReschedule={reschedule} />}
        none="No Bookings"
      />
      <UnitFilter {...filter} oneCommunity />
      <CommunityWallFilter
        isVisible={isFiltering}
        data={bookingFilterData}
        value={kind || 1}
        sendData={narrow}
        onClose={() => setIsFiltering(false)}
      />
      {opened && Details && (
        <LayerBoundary key={keyOf(opened)} onClose={closeDetails}>
          <Details id={opened.request_id} onClose={closeDetails} onChanged={list.reload} />
        </LayerBoundary>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.lightGray1 },
  funnel: { padding: 9 },
  list: { paddingTop: 16 },
})
