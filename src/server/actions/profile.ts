/*
 * Binds the requests about the resident, the household, vehicles, documents, preferences and the
 * inbox to action names. Reading, adding, changing and deleting have creators of their own, and a
 * change does not fetch the list it affects: after deleteMember, for example, a screen dispatches
 * memberList to see the result. The inbox comes in pages, while its search text is set without a
 * request.
 */
import { call, pages, setter, submit } from '../call'
import {
  addDocumentApi,
  addMemberApi,
  addVehicleApi,
  deactivationConfirmApi,
  deactivationSubmissionApi,
  deleteMemberApi,
  deleteVehicleApi,
  getMemberApi,
  getmyprofileApi,
  getNotificationPrefListApi,
  getPaymentAvailabilityApiCall,
  getUserDocumentApi,
  getuserProfileDetailsApi,
  getVehicleApi,
  inboxMessageApi,
  inboxMessageCountApi,
  inboxMessageStatusApi,
  nationality,
  relationListApi,
  updateMemberApi,
  updateNotificationPrefApi,
  updateprofileApi,
  updateprofilePicApi,
  updateVehicleApi,
} from '../requests/profile'

// The resident and the household
export const memberList = call('GET_MEMBERLIST', getMemberApi)
export const getmyprofileAction = call('GET_MYPROFILE', getmyprofileApi)
export const deactivationConfirmAction = call('GET_DEACTIVATIONCONF', deactivationConfirmApi)
/**
 * The name begins with GET, yet this sends the deactivation. What a creator does follows from
 * submit or call, not from its name; vehicleAdd is a similar case.
 */
export const deactivationSubmitAction = submit('GET_DEACTIVATIONSUBMIT', deactivationSubmissionApi)
export const vehicleList = call('GET_VEHICLE', getVehicleApi)
export const vehicleAdd = submit('GET_VEHICLE_ADD', addVehicleApi)
export const updateVehicle = submit('UPDATE_VEHICLE', updateVehicleApi)
export const deleteVehicle = submit('DELETE_VEHICLE', deleteVehicleApi)
export const addMember = submit('ADD_MEMBERLIST', addMemberApi)
export const getRelations = call('GET_RELATIONS', relationListApi)
export const updateprofileAction = submit('UPDATE_PROFILE', updateprofileApi)
/**
 * Shares UPDATE_PROFILE with the creator above. A reader of that name cannot tell whether the
 * fields or the picture were sent, and the outcome of one takes the place of the other's.
 */
export const updateprofilePicAction = submit('UPDATE_PROFILE', updateprofilePicApi)
export const userDocumentList = call('GET_USER_DOCUMENT', getUserDocumentApi)
export const updateMemberList = submit('UPDATE_MEMBERLIST', updateMemberApi)
export const deleteMember = submit('DELETE_MEMBERLIST', deleteMemberApi)
export const addDocumentAction = submit('ADD_DOCUMENT', addDocumentApi)
export const getPaymentAvailability = call('GET_PAYMENT_AVAILABILITY', getPaymentAvailabilityApiCall)
/**
 * Its answer goes under GET_DIGITAL_ID, apart from the profile that getmyprofileAction brings, so
 * neither read replaces the other.
 */
export const getuserProfileDetailsAction = call('GET_DIGITAL_ID', getuserProfileDetailsApi)
export const nationalityAction = call('GET_NATIONALITY', nationality)

// Preferences and inbox
export const NotificationprefAction = call('GET_NOTIFICATIONPREF', getNotificationPrefListApi)
export const updateNotificationprefAction = submit('UPDATE_NOTIFICATIONPREF', updateNotificationPrefApi)
export const inboxMessageAction = pages('INBOX_MESSAGE', inboxMessageApi)
export const inboxMessageCountAction = call('INBOX_MESSAGE_COUNT', inboxMessageCountApi)
export const inboxMessageStatusAction = call('INBOX_MESSAGE_STATUS', inboxMessageStatusApi)
/**
 * Puts the search text in place as it is. Despite the _START in its type no request follows from
 * here, so no success or failure will come after it.
 */
export const searchInpox = setter<string>('INBOX_SEARCH_START')
