/*
 * Binds the requests for service requests, move-out details, forms, surveys and bookings to action
 * names. Lists that grow use pages, and the surveys accept any reply. getSSDdetails shows the full
 * form of call: undefined as the test keeps the usual one, and a last function returns a copy of
 * the reply in which iban_details is overwritten before it is stored. Anything else private in a
 * reply would need the same treatment, since the other creators here pass no such function.
 */
import { anyReply, call, pages, submit } from '../call'
import {
  AccessPassPriceApi,
  addBookCommentApi,
  AddFeedbackApi,
  addUnitDetailsApi,
  classFeedbackApi,
  FeedbackQuestionsApi,
  getBookCommentApi,
  getBookingApi,
  getCancelAmenityBooking,
  getClassesDetailsApi,
  getDeliDisposalReqTimeSlot,
  getLateMoveOutDetailssApi,
  getMoveInDetailsApi,
  getOldAccessApi,
  issuesReportedApi,
  lateMoveoutCostApi,
  myServiceRequestApi,
  myServiceRequestNocApi,
  ownerRenewalDetailsApi,
  petValidationApi,
  ratePreferenceApi,
  ratePreferenceSubmitApi,
  serCommentApi,
  serDetailApi,
  serviceRequestApi,
  ServiceRequestCategoryApi,
  ssdDetailsApi,
  ssdSubmitApi,
  submitLateMoveoutApi,
  submitLateRentalApi,
  updateMOveOutUserDocumentsApi,
} from '../requests/services'

// Service requests
export const srvRequest = pages('SERVICE_REQUEST', serviceRequestApi, { marker: 1, as: 'page' })
/**
 * This name is used by the next creator and by addMoveInCommunity in moving.ts as well. Whoever
 * reads its state sees the latest of the three, so a screen should rely on the outcome of its own
 * dispatch.
 */
export const myServiceRequestAction = submit('MY_SERVICE_REQUEST', myServiceRequestApi)
export const myServiceReqNOCAction = submit('MY_SERVICE_REQUEST', myServiceRequestNocApi)
export const getSerDetails = call('SERVICE_DETAILS', serDetailApi)
export const serComments = submit('SERVICE_INSERT_COMMENTS', serCommentApi)
export const serviceRequestCategoryAction = call('SERVICE_REQUEST_CATEGORY', ServiceRequestCategoryApi)
export const petValidationAction = call('PET_VALIDATION', petValidationApi)
/**
 * The marker is a word passed as type here, where srvRequest has the number 1 passed as page. The
 * two lists cannot share one set of options.
 */
export const issuesReported = pages('ISSUES_REPORTED', issuesReportedApi, { marker: 'CALLED', as: 'type' })

// A request in detail, and the owner's decisions
export const getMoveInDetails = call('MOVEIN_DETAILS', getMoveInDetailsApi)
export const updateMOveOutUserDocuments = submit('MOVEOUT_DOC_UPDATE', updateMOveOutUserDocumentsApi)
export const lateMoveoutCost = call('LATE_MOVEOUT_CHARGES', lateMoveoutCostApi)
export const getLateMoveOutDetails = call('LATE_MOVEOUT_DETAILS', getLateMoveOutDetailssApi)
/**
 * Keeps the usual test, while submitLateRental below takes any reply, so a good outcome means more
 * here than there.
 */
export const submitLateMoveout = submit('LATE_MOVEOUT_SUBMIT', submitLateMoveoutApi)
export const ownerRenewalDetails = call('OWNER_LATE_RENTAL', ownerRenewalDetailsApi)
export const submitLateRental = submit('OWNER_LATE_RENTAL_SUBMIT', submitLateRentalApi, anyReply)
/**
 * Bound with call and not with submit, although the name speaks of adding.
 */
export const addUnitDetails = call('ADD_UNIT_DETAIS', addUnitDetailsApi)

// What the request forms ask
export const accessPassPriceAction = call('ACCESS_PASS_PRICE', AccessPassPriceApi)
export const getOldAccessActions = call('GET_OLD_ACCESS', getOldAccessApi)
export const getTimeSlotD = call('GET_DELIVERY_DISPOSAL_REQ_TIME', getDeliDisposalReqTimeSlot)
/** The tenant's bank account comes along, and is kept out of the store. */
export const getSSDdetails = call('SECURITY_REFUND_DETAIL', ssdDetailsApi, undefined, (reply) => ({
  ...reply,
  data: { ...(reply.data as object), iban_details: undefined },
}))
/**
 * Sends the refund request under a name apart from SECURITY_REFUND_DETAIL, so the details shown in
 * the form stay in place while it is sent.
 */
export const securityRefund = submit('SECURITY_REFUND_SUBMIT', ssdSubmitApi)

// Surveys and booking details
export const feedbackQuestionsAction = call('FEEDBACK_QUESTIONS', FeedbackQuestionsApi)
/**
 * The surveys take any reply as an answer. A caller that wants to know whether the server accepted
 * the feedback has to look into the reply.
 */
export const addFeedbackAction = submit('ADD_FEEDBACK', AddFeedbackApi, anyReply)
export const classFeedbackAction = submit('CLASS_FEEDBACK', classFeedbackApi, anyReply)
export const ratePreferenceAction = call('RATE_COMMUNITY_PREFERENCES', ratePreferenceApi, anyReply)
export const ratePrefeSubmitAction = submit(
  'RATE_COMMUNITY_PREFERENCES_SUBMIT',
  ratePreferenceSubmitApi,
  anyReply,
)
export const getBookingDetails = call('GET_BOOKING_DETAILS', getBookingApi)
export const getBookComments = call('GET_BOOKING_COMMENTS', getBookCommentApi)
/**
 * Adding does not bring the list up to date; getBookComments has to be dispatched again for that.
 */
export const addBookComments = submit('ADD_BOOKING_COMMENTS', addBookCommentApi)
export const cancelAmenityBooking = submit('CANCEL_AMENITY_BOOKING', getCancelAmenityBooking)
export const getClassesDetails = call('GET_CLASS_DETAILS', getClassesDetailsApi)
