/*
 * Reads the amenity's id from the route's params, loads its details for the signed-in user and
 * lays them out in the shared offer frame. Until there is data, a waiting frame gets the load
 * instead. The booking form follows the facts only where the amenity is both bookable and active.
 */
import { inDirhams, numberFormat } from '@/core/amounts'
import { dateMonthYear } from '@/core/dates'
import { sameId } from '@/core/records'
import { id, part, read, record, rows, text } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { direct } from '@/server/call'
import { amenityDetailsApi } from '@/server/requests/bookings'
import { useLoad } from '@/ui/hooks/useLoad'
import { useParams } from '@/ui/navigation/useParams'
import { AwaitedOffer, Facts, OfferFrame } from '../offer/OfferFrame'
import { Amenity, priceOn } from './amenity'
import { AmenityForm } from './AmenityForm'

const Params = part({
  id,
  communityId: id,
  assetImages: rows(record({ id_community_asset: id, image: text })),
})
/**
 * Made once at module level, so each render hands `useLoad` the same function.
 */
const askAmenity = direct(amenityDetailsApi)

/** A court, a room or a terrace, and the form that books an hour of it. */
export default function AmenityDetails() {
  const params = read(Params, useParams())
  const { id_user } = useAppState(({ user }) => user.data)
  const load = useLoad(askAmenity, { id_community_asset: params.id, id_user }, Amenity)
  const amenity = load.data
  if (!amenity) return <AwaitedOffer title="Amenity Booking" load={load} />

  const { id_community_asset, assets_name, location } = amenity
  // The cover is taken from the pictures in the params, matched by asset id, not from the loaded
  // details. Without a match the frame gets an empty list.
  const cover = params.assetImages.find((one) => sameId(one.id_community_asset, id_community_asset))?.image
  // False unless the amenity is paid. A price of 0 is falsy too, so both cases read "Free" below.
  const fee = amenity.is_paid === 'Y' && priceOn(amenity)
  return (
    <OfferFrame
      name={assets_name}
      pictures={cover ? [cover] : []}
      lines={[fee ? inDirhams(fee) : 'Free', dateMonthYear(amenity.created), location]}
      description={amenity.description}
      backID="AmenityDetail-Back btn"
    >
      <Facts
        facts={[
          ['Capacity', String(amenity.max_members ?? '')],
          ['Location', location],
          ['Features', '0'],
          ['Fees (AED)', fee ? String(numberFormat(fee)) : 'Free'],
        ]}
      />
      {amenity.is_bookable === 'Y' && amenity.is_active === 'Y' && (
        <AmenityForm
          amenity={amenity}
          id={params.id ?? id_community_asset}
          communityId={params.communityId}
        />
      )}
    </OfferFrame>
  )
}
