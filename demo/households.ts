/*
 * Builds the sample household of user 1001: its members, vehicles and personal documents, beside
 * fixed tables of relations and parking spaces. Each create function returns a fresh list of fresh
 * objects, so a caller may change its own list without touching another's. `relations` and
 * `parking` are made once on import and shared. Expiry dates are counted from the day on which a
 * function is called.
 */
import { dayFromNow } from './dates.ts'

export interface Member {
  id_property_members: string
  id_user: string
  name: string
  email: string
  mobile_no: string
  gender: string
  relation: string
  is_active: 'Y' | 'N'
  image?: string
}

/**
 * The index signature admits further fields, such as `plate_source`, but only as text or null, so
 * a year is written '2021'. A record may lack any of these extras.
 */
export interface Vehicle {
  id_property_parking: string
  id_user: string
  id_unit: string
  id_community: string
  unit_name: string
  vehicle_no: string
  [field: string]: string | null
}

/**
 * Ids follow the position: 'Spouse' is '51' and 'Domestic helper' '58'. A name put in the middle
 * would shift the ids after it, so add new ones at the end.
 */
export const relations = [
  'Spouse',
  'Son',
  'Daughter',
  'Father',
  'Mother',
  'Brother',
  'Sister',
  'Domestic helper',
].map((name, index) => ({ id: `${51 + index}`, name }))

export const createMembers = (): Member[] =>
  (
    [
      ['Khalid Al Suwaidi', '+971502223344', 'Male', 'Spouse', 'Y', '/pictures/tenant.png'],
      ['Noora Al Suwaidi', '971555667788', 'Female', 'Daughter', 'Y', ''],
      // An old record, which lacks what the form asks for today.
      ['Salem Al Suwaidi', '', '', 'Cousin', 'Y', undefined],
      ['Rosa Mendes', '+971524445566', 'Female', 'Domestic helper', 'N', ''],
    ] as const
  ).map(([name, mobile_no, gender, relation, is_active, image], index) => ({
    id_property_members: `${6101 + index}`,
    id_user: '1001',
    email: `${name.split(' ')[0]!.toLowerCase()}@example.com`,
    ...{ name, mobile_no, gender, relation, is_active, image },
  }))

export const createVehicles = (): Vehicle[] => [
  {
    ...{ id_property_parking: '6201', id_user: '1001', id_unit: '1213', id_community: '12' },
    ...{ unit_name: 'A-1204', vehicle_no: '48213', plate_source: 'Abu Dhabi', plate_code: '11' },
    ...{ make_year: '2021', vehicle_model: 'Estate', vehicle_color: 'Pearl white' },
    ...{
      vehicle_expiry: dayFromNow(210),
      is_acknowledge: 'Y',
      file_attachment: '/pictures/lumira-heights.jpg',
    },
  },
  {
    ...{ id_property_parking: '6202', id_user: '1001', id_unit: '2712', id_community: '27' },
    ...{ unit_name: 'Villa 14', vehicle_no: '7730' },
  },
  // In a garage with barriers of its own, which do not know the vehicle yet.
  {
    ...{ id_property_parking: '6203', id_user: '1001', id_unit: '12201', id_community: '122' },
    ...{ unit_name: 'Harbour Garage 17', vehicle_no: '90514', plate_source: 'Dubai', plate_code: 'K' },
    ...{ key: null, is_sync: 'N' },
  },
]

/** The parking spaces of the units that have any. */
export const parking: Record<string, { limit: string; is_active: 'Y' | 'N' }[]> = {
  1213: [{ limit: '3', is_active: 'Y' }],
  2712: [{ limit: '1', is_active: 'Y' }],
  1212: [{ limit: '1', is_active: 'Y' }],
  1223: [{ limit: '1', is_active: 'N' }],
}

/**
 * The last number of a row is the days until expiry.
 */
export const createPersonalDocuments = () =>
  (
    [
      ['12', 'Emirates ID', 'Y', 420],
      ['12', 'Passport', 'N', 1300],
      ['27', 'Title deed', 'Y', 3000],
    ] as const
  ).map(([id_community, document_title, is_approved, days]): Record<string, string> => ({
    ...{ id_user: '1001', id_community, document_title, is_approved },
    expiry_date: dayFromNow(days),
  }))
