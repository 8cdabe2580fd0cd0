import dayjs from 'dayjs'
import { now } from '../dates.ts'
import { required } from '../route.ts'
import type { Routes } from '../route.ts'
import { residentOf, unitsOf } from '../town.ts'
import type { Town } from '../town.ts'

/** A booking of any kind, as the list of a resident's bookings shows it. */
export interface BookingRow {
  request_id: string
  id_user: string
  id_unit: string
  id_service_category: '20' | '21' | '3'
  service_category: string
  assets_name: string
  serv_status?: string
  storage_status?: string
  check_in: string
  created_at: string
}

/** One kind of booking: its calls, and its share of the list. */
export interface Desk {
  routes: Routes
  rows: () => BookingRow[]
}

export const numberOf = (id: string) => `BK-${id}`

export const nextId = (ids: string[]) => `${Math.max(...ids.map(Number)) + 1}`

export const ownUnit = (town: Town, id_user: string, id_unit: string, id_community: string) =>
  required(
    unitsOf(town, id_user).find((one) => one.id_property === id_unit && one.id_community === id_community),
    'You have no such unit in this community',
  )

export const communityName = (town: Town, id_unit: string) => {
  const unit = town.units.find((one) => one.id_property === id_unit)
  return town.communities.find((one) => one.id_community === unit?.id_community)?.reference_number
}

export const nameOf = (town: Town, id_user: string) => residentOf(town, id_user)?.first_name ?? ''

/** A comment, with its time under both of the names that it goes by. */
export const remark = (town: Town, id_user: string, comments: string) => ({
  id_user_type: '1',
  first_name: nameOf(town, id_user),
  comments: required(comments.trim() || undefined, 'Please write a comment'),
  created_at: now(),
  created_on: now(),
})

/** A date in any of the forms in which the app writes them, as the back end does. */
export const dayOf = (date: string) =>
  required(dayjs(date).isValid() ? dayjs(date).format('YYYY-MM-DD') : undefined, 'Please choose a date')
