/*
 * Pins down the rules of vehicles.ts: when a unit can take another vehicle, when a vehicle can be
 * deleted, and what a registration sends.
 */
import { deletionOf, noParking, parkingFull, parkingRefusal, vehicleBody } from './vehicles'

const space = (limit: unknown, is_active = 'Y') => ({ limit, is_active })

// Limits are added up and compared with the used count: 1 of 1 + 1 fits, 2 of 2 does not. A
// missing used_limit counts as 0. 'many' makes the total NaN, and 0 < NaN is false, so the unit
// counts as full. False as data is an answer without spaces, whereas null is a refusal that brings
// its own message.
test.each([
  [{ data: [space('2')], used_limit: 1 }, ''],
  [{ data: [space(1)] }, ''],
  [{ data: [space('1'), space('1')], used_limit: '1' }, ''],
  [{ data: [space('1'), space('1')], used_limit: 2 }, parkingFull],
  [{ data: [space(5), space('many')], used_limit: 0 }, parkingFull],
  [{ data: [space(2), space(2, 'N')], used_limit: 0 }, noParking],
  [{ data: [] }, noParking],
  [{ data: false }, noParking],
  [{ data: null, message: 'Not your unit' }, 'Not your unit'],
  [{}, 'Something went wrong!!'],
])('the parking answer %j is refused with "%s"', (reply, refusal) => {
  expect(parkingRefusal(reply)).toBe(refusal)
})

// '122' and 122 are the same community, and null and undefined both mean no key.
test.each([
  ['122', null, 'N', true, true],
  [122, 'k', 'N', false, true],
  [122, undefined, 'Y', false, true],
  [122, undefined, '', false, true],
  [122, 'k', 'Y', false, false],
  [12, null, 'N', false, false],
])(
  'community %p, key %p, synced %p: Delete is disabled %p, faded %p',
  (id_community, key, is_sync, disabled, faded) => {
    expect(deletionOf({ id_community, key, is_sync })).toEqual({ disabled, faded })
  },
)

describe('a registration', () => {
  const unit = { id_property: 1213, id_community: '12', id_precinct: '121', unit_name: 'A-1204' }
  const least = {
    number: '77',
    source: 'Dubai',
    code: 'K',
    make: 'Van',
    model: '',
    color: '',
    expiry: '',
    year: '',
    photo: [],
  }
  afterEach(() => jest.useRealTimers())

  test('without the optional fields lasts a year', () => {
    // Month 11 is December. The clock must be fixed before vehicleBody reads it, so that one year
    // on gives 2031-12-31.
    jest.useFakeTimers({ now: new Date(2030, 11, 31, 12) })
    expect(vehicleBody(least, unit, '1001')).toEqual({
      id_unit: 1213,
      id_community: '12',
      id_user: '1001',
      vehicle_no: '77',
      vehicle_plate_src: 'Dubai',
      vehicle_plate_code: 'K',
      vehicle_model: '',
      vehicle_make: 'Van',
      vehicle_color: '',
      make_year: '',
      vehicle_expiry: '2031-12-31',
      file_attachment: '',
    })
  })

  test('carries the picked day, and the photo labelled as a PDF', () => {
    const values = { ...least, expiry: '2033-02-01', photo: [{ img: 'AAAA', typeOfImg: 'png' }] }
    expect(vehicleBody(values, unit, '1001')).toMatchObject({
      vehicle_expiry: '2033-02-01',
      file_attachment: 'data:image/pdf;base64,AAAA',
    })
  })
})
