/*
 * Declares the calls about the resident: household members, vehicles, documents, the profile,
 * deactivation, preferences and the inbox. Most are posts, and the few `get` rows name nothing but
 * their endpoint. Rows that send a form say so with `true` or with a list of its fields.
 */
import { get, post } from '../request'

// The resident and the household
export const getMemberApi = post('getMember', { login: true })
export const getmyprofileApi = post('getmyprofiledetails', { login: true })
export const getVehicleApi = post('getVehicle', { login: true })
export const addVehicleApi = post('addVehicle', { login: true })
export const updateVehicleApi = post('updateVehicle', { login: true })
export const deleteVehicleApi = post('deleteVehicle', { login: true })
export const vehicleStatusApi = post('getVehicleStatus', { login: true })
export const createMemberLoginApi = post('femMembLoginCreate', { form: true })
/**
 * The picture `member_img` travels in the same form as the text fields, so member and picture
 * arrive in one call. The update below has no form list.
 */
export const addMemberApi = post('addMember', {
  form: ['id_user', 'name', 'email', 'mobile_no', 'gender', 'id_relationship', 'member_img'],
  login: true,
})
export const updateMemberApi = post('updateMember', { login: true })
export const deleteMemberApi = post('deleteMember', { login: true })
/**
 * Has the same endpoint and options as `documents` in the community requests, so a change to one
 * usually belongs in both.
 */
export const getUserDocumentApi = post('getUserDocument', { login: true })
export const updateprofileApi = post('updateProfile', { login: true })
/**
 * Shares its endpoint with `updateprofileApi` and differs in sending a form, which has room for
 * the picture. Its list holds the profile fields that go along with `member_img`.
 */
export const updateprofilePicApi = post('updateProfile', {
  form: ['id_user', 'member_img', 'first_name', 'last_name', 'occupation', 'phone'],
  login: true,
})
export const addDocumentApi = post('addDocuments', { form: true })
export const relationListApi = get('getRelations')
export const deactivationConfirmApi = get('deactivationConfirmation')
export const deactivationSubmissionApi = post('submitDeactivation', { form: true })
export const getuserProfileDetailsApi = post('getuserProfileDetails', { form: true })
export const getPaymentAvailabilityApiCall = post('paymentAvailability', { form: true })
export const nationality = get('nationality')

// Preferences and inbox
export const getNotificationPrefListApi = post('notificationpref')
export const updateNotificationPrefApi = post('updatenotificationpref')
export const inboxMessageApi = post('inboxMessage', { login: true })
export const inboxMessageCountApi = post('inboxMessageCount', { login: true })
export const inboxMessageStatusApi = post('inboxMessageStatus', { login: true })
