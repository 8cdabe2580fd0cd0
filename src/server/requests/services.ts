/*
 * Declares the posts behind service requests, from listing and commenting to move-out, late
 * move-out and owner renewal, along with the prices, slots and checks their forms ask for, and
 * surveys and booking details. The rows are independent of each other. They differ in endpoint, in
 * whether `login` is set and in whether the body is a form.
 */
import { post } from '../request'

// Service requests
export const serviceRequestApi = post('serviceRequest', { login: true })
export const myServiceRequestApi = post('myServiceRequest', { login: true })
/**
 * Posts to the same endpoint as `myServiceRequestApi`, but as a form.
 */
export const myServiceRequestNocApi = post('myServiceRequest', { form: true, login: true })
export const serDetailApi = post('getComments', { login: true })
export const serCommentApi = post('insertServiceCommment', { login: true })
export const ServiceRequestCategoryApi = post('serviceRequestCategory', { login: true })
/**
 * With `'any'` the reply is read whatever its HTTP status, as for the identity service. A caller
 * therefore has to judge the outcome by the answer itself.
 */
export const petValidationApi = post('petValidation', { login: true, answers: 'any' })
export const issuesReportedApi = post('reportIssues', { login: true })

// A request in detail, and the owner's decisions
export const getMoveInDetailsApi = post('getMoveInDetails', { login: true })
export const updateMOveOutUserDocumentsApi = post('updateMOveOutDocs', { login: true })
export const lateMoveoutCostApi = post('getMoveoutCost', { login: true })
export const getLateMoveOutDetailssApi = post('lateMoveout', { login: true })
export const submitLateMoveoutApi = post('submitLateMoveout', { login: true })
export const ownerRenewalDetailsApi = post('ownerRenewalDetails', { login: true })
/**
 * Goes by its endpoint, not its name: what it saves is the approval of a late move-out request.
 */
export const submitLateRentalApi = post('saveLateMoveoutRequestApproval', { login: true })
export const addUnitDetailsApi = post('addUnitDetails', { login: true })

// What the request forms ask
export const AccessPassPriceApi = post('serviceRequestPrice', { login: true })
export const getOldAccessApi = post('oldAccessCards', { login: true })
/**
 * Asks `getTimeSlot`, which is separate from the `getAmenityTimeSlot` endpoint behind
 * `getTimeSlotApi` in the booking requests.
 */
export const getDeliDisposalReqTimeSlot = post('getTimeSlot', { login: true })
export const getVisitorDetails = post('getVisitorsDetails', { form: true })
export const checkOccupancyApi = post('checkUnit')
export const ssdDetailsApi = post('ssdDetails', { form: true })
export const ssdSubmitApi = post('ssdSubmit', { form: true })

// Surveys and booking details
export const FeedbackQuestionsApi = post('feedbackQuestions', { login: true })
export const AddFeedbackApi = post('addFeedback', { login: true })
export const classFeedbackApi = post('classFeedback')
export const ratePreferenceApi = post('rateCommunityQue', { login: true })
export const ratePreferenceSubmitApi = post('rateCommunity', { login: true })
export const getBookingApi = post('getBookingDetails', { login: true })
export const getBookCommentApi = post('getBookingComments', { login: true })
export const addBookCommentApi = post('addBookingComments', { login: true })
/**
 * Posts to `cancleAmenity` despite the `get` in its name, so it is not a plain read to repeat at
 * will.
 */
export const getCancelAmenityBooking = post('cancleAmenity')
export const getClassesDetailsApi = post('getClassesDetails', { login: true })
