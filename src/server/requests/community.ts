/*
 * Declares the calls for a community's wall and events and for the parts of the dashboard. The
 * rows are independent of one another and keep no state here.
 */
import type { Value } from '@/core/records'
import { encoded, get, post, query } from '../request'

// The community and its wall
export const communityInfoApi = post('communityinfo', { login: true })
export const wallApi = post('wall', { login: true })
export const submitWallApi = post('insertCommunityCommment', { login: true })
export const eventInterestApi = post('eventInterest', { login: true })
/**
 * `query` itself builds the tail, so its pairs follow the address with no `?` put in between.
 */
export const upcomingEventNotification = get('upcomingEventNotifications', query)
export const storePopUpInfoApi = post('storePopUpInfo')

// What the dashboard shows
export const lifestyle = post('lifestyle', { login: true })
export const communitywall = post('communitywall', { login: true })
export const documents = post('getUserDocument', { login: true })
/**
 * Takes one id or a list: wrapping and flattening turn both 5 and [5] into `5`, while [5, 8]
 * becomes `5,8`. Each id is encoded before the join, so the commas between them stay separators.
 * An empty list gives an empty tail.
 */
export const getEventGalleriesApi = get(
  'getEventGalleries',
  (ids: Value | Value[]) => [ids].flat().map(encoded).join(','),
  { answers: 400 },
)
/**
 * Unlike the galleries above, this takes a single value, not a list.
 */
export const getGalleryFoldersApi = get('getEventGalleryFolders', encoded, { answers: 400 })
export const upcomingevents = post('upcomingevents')
export const services = post('services', { login: true })
export const getfeedbackdashboard = post('getfeedbackdashboard', { login: true })
