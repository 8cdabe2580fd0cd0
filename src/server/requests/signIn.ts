/*
 * Declares the calls for signing in and out, passwords, consent, e-mail checks, push tokens and
 * the dashboard's order. `login` picks its endpoint at call time: `login` and `uaePassLinking`
 * have their own, and whatever other kind comes, or none, ends at `uaePassUUID`.
 */
import type { Value } from '@/core/records'
import { get, post, query } from '../request'

// Signing in and out
export const login = post((kind) =>
  kind === 'login' ? 'login' : kind === 'uaePassLinking' ? 'loginWithUaePass' : 'uaePassUUID',
)
export const logout = post('logout')
export const updatePasswordApi = post('passwordUpdate')
export const changePasswordApi = post('passwordChange')
export const termsAndConditionUpdateApi = post('termsAndConditionUpdate')
export const checkConsentApi = post('checkConsent', { form: true })
/**
 * The same endpoint that `login` picks for `uaePassLinking`, here with `answers: 400`.
 */
export const loginUaePassApi = post('loginWithUaePass', { answers: 400 })
export const uuidCeckApi = post('uaePassUUID')
export const forgotPasswordApi = post('forgotPassword')
export const emailValidationApi = post('emailValidation')
export const tenantEmailValidationApi = post('tenantEmailValidation')
export const emailRecoveryApi = post('emailRecovery')
export const pushTokenApi = post('savepushtoken')
export const notificationAnalyticsApi = post('notificationanalytic')

// The order of the dashboard
export const getDashboard = get('userDashboardOrder', (id_user: Value) => `?${query({ id_user })}`)
/**
 * Shares its endpoint name with the read above; the HTTP method tells them apart.
 */
export const updateDashboard = post('userDashboardOrder')
