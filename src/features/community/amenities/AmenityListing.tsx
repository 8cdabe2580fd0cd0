/*
 * Lists a community's amenities as cards and opens the details of the one that is pressed.
 * `useLoad` asks for the list and shapes the answer with `Amenities`; `CardList` then draws the
 * rows or the waiting, failed and empty states. The photos of the whole list travel along to the
 * details screen.
 */
import { View } from 'react-native'
import { getResizedImage } from '@/core/getResizedImage'
import { useAppState } from '@/core/store'
import { direct } from '@/server/call'
import { amenityListApi } from '@/server/requests/bookings'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { useLoad } from '@/ui/hooks/useLoad'
import { OpaqueGradImageMask } from '@/ui/motion/OpaqueGradImageMask'
import { go } from '@/ui/navigation/go'
import { Touch } from '@/ui/Touch'
import { CardList } from '../CardList'
import type { TabProps } from '../home/TabProps'
import { looks } from '../looks'
import { Photo } from '../Photo'
import { Place } from '../Place'
import { Amenities, priceOf, type Amenity } from './amenities'

/**
 * Made once outside the component, so that each render hands `useLoad` the same function.
 */
const amenityList = direct(amenityListApi)

export function AmenityListing({ communityId, info }: TabProps) {
  const { id_user } = useAppState(({ user }) => user.data)
  const load = useLoad(amenityList, { id_community: communityId, id_user }, Amenities)
  // `assetImages` holds the photos of the whole list as the server wrote them, not just this
  // amenity's, and is null when there are none.
  const open = ({ id_community_asset }: Amenity) =>
    go('AmenityDetails', { id: id_community_asset, communityId, assetImages: load.data?.assetImages })
  // With `refusesNone`, a refusal by the server reads as an empty list and not as a failure to try
  // again. A pull reloads this list by itself; `onPull` adds the community's `info`.
  return (
    <CardList
      load={load}
      rows={load.data?.amenities}
      card={(amenity) => <AmenityBooking values={amenity} onPress={() => open(amenity)} />}
      none="No Amenity Listing Data"
      refusesNone
      onPull={info.reload}
    />
  )
}

/**
 * The picture and the button lead to the same place; `is_bookable` changes only the button's
 * words.
 */
const AmenityBooking = ({ values, onPress }: { values: Amenity; onPress: () => void }) => (
  <Card testID="Amenity">
    <Touch onPress={onPress} dim={0.85}>
      <Photo address={getResizedImage(values.image, { width: 350 })} style={looks.cover}>
        <OpaqueGradImageMask start={0.2} />
        <View style={looks.overCover}>
          <CustomText numberOfLines={2} style={looks.coverTitle}>
            {values.assets_name}
          </CustomText>
          <CustomText style={looks.coverText}>{priceOf(values)}</CustomText>
        </View>
      </Photo>
      <View style={looks.words}>
        <Place name={values.location} />
        {values.max_members ? (
          <CustomText style={looks.quiet}>Max Members: {values.max_members}</CustomText>
        ) : null}
      </View>
    </Touch>
    <View style={looks.foot}>
      <KeldButton active title={values.is_bookable === 'Y' ? 'Book Now' : 'More Details'} onPress={onPress} />
    </View>
  </Card>
)
