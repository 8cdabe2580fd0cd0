/*
 * Holds the shapes in which services and packages are read, the hours on offer, and the step from
 * a filled form to a request body. An entry of `hours`, such as "01:00 PM" for 13, comes back as
 * `wish.hour` and is sent unchanged.
 */
import { dayjs, maintainanceData } from '@/core/dates'
import { sameId, type UnitRecord } from '@/core/records'
import { id, record, requiredId, rows, text, within, type Id, type Read } from '@/core/shapes'

const Service = record({ id_zt_service: requiredId, service_name: text, image: text, id_master_data: id })
export type Service = Read<typeof Service>
export const Services = within('ZTservices', rows(Service))

const Package = record({
  label: text,
  price: text,
  data: rows(record({ label: text, data: rows(record({ icon: text, label: text })) })),
})
export type Package = Read<typeof Package>
export const Packages = rows(Package)

/** From "12:00 AM" to "11:00 PM". Counted in UTC, where no day lacks an hour. */
export const hours = Array.from({ length: 24 }, (_, hour) => dayjs.utc(0).hour(hour).format('hh:mm A'))

interface Wish {
  unit: Id
  type: Id
  name: string
  mobile: string
  day: string
  hour: string
}

/**
 * The form does not hold the precinct: it is looked up through the chosen unit, and is `undefined`
 * if no unit matches.
 */
export const maintenanceBody = (wish: Wish, service: Service, units: UnitRecord[], id_user?: Id) => ({
  id_property: wish.unit,
  id_precinct: units.find(({ id_property }) => sameId(id_property, wish.unit))?.id_precinct,
  sub_category: wish.type,
  preferred_date: maintainanceData(wish.day),
  preferred_time: wish.hour,
  contact_name: wish.name,
  contact_number: wish.mobile,
  id_main_category: service.id_master_data,
  id_user,
})
