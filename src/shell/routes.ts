import { later } from '@/ui/later'
import type { EveryScreen, Screens } from './screens'
import LoginScreen from './signIn/LoginScreen'

/** The screens of the shell itself: signing in, and whatever the start of the app may open. */
export const shellScreens = {
  // Not later: what it shares with other screens would come in dozens of small files, and in more with each screen.
  Login: LoginScreen,
  OtpVerificationScreen: later(() => import('./signIn/OtpVerificationScreen')),
  DocWebView: later(() => import('./pages/DocWebView')),
  VisitorQrCode: later(() => import('./pages/VisitorQrCode')),
  ForgotPasswordUpdate: later(() => import('./pages/ForgotPasswordUpdate')),
  ForgotPassword: later(() => import('./recovery/ForgotPassword')),
  EmailRecovery: later(() => import('./recovery/EmailRecovery')),
} satisfies Screens

/** All that the shell leaves to the features. */
export type FeatureScreens = Omit<EveryScreen, keyof typeof shellScreens>
