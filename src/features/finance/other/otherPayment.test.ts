/*
 * Checks the request body for a bank transfer and for a cheque with and without courier pick-up.
 * The form values stay filled in throughout, so a value that slipped out of a field hidden by the
 * mode would show up in the comparison.
 */
import { otherPaymentBody } from './otherPayment'

const unit = { id_property: '7', id_community: '1', id_precinct: '12', unit_name: 'A' }
const typed = {
  accountno: '123',
  bankname: 'Palm',
  chequeno: '456',
  proof: { img: 'JVBERi0', typeOfImg: 'pdf' },
  remark: '',
  pickupDate: '2024-05-12',
  pickupAddress: 'Street 1',
  pickupCity: '2',
}
const bare = {
  id_community: '1',
  id_precinct: 12,
  id_unit: '7',
  id_service: '53',
  bank_name: 'null',
  chq_no: 'null',
  shipment_date: 'null',
  prefered_address: 'null',
  pickup_address: 'null',
  city_name: 'null',
  prefered_city: 'null',
  postal_code: 'null',
  created_by: 5,
  request_by: 5,
  account_no: 'null',
  comment: '',
  attachment: 'JVBERi0',
}
const cheque = { id_service: '54', bank_name: 'Palm', chq_no: '456', account_no: '123' }

test.each([
  ['53', true, {}],
  ['54', false, cheque],
  ['54', true, { ...cheque, shipment_date: '2024-05-12', pickup_address: 'Street 1', city_name: 'Dubai' }],
])('mode %s (shipping: %s) sends only what it shows', (mode, withShipping, shown) => {
  const body = otherPaymentBody({ ...typed, mode, withShipping }, 'Dubai', unit, { id_user: 5 })
  // Comparing entries makes the order of the fields count as well. Spreading `shown` over `bare`
  // changes values but keeps the positions of `bare`.
  expect(Object.entries(body)).toEqual(Object.entries({ ...bare, ...shown }))
})
