import { CommunityTab } from '@/core/communityTabs'
import type { Fields } from '@/core/records'
import type { RouteName } from '@/core/routes'
import type { Id } from '@/core/shapes'

type Screen = readonly [name: RouteName, params: Fields]

/** Reads an address of the residents' portal as a screen of the app, unless a part of it is missing. */
type Reading = (address: string, community?: Id) => Screen | undefined

const wallPost: Reading = (address) => {
  const [community, eventId] = address.split('communitywall/index/')[1]?.split('/?id=') ?? []
  if (!community || !eventId) return undefined
  return ['CommunityDetails', { community, selectedId: CommunityTab.wall, eventId }]
}

/** For an address that holds the request's id at this place, counted from its end. */
const request =
  (name: RouteName, place: number, params: Fields): Reading =>
  (address, community) => {
    const request_id = address.split('/').at(place)
    return request_id ? [name, { request_id, community, ...params }] : undefined
  }

const readings: readonly [sign: string, Reading][] = [
  ['communitywall', wallPost],
  ['service/srvDetails', request('ServiceRequest', -1, { selected: 1 })],
  ['booking/bookingDetails', request('MyBookings', -1, { service_req_category: 20 })],
  ['course/courseDetails', request('MyBookings', -3, { service_req_category: 21 })],
]

/** Where a link in a message leads: to a screen, out of the app, or nowhere. */
export function destinationOf(address: string, community?: Id): Screen | 'outside' | undefined {
  if (!address || address.startsWith('about:')) return undefined
  const [, read] = readings.find(([sign]) => address.includes(sign)) ?? []
  if (!read) return 'outside'
  return read(address, community) ?? (address.includes('redirect_to') ? undefined : 'outside')
}
