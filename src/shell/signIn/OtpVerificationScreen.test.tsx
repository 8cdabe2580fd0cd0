/*
 * Drives the code screen through the real store against a simulated back end: leaving, wrong
 * codes, expiry, a failed resend and a good one. Text messages are played by hand through the
 * mocked `onSmsCode`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { store } from '@/core/store'
import { onSmsCode } from '@/platform/smsCode'
import { connectBackEnd, renderInApp, signInAs } from '@/testing/inApp'
import OtpVerificationScreen from './OtpVerificationScreen'

jest.mock('@/platform/smsCode', () => ({
  onSmsCode: jest.fn(() => () => undefined),
  // Any fixed text will do, as no test looks at the hash.
  getSmsHash: () => Promise.resolve('Qx7+pL'),
}))

const backEnd = connectBackEnd()

const type = (code: string) => fireEvent.changeText(screen.getByPlaceholderText('Enter OTP'), code)
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
/**
 * Takes the callback of the latest subscription; an older one could still hold the state of an
 * earlier render.
 */
const receive = (code: string) => act(async () => jest.mocked(onSmsCode).mock.lastCall![0](code))
const isVerified = () => store.getState().user.otpVerified

beforeEach(() => signInAs('Omar'))

test('whoever has no code goes back to signing in', async () => {
  await renderInApp(<OtpVerificationScreen />)
  await press('Back')
  await waitFor(() => expect(store.getState().user.data.id_user).toBeNull())
})

test('a code holds for two minutes, even if the phone slept; a new one can be asked for until it comes', async () => {
  // These three stay real so that promises and the simulated requests can settle while the clock
  // stands still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })
  await renderInApp(<OtpVerificationScreen />)
  await press('Verify and Login')
  screen.getByText('Please enter the OTP')
  await type('111111')
  screen.getByText('Please provide valid OTP')
  await type('11111')
  expect(screen.queryByText('Please provide valid OTP')).toBeNull()

  // Asleep: the clock goes on, the timers do not.
  jest.setSystemTime(Date.now() + 119_000)
  // 119.3 of the 120 seconds are gone, and the 0.7 left show as 00:01. One more second passes the
  // expiry.
  await act(async () => jest.advanceTimersByTime(300))
  screen.getByText(/00:01/)
  await act(async () => jest.advanceTimersByTime(1000))
  screen.getByText('OTP has expired. Please click on Resend OTP')
  await receive('246810')
  screen.getByText('Please provide valid OTP')

  backEnd.faults.next('generateOtp', { drop: true })
  await press('Resend OTP')
  await screen.findByText('Please check your internet connection and try again.')
  await press('Resend OTP')
  await screen.findByText(/02:00/)
  await type('246810')
  expect(isVerified()).toBe(false)
  // The resent code has replaced the first one, which was refused just before although the time
  // runs again.
  await receive('246811')
  expect(isVerified()).toBe(true)
})
