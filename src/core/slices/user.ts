import { ActionTypes } from '../actionTypes'
import { sameId, type UserRecord, type Value } from '../records'
import { userOf } from '../recordShapes'
import { read, text } from '../shapes'
import { each, noError, slice, whole } from './slice'

const stamp = (source: unknown): UserRecord => ({ date: new Date().toISOString(), ...userOf(source) })
const ended = ['SUCCESS', 'FAIL'] as const
const order = (loading: boolean, widgets: unknown) => ({
  dashboardOrder: { loading, order: read(text, widgets) || null },
})

const nobody: UserRecord = {
  date: null,
  id_user: null,
  first_name: null,
  last_name: null,
  email: null,
  phone: null,
  photo: null,
  user_type: null,
  data: null,
}

const refusedSignIn = (_: Value, refused: Value) => ({
  error: { status: true, message: refused?.message, email: refused?.data },
})

/** A new sign-in is complete at once, or waits for the one-time code that was sent. */
const codeStep = (_: Value, { data }: Value) => {
  const showOtp = sameId(data?.is_otp_flag, 1)
  return { showOtp, otpVerified: !showOtp }
}

const first = {
  data: nobody,
  showOtp: false,
  otpVerified: false,
  uaePassToken: { data: null } as unknown,
  uaePassUserInfo: { data: null } as unknown,
  uuidLoading: false,
  uuidData: {},
  erroruuid: noError,
  dashboardOrder: { loading: false, order: null as string | null },
  recoverEmail: null as unknown,
  /** The phone's push token. */
  token_key: null as unknown,
  pushToken: null as unknown,
  /** The action that changed the slice last, by which sign-in tells its outcomes apart. */
  type: undefined as string | undefined,
}

/** Who is signed in, and everything about signing in and out. */
export const userReducer = slice(
  [
    ...each(
      { from: ({ data }) => stamp(data), as: 'as is', marks: ended, success: codeStep, fail: refusedSignIn },
      [
        [
          'GET_LOGIN',
          'loading',
          'data',
          'error',
          // A refused sign-in leaves the refusal as the record: without an e-mail in it nobody is signed in.
          {
            fail: (slice, refused) => ({
              ...refusedSignIn(slice, refused),
              data: stamp({ ...refused, id_user: null, email: null }),
            }),
          },
        ],
        ['PASS_LOGIN', 'loading', 'data', 'error'],
        [
          'PASS_UUID',
          'loading',
          'data',
          'error',
          {
            success: (slice, answer) => ({
              ...codeStep(slice, answer),
              type: ActionTypes.GET_LOGIN_FINISH_SUCCESS,
            }),
            fail: (slice, refused) => ({
              ...refusedSignIn(slice, refused),
              type: ActionTypes.GET_LOGIN_FINISH_FAIL,
            }),
          },
        ],
      ],
    ),
    ...each({ from: (data) => ({ data }), as: 'as is', marks: ended, start: () => ({ error: noError }) }, [
      [
        'GET_UAE_PASS_ACCESS_TOKEN',
        'loading',
        'uaePassToken',
        null,
        { fail: (_, data) => ({ uaePassToken: { data } }) },
      ],
      [
        'GET_UAE_PASS_USER_INFO',
        'loading',
        'uaePassUserInfo',
        null,
        { fail: (_, data) => ({ uaePassUserInfo: { data } }) },
      ],
    ]),
    ...each({ from: stamp, as: 'as is', marks: ['START', 'SUCCESS', 'FAIL'] }, [
      ['SAVE_USER_DATA', 'loading', 'data', 'error', { says: () => 'save failure' }],
      ['GET_USER_DATA', 'loading', 'data', 'error', { says: () => 'get failure' }],
    ]),
    ['GET_LOGOUT', 'userLogoutInfo', 'userLogout', 'errorUserLogout'],
    ...each({ from: 'reply', says: whole }, [
      ['PASSWORD_UPDATE', 'loadingPasswordUpdate', 'passwordUpdate', 'passwordUpdateError'],
      ['PASSWORD_CHANGE', 'loadingPasswordChange', 'passwordChange', 'passwordChangeError'],
      ['TERMS_CONDITION_UPDATE', 'loadingTermsAndCondition', 'termsAndCondition', 'termsAndConditionError'],
      [
        'FORGOT_PASSWORD',
        'loadingForgotPassword',
        'forgotPassword',
        'forgotPasswordError',
        { startsWith: {} },
      ],
      ['CHECK_CONSENT', 'loadingConsentCheck', 'checkConsent', 'checkConsentError'],
      [
        'PUSH_TOKEN',
        'loading',
        'pushToken',
        'checkTokenError',
        { startsWith: null, failsWith: null, marks: ['START', 'SUCCESS', 'FAIL'] },
      ],
      ['EMAIL_RECOVERY', 'recoverEmailloading', 'recoverEmail', null],
    ]),
  ],
  first,
  {
    GET_DASHBOARD_ORDER_START: () => order(true, null),
    GET_DASHBOARD_ORDER_FINISH_SUCCESS: (_, widgets) => order(false, widgets),
    GET_DASHBOARD_ORDER_FINISH_FAIL: () => order(false, null),
    SAVE_DASHBOARD_ORDER_START: ({ dashboardOrder }) => order(true, dashboardOrder.order),
    SAVE_DASHBOARD_ORDER_FINISH_SUCCESS: (_, widgets) => order(false, widgets),
    SAVE_DASHBOARD_ORDER_FINISH_FAIL: ({ dashboardOrder }) => order(false, dashboardOrder.order),
    SHOW_OTP_SCREEN: (_, showOtp) => ({ showOtp }),
    USER_OTP_VERIFIED: (_, otpVerified) => ({ otpVerified }),
    UPDATE_USER_DATA: (_, record) => ({ data: stamp(record), loading: false }),
    CLEAR_USER_DATA: (_, __, type) => ({ data: nobody, loading: false, type }),
    CLEAR_UAE_USER_INFO: (_, uaePassUserInfo, type) => ({ uaePassUserInfo, loading: false, type }),
    CLEAR_UAE_TOKEN: (_, uaePassToken, type) => ({ uaePassToken, loading: false, type }),
    SET_TOKEN_SUCCESS: (_, token_key, type) => ({ token_key, loading: false, type }),
    RESET_TOKEN_SUCCESS: (_, __, type) => ({ token_key: {}, loading: false, type }),
  },
)
