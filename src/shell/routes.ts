import { later } from '@/ui/later'
import type { Screens } from './screens'

/** The screens of the shell itself: signing in, and whatever the start of the app may open. */
export const shellScreens: Screens = {
  Login: later(() => import('./signIn/Login')),
  OtpVerificationScreen: later(() => import('./signIn/OtpVerificationScreen')),
  DocWebView: later(() => import('./pages/DocWebView')),
  VisitorQrCode: later(() => import('./pages/VisitorQrCode')),
  ForgotPasswordUpdate: later(() => import('./pages/ForgotPasswordUpdate')),
  ForgotPassword: later(() => import('./recovery/ForgotPassword')),
  EmailRecovery: later(() => import('./recovery/EmailRecovery')),
}
