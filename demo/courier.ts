/*
 * Prices a courier's way by city and gives a unit's address with the city id that the price is
 * worked out from. Both rest on the cities table.
 */
import { required } from './route.ts'
import type { Town } from './town.ts'

/** Where the courier drives. */
export const cities: Record<string, string> = {
  1: 'Abu Dhabi',
  2: 'Dubai',
  3: 'Sharjah',
  4: 'Ajman',
  5: 'Umm Al Quwain',
  6: 'Ras Al Khaimah',
  7: 'Fujairah',
}

/** One way costs more the further the city is. */
export function courierCharge(city_id: string) {
  required(cities[city_id], 'The courier does not drive there')
  // The id itself is the distance step: Dubai, 2, costs 40 and Fujairah, 7, costs 65.
  return 30 + 5 * Number(city_id)
}

export function addressOf(town: Town, id_property: string) {
  const { unit_name, id_community, ou_city } = required(
    town.units.find((unit) => unit.id_property === id_property),
    'Please choose a unit',
  )
  const community = town.communities.find((one) => one.id_community === id_community)
  // Goes from the name back to the id; a city outside the table gives undefined.
  const city_id = Object.keys(cities).find((id) => cities[id] === ou_city)
  return { address: `${unit_name}, ${community?.address}`, city: ou_city, city_id }
}
