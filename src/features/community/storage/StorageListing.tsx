/*
 * Lists the storage units offered to the user, each with the button that fits their booking. The
 * loaded list goes through offeredTo, then buttonOf picks a label for each unit, and that label is
 * the key to the navigation in ways.
 */
import type { Id } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { useSelection } from '@/ui/hooks/useSelection'
import { go } from '@/ui/navigation/go'
import { CardList } from '../CardList'
import type { TabProps } from '../home/TabProps'
import { StorageBooking } from './StorageBooking'
import { buttonOf, offeredTo, type StorageButton, type StorageItem } from './storageList'
import type { Storage } from './useStorage'

/** The category under which bookings of storage are kept. */
const storageBooking = 3

/**
 * Being a Record over StorageButton, this fails to compile when a new label has no entry. 'Book
 * Now' takes the community from the tab, while 'View Details' takes it from the unit itself.
 */
const ways: Record<StorageButton, (item: StorageItem, communityId: Id) => void> = {
  'Book Now': ({ id_community_storage, id_storage_booking, whole }, communityId) =>
    go('StorageDetails', { id_community_storage, id_storage_booking, communityId, item: whole }),
  'Renew Now': ({ id_community_storage, id_storage_booking, id_unit }) =>
    go('RenewalStorage', { id_community_storage, id_storage_booking, id_unit, storage: true }),
  'View Details': ({ id_storage_booking, id_community }) =>
    go('MyBookings', {
      request_id: id_storage_booking,
      community: id_community,
      service_req_category: storageBooking,
      storage: true,
    }),
}

export function StorageListing({
  communityId,
  info,
  storage: { load, showAll },
}: TabProps & { storage: Storage }) {
  const { id_user } = useAppState(({ user }) => user.data)
  const { community } = useSelection()
  // Undefined until a list has loaded, and the rows are then undefined too, which keeps "not
  // loaded" apart from "nothing on offer".
  const list = load.data
  return (
    <CardList
      load={load}
      rows={list && offeredTo(id_user, list).map((item) => ({ item, button: buttonOf(item, id_user, list) }))}
      card={({ item, button }) => (
        <StorageBooking
          values={item}
          community={community?.reference_number}
          button={button}
          onPress={() => button && ways[button](item, communityId)}
        />
      )}
      none="Sorry!! Currently No Storage Available."
      refusesNone
      onPull={() => {
        showAll()
        info.reload()
      }}
    />
  )
}
