/*
 * Lists the amenities, classes and storage units that a community offers, shaped for the caller.
 * Lists are narrowed with within to the community named in the call, then marked with what depends
 * on the resident or the town, such as favourites, holders and tenancies. Nothing is booked here,
 * and the shared offerings are copied or filtered, not changed.
 */
import dayjs from 'dayjs'
import { hosted } from '../hosted.ts'
import { amenities, classes, favouriteClasses, holderOf, storageUnits } from '../offerings.ts'
import { Refusal } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import { tenuresOf, unitsOf } from '../town.ts'
import type { Town } from '../town.ts'

type Class = (typeof classes)[number]

const isFor = (group: string) => (one: Class) => one.packages.some((pack) => pack.group_name === group)
/**
 * The class's own fees are part of the list, so Math.max has a number to work with even when there
 * are no packages. Fees of 50 with packages at 300 and 420 give 420.
 */
const highestFee = (one: Class) => Math.max(...[one, ...one.packages].map(({ fees }) => Number(fees)))

/**
 * Search keys with a fixed meaning. A Map is used so that a typed word such as "constructor" can't
 * match something inherited, as it could on a plain object.
 */
const kinds = new Map<string, (one: Class) => boolean>([
  ['sort_kids', isFor('Children')],
  ['sort_adults', isFor('Adults')],
  ['sort_fitness', (one) => one.class_category === 'Fitness'],
  ['sort_lifestyle', (one) => one.class_category === 'Lifestyle'],
])
/**
 * Keys that sort and don't filter. searchClass keeps them out of its tests, or they would be
 * searched for as words in class names.
 */
const orders = new Map<string, (a: Class, b: Class) => number>([
  ['sort_old', (a, b) => Number(a.id_programs) - Number(b.id_programs)],
  ['sort_new', (a, b) => Number(b.id_programs) - Number(a.id_programs)],
  ['sort_price', (a, b) => highestFee(b) - highestFee(a)],
])

/** The next day on which a class meets. */
function nextSession({ schedules }: Class) {
  // Runs from tomorrow to the same weekday next week, so a class that meets only today gets the
  // date seven days on. Without schedules nothing matches and listed turns the result into null.
  const week = Array.from({ length: 7 }, (_, i) => dayjs().add(i + 1, 'day'))
  return week.find((date) => schedules.some(({ day }) => day === `${date.day()}`))?.format('YYYY-MM-DD')
}

/** In a list, what a class has none of is null. */
const listed = (one: Class, isFavourite = false) => ({
  ...one,
  packages: one.packages.length ? one.packages : null,
  schedules: one.schedules.length ? one.schedules : null,
  start_date: nextSession(one) ?? null,
  is_favorite: Number(isFavourite),
})

/**
 * Keeps the row type of whatever list it is given, and returns a new array, which searchClass may
 * then sort in place.
 */
const within = <Row extends { id_community: string }>(rows: Row[], { text }: Call) =>
  rows.filter((one) => one.id_community === text('id_community'))

/** The lists of what can be booked in a community. */
export function communityOfferings(town: Town): Routes {
  function storageItem({ offer, ...unit }: (typeof storageUnits)[number]) {
    const held = holderOf(town, unit.id_community_storage)
    // A unit that is held shows no offer. For a free one at 400 with 25 percent off, dis_rent is
    // '300.00'.
    const promotion = held ? null : offer
    return {
      ...unit,
      image_name: hosted(unit.image_name),
      disc_set: promotion,
      disc_amt: promotion && { dis_rent: (Number(unit.rent) * (1 - promotion.percentage / 100)).toFixed(2) },
      booked_status: held ? 1 : null,
      id_storage_booking: held?.id_storage_booking ?? null,
      id_user: held?.id_user ?? null,
      id_unit: held?.id_unit ?? null,
      check_out: held?.check_out ?? null,
      req_payment_status: held?.req_payment_status ?? null,
    }
  }

  return {
    'GET /Amenity/amenitylist': (call) => ({
      allAmenity: within(amenities, call),
      asset_images: within(amenities, call).map(({ id_community_asset, image }) => ({
        id_community_asset,
        image: hosted(image),
      })),
    }),

    'GET /clbk/classlist': (call) =>
      within(classes, call)
        .map((one) => listed(one, favouriteClasses(town).has(`${call.text('id_user')}/${one.id_programs}`)))
        .filter((one) => one.is_favorite || call.text('class_type') !== '1'),

    'GET /clbk/searchClass': (call) => {
      const keys = JSON.parse(call.text('search_key')) as string[]
      // A key that names no known kind is looked for in the class name, ignoring case.
      const tests = keys
        .filter((key) => !orders.has(key))
        .map(
          (key) =>
            kinds.get(key) ?? ((one: Class) => one.program_name.toLowerCase().includes(key.toLowerCase())),
        )
      // One matching test is enough, so two kinds widen the result. With only sort keys there are
      // no tests and every class of the community stays.
      const found = within(classes, call).filter((one) => !tests.length || tests.some((test) => test(one)))
      // Sorting is stable, so with several sort keys the last one decides and the earlier ones
      // order the ties.
      for (const key of keys) if (orders.has(key)) found.sort(orders.get(key))
      return found.map((one) => listed(one))
    },

    '/Storage/strbklist': (call) => {
      const { text } = call
      const homes = within(unitsOf(town, text('id_user')), call).map((unit) => unit.id_property)
      // Limited to homes in the community asked about, so a tenancy elsewhere counts neither for
      // access nor for the owner and tenant flags.
      const tenures = tenuresOf(town, text('id_user')).filter((one) => homes.includes(one.id_property))
      if (!tenures.length) throw new Refusal('You have no unit in this community')
      const tenancy = tenures.find((one) => one.as === 'tenant')

      const all = within(storageUnits, call)
      const named = ['storage_name', 'location', 'store_type'] as const
      // An empty lower bound counts as 0 and an empty upper bound as Infinity. With rent_from
      // '300' and no rent_to, units from 300 upwards pass, both ends included.
      const isBetween = (figure: string, range: string) =>
        Number(figure) >= Number(text(`${range}_from`)) &&
        Number(figure) <= Number(text(`${range}_to`) || Infinity)
      // The choices for name, location and type are built from all units of the community, not the
      // filtered ones, so picking one filter doesn't empty the others. The Set drops duplicates.
      // Remaining months are whole months, with any part of a month cut off.
      return {
        storage_list: all
          .filter((unit) => named.every((field) => !text(field) || unit[field] === text(field)))
          .filter((unit) => isBetween(unit.rent, 'rent') && isBetween(unit.store_width_hight, 'size'))
          .map(storageItem),
        is_owner: tenures.some((one) => one.as === 'owner') ? 'Y' : 'N',
        is_tenant: tenancy ? 'Y' : 'N',
        contractStatus: 0,
        tanentRemainingMonths: tenancy ? dayjs(tenancy.end).diff(dayjs(), 'month') : null,
        ...Object.fromEntries(
          named.map((field) => [
            field,
            [...new Set(all.map((unit) => unit[field]))].map((value) => ({ [field]: value })),
          ]),
        ),
      }
    },
  }
}
