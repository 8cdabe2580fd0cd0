/*
 * Renders AppUpdate under two app versions and checks that the store dialog appears for 1.4.8 but
 * not for 5.0.0, and that its button opens the Apple page and closes the dialog.
 */
import Constants from 'expo-constants'
import { fireEvent, screen } from '@testing-library/react-native'
import { settings } from '@/core/settings'
import { openAddress } from '@/platform/openAddress'
import { connectBackEnd, renderInApp } from '@/testing/inApp'
import { AppUpdate } from './AppUpdate'

jest.mock('expo-constants', () => ({ expoConfig: {} }))
jest.mock('@/platform/openAddress')
jest.mock('./updateApp', () => ({ updateApp: jest.fn() }))
connectBackEnd()

function start(version: string) {
  // Has to be set before rendering, since AppUpdate reads the version only for its initial state.
  Constants.expoConfig!.version = version
  return renderInApp(<AppUpdate />)
}

test('only the retired version sends its user to the store', async () => {
  await start('5.0.0')
  expect(screen.queryByText('Update Available!')).toBeNull()

  await start('1.4.8')
  await fireEvent.press(await screen.findByRole('button', { name: 'Update' }))
  expect(openAddress).toHaveBeenCalledWith(settings.stores.applePage)
  expect(screen.queryByText('Update Available!')).toBeNull()
})
