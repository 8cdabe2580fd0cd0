/*
 * Binds each booking request, for classes and amenities, to a name of its own and exports the
 * result as a ready function. Adding, confirming, rescheduling and commenting go through submit;
 * the lookups and the favourites go through call. Some entries pass a third argument, anyReply or
 * isSuccess, and the others leave it out.
 */
import { anyReply, call, isSuccess, submit } from '../call'
import {
  aClassFavoriteApi,
  addAmenityApi,
  addClassApi,
  addClassesCommentsApi,
  amenityDetailsApi,
  amenityListApi,
  classDetailsApi,
  classListApi,
  gClassFavoriteApi,
  getAmtyConfirmApi,
  getAmtyPrevilegeApi,
  getBookedClassApi,
  getClassesCommentApi,
  getQRCodeApi,
  getTimeSlotApi,
  rescheduleDeApi,
  rescheduleSubCApi,
  searchClassApi,
  showFeedbackApi,
} from '../requests/bookings'

export const getClassList = call('CLASS_LISTINGS', classListApi, anyReply)
export const getClassDetails = call('CLASS_DETAILS', classDetailsApi)
export const getQRCode = call('GET_QR', getQRCodeApi)
export const showFeedback = call('GET_SHOWFEED', showFeedbackApi)
export const classAdd = submit('CLASS_ADD', addClassApi)
export const getAmemenityList = call('AMENITY_LISTINGS', amenityListApi)
export const getAmenityDetails = call('AMENITY_DETAILS', amenityDetailsApi)
export const amenityAdd = submit('AMENITY_ADD', addAmenityApi)
/**
 * The one entry here that passes isSuccess.
 */
export const getTimeSlot = call('GET_AMENITY_TIME_SLOT', getTimeSlotApi, isSuccess)
export const getAmenityPrevilege = call('AMENITY_PREVILEGE', getAmtyPrevilegeApi)
/**
 * Already wrapped by submit like its neighbours, despite the ending of its name; the bare request
 * is getAmtyConfirmApi.
 */
export const amenityConfirmApi = submit('CONFIRM_AMENITY_BOOKING', getAmtyConfirmApi)
// Not shared: marked, unmarked and marked again in one breath are three wishes.
export const aClassFavorite = call('ADD_CLASS_FAV', aClassFavoriteApi, anyReply)
export const gClassFavorite = call('GET_CLASS_FAV', gClassFavoriteApi, anyReply)
export const getBookedClass = call('GET_BOOK_FCLASS', getBookedClassApi)
export const searchClasss = call('GET_SEARCH_CLASS', searchClassApi, anyReply)
export const rescheduleDetails = call('RESCHEDULE_DETAIL_CLASS', rescheduleDeApi, anyReply)
/**
 * Passes anyReply, which classAdd and amenityAdd do not, so the submitting entries are not
 * interchangeable in this respect.
 */
export const rescheduleSubC = submit('RESCHEDULE_SUBMIT_CLASS', rescheduleSubCApi, anyReply)
export const addClassesComments = submit('ADD_CLASS_COMMENT', addClassesCommentsApi, anyReply)
export const getClassesComments = call('GET_CLASS_COMMENT', getClassesCommentApi)
