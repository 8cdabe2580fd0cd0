/*
 * Pins how prices are worded and how photos are matched to amenities.
 */
import { read } from '@/core/shapes'
import { Amenities, priceOf } from './amenities'

// Only the exact text '0.00' counts as free, so a paid '0' is still written as an amount. Unpaid
// wins over whatever the amount says.
test.each([
  ['1200', 'Y', 'AED 1,200.00'],
  ['0.00', 'Y', 'Free'],
  ['0', 'Y', 'AED 0.00'],
  ['80.00', 'N', 'Free'],
  ['', 'Y', ''],
])('"%s", paid %s, reads "%s"', (amount, is_paid, price) => expect(priceOf({ amount, is_paid })).toBe(price))

test('an amenity gets its first photo, however the ids are written', () => {
  // Numbers here and text in the photos: the match must not depend on the type.
  const allAmenity = [{ id_community_asset: 7 }, { id_community_asset: 8 }]
  const asset_images = ['a', 'b'].map((image) => ({ id_community_asset: '7', image }))
  const { amenities, assetImages } = read(Amenities, { allAmenity, asset_images })
  expect(amenities.map(({ image }) => image)).toEqual(['a', undefined])
  expect(assetImages).toEqual(asset_images)
  expect(read(Amenities, { allAmenity }).assetImages).toBeNull()
})
