/*
 * Shapes the server's amenity list for the cards and words their prices. Photos arrive in a list
 * of their own and are joined to the amenities by id, the first match winning.
 */
import { inDirhams } from '@/core/amounts'
import { sameId } from '@/core/records'
import { amount, id, mapped, part, read, record, rows, text, type Read } from '@/core/shapes'
import { wholeRows } from '../info'

const Amenity = record({
  id_community_asset: id,
  assets_name: text,
  amount: text,
  is_paid: text,
  location: text,
  max_members: text,
  is_bookable: text,
})

/** The amenities, each with its first photo; `assetImages` are all photos as they came. */
export const Amenities = mapped(
  part({
    allAmenity: rows(Amenity),
    asset_images: wholeRows(record({ id_community_asset: id, image: text })),
  }),
  ({ allAmenity, asset_images }) => ({
    amenities: allAmenity.map((one) => ({
      ...one,
      image: asset_images.find((photo) => sameId(photo.id_community_asset, one.id_community_asset))?.image,
    })),
    assetImages: asset_images.length ? asset_images.map(({ whole }) => whole) : null,
  }),
)
export type Amenity = Read<typeof Amenities>['amenities'][number]

/**
 * Gives 'Free', an amount in dirhams, or nothing when the amount can't be read.
 */
export function priceOf(amenity: Pick<Amenity, 'amount' | 'is_paid'>) {
  // This comes before the amount is read, so an unpaid amenity is free even if its amount is
  // unreadable. The comparison is by text: '0' does not match.
  if (amenity.amount === '0.00' || amenity.is_paid !== 'Y') return 'Free'
  return read(amount, amenity.amount) === undefined ? '' : inDirhams(amenity.amount)
}
