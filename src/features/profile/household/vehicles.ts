import { dayjs, yearDayMonth } from '@/core/dates'
import { sameId, type ServerReply, type UnitRecord } from '@/core/records'
import { amount, asIs, id, part, read, record, rows, text, type Id, type Read } from '@/core/shapes'
import { dataUrl, type UploadItem } from '@/ui/uploads/UploadItem'

export const Vehicle = record({
  id_property_parking: id,
  id_community: id,
  unit_name: text,
  vehicle_no: text,
  plate_source: text,
  plate_code: text,
  make_year: text,
  vehicle_model: text,
  vehicle_color: text,
  vehicle_expiry: text,
  is_acknowledge: text,
  key: asIs,
  is_sync: text,
  file_attachment: text,
})
export type Vehicle = Read<typeof Vehicle>

/** The one community whose vehicles are passed on to another system, which gives each a key. */
const SYNCED_COMMUNITY = 122

/** There, a vehicle that is still on its way cannot be deleted, and one that has not quite arrived looks so. */
export function deletionOf({
  id_community,
  key,
  is_sync,
}: Pick<Vehicle, 'id_community' | 'key' | 'is_sync'>) {
  const isSynced = sameId(id_community, SYNCED_COMMUNITY)
  return {
    disabled: isSynced && key == null && is_sync === 'N',
    faded: isSynced && (key == null || is_sync !== 'Y'),
  }
}

const Parking = part({
  message: text,
  used_limit: amount,
  data: rows(record({ limit: amount, is_active: text })),
})

export const noParking =
  'Dear Resident, Currently there is no parking space assigned for this unit. Please contact admin for more details'
export const parkingFull = 'Dear Resident, You have reached the maximum parking limit for this unit'

/** Why a unit can take no further vehicle; "" when it can. */
export function parkingRefusal(reply: ServerReply) {
  const { message, used_limit = 0, data: spaces } = read(Parking, reply)
  if (reply.data == null) return message || 'Something went wrong!!'
  if (!spaces.length || spaces.some(({ is_active }) => is_active !== 'Y')) return noParking
  // One limit that is unknown leaves the whole unknown, and then nothing fits.
  const total = spaces.reduce((sum, { limit = NaN }) => sum + limit, 0)
  return used_limit < total ? '' : parkingFull
}

interface VehicleValues {
  number: string
  source: string
  code: string
  make: string
  model: string
  color: string
  expiry: string
  year: string | number
  photo: UploadItem[]
}

export const vehicleBody = (values: VehicleValues, unit: UnitRecord, id_user: Id | null) => ({
  id_unit: unit.id_property,
  id_community: unit.id_community,
  id_user,
  vehicle_no: values.number,
  vehicle_plate_src: values.source,
  vehicle_plate_code: values.code,
  vehicle_model: values.model,
  vehicle_make: values.make,
  vehicle_color: values.color,
  make_year: values.year,
  // A registration lasts a year.
  vehicle_expiry: values.expiry || yearDayMonth(dayjs().add(1, 'year')),
  // The server takes the photo under this label.
  file_attachment: values.photo[0] ? dataUrl(values.photo[0], 'pdf') : '',
})
