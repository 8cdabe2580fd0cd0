import { lazy } from 'react'
import type { Screens } from './screens'

/** The screens of the shell itself: signing in, and whatever the start of the app may open. */
export const shellScreens: Screens = {
  Login: lazy(() => import('./signIn/Login')),
  OtpVerificationScreen: lazy(() => import('./signIn/OtpVerificationScreen')),
  DocWebView: lazy(() => import('./pages/DocWebView')),
  VisitorQrCode: lazy(() => import('./pages/VisitorQrCode')),
  ForgotPasswordUpdate: lazy(() => import('./pages/ForgotPasswordUpdate')),
  ForgotPassword: lazy(() => import('./recovery/ForgotPassword')),
  EmailRecovery: lazy(() => import('./recovery/EmailRecovery')),
}
