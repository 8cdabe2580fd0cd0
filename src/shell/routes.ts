import { later } from '@/ui/later'
import type { Screens } from './screens'
import Login from './signIn/Login'

/** The screens of the shell itself: signing in, and whatever the start of the app may open. */
export const shellScreens: Screens = {
  // Not later: what it shares with other screens would come in dozens of small files, and in more with each screen.
  Login,
  OtpVerificationScreen: later(() => import('./signIn/OtpVerificationScreen')),
  DocWebView: later(() => import('./pages/DocWebView')),
  VisitorQrCode: later(() => import('./pages/VisitorQrCode')),
  ForgotPasswordUpdate: later(() => import('./pages/ForgotPasswordUpdate')),
  ForgotPassword: later(() => import('./recovery/ForgotPassword')),
  EmailRecovery: later(() => import('./recovery/EmailRecovery')),
}
