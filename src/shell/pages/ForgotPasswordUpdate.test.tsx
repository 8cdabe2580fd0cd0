/*
 * Tests the password page without a web view: WebPage is an empty mock, and the tests call the
 * props it was given as if a page had loaded or moved on. The outcome is read from the current
 * route and from the loading mask.
 */
import { View } from 'react-native'
import { StackActions } from '@react-navigation/native'
import { act, screen } from '@testing-library/react-native'
import { settings } from '@/core/settings'
import { WebPage } from '@/platform/WebPage'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { navigationRef } from '@/ui/navigation/go'
import ForgotPasswordUpdate from './ForgotPasswordUpdate'

jest.mock('@/platform/WebPage', () => ({ WebPage: jest.fn(() => null) }))
// The other settings stay real; a fixed portal makes the second address in the table below
// predictable.
jest.mock('@/core/settings', () => {
  const { settings: usual } = jest.requireActual<typeof import('@/core/settings')>('@/core/settings')
  return { settings: { ...usual, portal: 'https://portal.test' } }
})

connectBackEnd()

/**
 * The last call holds the props of the newest render, so its callbacks work with the current
 * state.
 */
const page = () => jest.mocked(WebPage).mock.lastCall![0]
const reach = (address: string) => act(async () => page().onAddress!(address))
const shown = () => navigationRef.getCurrentRoute()?.name

/**
 * Middle lies between the first screen and the page, so that going to Login, which skips it,
 * differs from closing, which lands on it.
 */
async function openOver(beneath: string) {
  await renderScreens({ [beneath]: View, Middle: View, ForgotPasswordUpdate })
  for (const name of ['Middle', 'ForgotPasswordUpdate'])
    await act(async () => navigationRef.dispatch(StackActions.push(name)))
}

test.each([`${settings.server}login`, 'https://portal.test/login'])(
  'a new password leads to the sign-in, and whoever is signed in back to where they were: %s',
  async (signInPage) => {
    await openOver('Login')
    // An address has to match in full; with a query behind it, the page stays.
    await reach(`${signInPage}?next=1`)
    expect(shown()).toBe('ForgotPasswordUpdate')
    await reach(signInPage)
    expect(shown()).toBe('Login')

    await screen.unmount()
    await signInAs('Mariam')
    await openOver('Overview')
    await reach(signInPage)
    expect(shown()).toBe('Middle')
  },
)

test('each page is covered until it has come', async () => {
  await openOver('Login')
  const isCovered = () => screen.queryByLabelText('Loading') !== null
  expect(isCovered()).toBe(true)
  await act(async () => page().onLoad!(settings.server))
  expect(isCovered()).toBe(false)
  // A later load brings the mask back, not just the first one.
  await act(async () => page().onLoading!(true, settings.server))
  expect(isCovered()).toBe(true)
})
