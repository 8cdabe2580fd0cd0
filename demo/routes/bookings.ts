/*
 * Joins three kinds of booking into one set of routes and one paged list. Each desk keeps its own
 * bookings and hands over rows of a common shape, which the list call then filters, sorts and
 * completes.
 */
import type { Routes } from '../route.ts'
import { unitsOf } from '../town.ts'
import type { Town } from '../town.ts'
import { amenityBookings } from './amenityBookings.ts'
import { communityName, numberOf } from './bookingRows.ts'
import { classBookings } from './classBookings.ts'
import { storageBookings } from './storageBookings.ts'

const pageSize = 10
const kinds = ['20', '21', '3']

/** Amenities, classes and storage units, and the one list of what a resident has booked. */
export function bookings(town: Town): Routes {
  // Created once per town, so the calls and the list share the same bookings.
  const desks = [amenityBookings(town), classBookings(town), storageBookings(town)]
  return {
    ...Object.fromEntries(desks.flatMap(({ routes }) => Object.entries(routes))),

    '/ServiceRequest/mybookingreqlist': ({ text, list }) => {
      // Pages count from 1: page 2 holds the rows at index 10 to 19.
      const [id_user, kind, page] = [text('id_user'), text('id_service_type'), Number(text('page'))]
      const units = unitsOf(town, id_user)
        .filter(
          (one) => one.id_community === text('id_community') && list('id_unit_arr').includes(one.id_property),
        )
        .map((one) => one.id_property)
      // An unknown kind shows all of them. Sorting comes before slicing, so that page 1 has the
      // newest rows.
      return desks
        .flatMap(({ rows }) => rows())
        .filter((one) => one.id_user === id_user && units.includes(one.id_unit))
        .filter((one) => !kinds.includes(kind) || one.id_service_category === kind)
        .sort((a, b) => b.created_at.localeCompare(a.created_at))
        .slice((page - 1) * pageSize, page * pageSize)
        .map((one) => ({
          ...one,
          request_number: numberOf(one.request_id),
          community_name: communityName(town, one.id_unit),
        }))
    },
  }
}
