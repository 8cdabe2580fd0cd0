/*
 * Binds the community's requests to action names and hands out the creators that screens dispatch.
 * call and submit join a name to a request, while setter makes an action straight from a payload
 * without asking the server. The announcements use both ways: a request brings them in, and a
 * setter later puts an empty answer in their place.
 */
import type { ServerReply } from '@/core/records'
import { call, setter, submit } from '../call'
import {
  communityInfoApi,
  communitywall,
  documents,
  eventInterestApi,
  getEventGalleriesApi,
  getfeedbackdashboard,
  getGalleryFoldersApi,
  lifestyle,
  services,
  storePopUpInfoApi,
  submitWallApi,
  upcomingEventNotification,
  upcomingevents,
  wallApi,
} from '../requests/community'

// The community and its wall
export const getCommunityInfo = call('GET_COMMUNITYWALL_INFO', communityInfoApi)
export const wall = call('GET_WALL', wallApi)
export const submitWallCom = submit('ADD_COMMUNITY_COMMENT', submitWallApi)
// Not shared: who changes an answer and changes it back means the last one.
export const eventInterests = call('EVENT_INTEREST_POST', eventInterestApi)
export const upcoming_events_notifications = call('GET_UPCOMING_EVENTS_NOTI', upcomingEventNotification)
/**
 * The type is the stem of the request above plus _SUCCESS, so an emptied list arrives as an answer
 * to that request would. The two names have to change together.
 */
const setAnnouncements = setter<ServerReply>('GET_UPCOMING_EVENTS_NOTI_SUCCESS')
/**
 * The payload keeps the shape of a server reply, with a list of length zero under data, so a
 * reader of data still finds a list.
 */
export const forgetAnnouncements = () => setAnnouncements({ data: [] })
export const storePopUpInfoAction = submit('STORE_POP_UP_INFO', storePopUpInfoApi)

// What the dashboard shows
export const communitylifestyle = call('GET_LIFESTYLE', lifestyle)
export const community_wall = call('GET_COMMUNITYWALL', communitywall)
export const documents_action = call('GET_DOCUMENTS', documents)
export const getEventGalleriesAction = call('GET_EVENT_GALLERY', getEventGalleriesApi)
export const getGalleryFoldersAction = call('GET_EVENT_GALLERY_FOLDER', getGalleryFoldersApi)
export const upcoming_events = call('GET_UPCOMINGEVENTS', upcomingevents)
export const services_action = call('GET_SERVICES', services)
export const feedback_action = call('GET_FEEDBACK', getfeedbackdashboard)
