/*
 * Binds the requests for signing in and out, passwords, consent and push messages to action names,
 * and adds setters for what the sign-in screens keep locally. The three ways in, by password, by
 * UAE Pass and by UUID, share one test, so none of them succeeds without a named user. UAE Pass
 * takes several steps, with a token and the user's information as separate requests. Signing out
 * has to send its request before the store is told of it.
 */
import { isPresent, type Fields, type UserRecord } from '@/core/records'
import { userOf } from '@/core/recordShapes'
import type { Thunk } from '@/core/store'
import { anyReply, call, isSuccess, setter, submit, type Outcome, type Test } from '../call'
import {
  changePasswordApi,
  checkConsentApi,
  emailRecoveryApi,
  forgotPasswordApi,
  login,
  loginUaePassApi,
  logout,
  notificationAnalyticsApi,
  pushTokenApi,
  termsAndConditionUpdateApi,
  updatePasswordApi,
  uuidCeckApi,
} from '../requests/signIn'
import { uaePassAccessTokenApi, uaePassUserInformationApi } from '../requests/uaePass'

/** A yes that names nobody lets nobody in. */
const signsIn: Test = (reply) => {
  // The user is read through userOf, so the test sees the same fields as other readers of a user
  // record.
  const { id_user, email } = userOf(reply.data)
  // All three are needed: a success with { id_user: 7 } and no email still fails.
  return isSuccess(reply) && isPresent(id_user) && isPresent(email)
}

export const userLogin = submit('GET_LOGIN', login, signsIn)
export const userLoginWithUaePass = submit('PASS_LOGIN', loginUaePassApi, signsIn)
/**
 * Judged by the token at the top of the reply and not by a status.
 */
export const uaePassAccessToken = call(
  'GET_UAE_PASS_ACCESS_TOKEN',
  uaePassAccessTokenApi,
  ({ access_token }) => isPresent(access_token),
)
export const uaePassUserInformation = call('GET_UAE_PASS_USER_INFO', uaePassUserInformationApi, ({ email }) =>
  isPresent(email),
)
export const uuidCheckAction = call('PASS_UUID', uuidCeckApi, signsIn)
/** Its start empties the store, the chosen server included: so that one is told first. */
export const userLogout =
  (body?: Fields): Thunk<Promise<Outcome>> =>
  (dispatch) => {
    // The request is begun here, while the store still knows the chosen server. Called inside the
    // function below, it would run after the start had emptied the store.
    const told = logout(body)
    // The call is made anew for each sign-out because it wraps the promise of that one request.
    return dispatch(call('GET_LOGOUT', () => told, isSuccess)())
  }
export const passwordUpdateAction = submit('PASSWORD_UPDATE', updatePasswordApi)
export const passwordChangeAction = submit('PASSWORD_CHANGE', changePasswordApi)
export const termsAndConditionUpdateAction = submit('TERMS_CONDITION_UPDATE', termsAndConditionUpdateApi)
/**
 * With anyReply a reply that reports no consent is still an answer, and the caller reads it.
 */
export const CheckConsent = submit('CHECK_CONSENT', checkConsentApi, anyReply)
export const forgotPasswordAction = submit('FORGOT_PASSWORD', forgotPasswordApi)
export const emailRecoveryAction = submit('EMAIL_RECOVERY', emailRecoveryApi)
export const pushToken = call('PUSH_TOKEN', pushTokenApi)
export const notificationAnalytics = call('NOTIFICATION_ANALYTIC', notificationAnalyticsApi)
export const showOtpScreenAction = setter<boolean>('SHOW_OTP_SCREEN')
export const userOtpVerifiedAction = setter<boolean>('USER_OTP_VERIFIED')
export const deleteUserDataAction = setter('DELETE_USER_DATA')
export const clearUaeToken = setter('CLEAR_UAE_TOKEN')
export const clearUaeUserInfo = setter('CLEAR_UAE_USER_INFO')
/**
 * Setters take the full type, _SUCCESS included. No request stands behind this token or its reset.
 */
export const setUserToken = setter<string>('SET_TOKEN_SUCCESS')
export const resetUserToken = setter('RESET_TOKEN_SUCCESS')
export const clearUserData = setter('CLEAR_USER_DATA')
export const updateUserdata = setter<UserRecord>('UPDATE_USER_DATA')
