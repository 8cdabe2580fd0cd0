/*
 * Checks the form bodies that `bodies.ts` builds by comparing the whole query text, so the names,
 * the order of the fields and the row numbers are all pinned. The bodies share one `asker`, and
 * `pickup` fills the courier fields where shipping is chosen. In both courier tables the last case
 * names a city outside the offered list, which is sent as an empty field while the address still
 * goes out.
 */
import type { Fields } from '@/core/records'
import { read } from '@/core/shapes'
import { query } from '@/server/request'
import {
  OwnerOffer,
  ownerRequestBody,
  postponementBody,
  postponementChargeBody,
  replacementBody,
} from './bodies'

const asker = { id_user: 5, unit: { id_property: '7', id_community: '1', id_precinct: '12', unit_name: 'A' } }
const pickup = { pickupDate: '2024-05-12', pickupAddress: 'Street' }
/**
 * Decoding undoes the escapes for brackets, commas and colons, so the expected texts can be
 * written plainly. A null body stays null instead of reaching `query`.
 */
const written = (body: Fields | null) => body && decodeURIComponent(query(body))

test.each([
  [false, '2', 'aramex=0&way=&prefered_address=&prefered_city='],
  [true, '2', 'aramex=1&way=1&prefered_address=Street&prefered_city=2'],
  [true, '9', 'aramex=1&way=1&prefered_address=Street&prefered_city='],
])('a replacement (shipping: %s, city %s)', (withShipping, pickupCity, courier) => {
  // JavaScript walks these number keys as 3, 8, yet the expected text has 8 at [0]: the row
  // numbers follow the array of cheques, not this object.
  const newCheques = {
    8: { bank: '11', copy: { img: 'AA', typeOfImg: 'pdf' } },
    3: { bank: '12', copy: { img: 'BB', typeOfImg: 'jpg' } },
  }
  const values = { ...pickup, newCheques, withShipping, pickupCity, way: 1 }
  expect(
    written(replacementBody(asker, [{ id: 8 }, { id: 3 }], values, [{ value: '2', title: 'Dubai' }])),
  ).toBe(
    [
      'id_user=5&id_precinct=12&id_property=7',
      'replacementCopy[0]=data:image/png;base64,AA&master_cheque[0]=8&bank[0]=11',
      'replacementCopy[1]=data:image/png;base64,BB&master_cheque[1]=3&bank[1]=12',
      courier,
    ].join('&'),
  )
})

test('a postponement is charged for the cheques that have a day, counted among themselves', () => {
  // Without `postDate` this row is dropped before numbering, so the dated cheque gets [0] although
  // it stands second.
  const undated = { id: 1, cheque_date: '2024-06-01' }
  const dated = { id: 2, cheque_date: '2024-07-01', postDate: '2024-07-09' }
  expect(postponementChargeBody(asker, [undated])).toBeNull()
  expect(written(postponementChargeBody(asker, [undated, dated]))).toBe(
    'cheque_date[0]=2024-07-01&selectedDate[0]=2024-07-09&id_property=7',
  )
  // `postponementBody` drops no rows itself, so it is handed the dated cheque alone.
  expect(written(postponementBody(asker, [dated]))).toBe(
    'id_precinct=12&id_property=7&id_user=5&master_cheque[0]=2&old_cheque_date[0]=2024-07-01&postpone_date[0]=2024-07-09',
  )
})

test.each([
  [false, '2', 'pickup_address=&prefered_city=&shipment_date=null&aramex=0'],
  [true, '2', 'pickup_address=Street&prefered_city=2&shipment_date=2024-05-12&aramex=1'],
  [true, '1', 'pickup_address=Street&prefered_city=&shipment_date=2024-05-12&aramex=1'],
])('an owner’s request (shipping: %s, city %s)', (withShipping, pickupCity, courier) => {
  // The offer goes through `read` because the city lookup needs the shape that `names` makes of
  // `city_list`.
  const offer = read(OwnerOffer, {
    id_property: 7,
    admin_fee: 50,
    chequeId: '1,2',
    city_list: { 2: 'Dubai' },
  })!
  expect(written(ownerRequestBody(asker, offer, { ...pickup, withShipping, pickupCity }, 99))).toBe(
    `id_user=5&id_property=7&id_precinct=12&admin_fee=50&${courier}&chequeIds=1,2&loginhistory_id=99`,
  )
})
