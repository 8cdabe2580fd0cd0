import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { isPresent, sameId } from '@/core/records'
import { useAppState, type AppState } from '@/core/store'
import { later } from '@/ui/later'
import { AuthNavigation } from './AuthNavigation'
import { useScreens } from './screens'
import { startLayout } from './StartScreen'

const Stack = createNativeStackNavigator()
/** Whoever is signed out has no use for the main screens yet. */
const AppStart = later(() => import('./AppStart'))

/** Who is signed in decides which of three roots the app has. */
export function rootFor({ data, showOtp, otpVerified }: AppState['user']) {
  if (sameId(data.is_otp_flag, 1) && showOtp) return 'OtpVerificationScreen'
  const waitsForCode = 'otp' in data && !otpVerified
  return isPresent(data.email) && !waitsForCode ? 'MainTab' : 'Auth'
}

/** A change of the root closes everything that was open inside the old one. */
export function RouteSwitch() {
  const { OtpVerificationScreen } = useScreens()
  const name = useAppState(({ user }) => rootFor(user))
  const screens = { OtpVerificationScreen, Auth: AuthNavigation, MainTab: AppStart }
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'fade' }} screenLayout={startLayout}>
      <Stack.Screen key={name} name={name} component={screens[name]} />
    </Stack.Navigator>
  )
}
