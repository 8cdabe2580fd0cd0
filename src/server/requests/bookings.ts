/*
 * Declares the calls for classes and amenities: listings, details, bookings, comments, favourites
 * and feedback. Each export is a request function built once, when the module loads, from an
 * endpoint name and, where needed, options. The `get` rows also hand over a function that turns
 * the caller's argument into the tail of the address, whereas the `post` rows state only how to
 * send.
 */
import type { Fields } from '@/core/records'
import { encoded, get, post, query } from '../request'

export const classListApi = get('classListing', (fields: Fields) => `?${query(fields)}`)
export const classDetailsApi = get('classDetails', (fields: Fields) => `?${query(fields)}`)
/**
 * Picks `id_programs` out of the caller's record and drops the other fields. The bare value forms
 * the tail, with no `?` and no field name.
 */
export const getQRCodeApi = get('getQRCode', ({ id_programs }: Fields) => encoded(id_programs))
export const showFeedbackApi = get('showFeedback', encoded)
export const addClassApi = post('addClass', { form: true, login: true })
export const amenityListApi = get('amenityListing', (fields: Fields) => `?${query(fields)}`)
export const amenityDetailsApi = get('amenityDetails', (fields: Fields) => `?${query(fields)}`)
export const addAmenityApi = post('addAmenity', { login: true })
export const getTimeSlotApi = post('getAmenityTimeSlot', { form: true })
export const getAmtyPrevilegeApi = post('amenityPrevi', { form: true })
export const getAmtyConfirmApi = post('confirmAmenity')
export const aClassFavoriteApi = post('addClassF')
export const gClassFavoriteApi = post('getClassF')
export const getBookedClassApi = post('getBookClass')
/**
 * The search text comes first and unnamed, then the community as a named pair: `yoga` in community
 * 7 gives `yoga&id_community=7`. Encoding the text keeps an `&` typed by the user from starting a
 * new pair.
 */
export const searchClassApi = get(
  'searchCls',
  ({ search_key, id_community }: Fields) => `${encoded(search_key)}&${query({ id_community })}`,
  { answers: 400 },
)
export const rescheduleDeApi = get('rescheduleDe', encoded, { answers: 400 })
export const rescheduleSubCApi = post('rescheduleSubC')
export const addClassesCommentsApi = post('addClassesComment', { login: true })
export const getClassesCommentApi = post('getClassesComment', { login: true })
