/*
 * Checks that closing the session takes away a banner that is on show. The push listener is
 * mocked, so the test can deliver a notification by itself.
 */
import { act, screen } from '@testing-library/react-native'
import { store } from '@/core/store'
import { listenToPushNotifications } from '@/platform/pushNotifications'
import { connectBackEnd, renderInApp, signInAs } from '@/testing/inApp'
import { CommonComponent } from './CommonComponent'
import { closeSession } from './session'

// The inner function is needed: the component calls what it gets here when it cleans up.
jest.mock('@/platform/pushNotifications', () => ({ listenToPushNotifications: jest.fn(() => () => {}) }))
jest.mock('./Disconnected', () => ({ Disconnected: () => null }))
jest.mock('./updates/AppUpdate', () => ({ AppUpdate: () => null }))

connectBackEnd()

test("a notification's banner goes with its user", async () => {
  await signInAs('Mariam')
  await renderInApp(<CommonComponent />)
  // The handlers exist only after rendering, when the component has passed them to the listener.
  const { onArrive } = jest.mocked(listenToPushNotifications).mock.lastCall![0]
  await act(async () => onArrive({ type: 'issue', id: 41208, title: 'We are on our way' }))
  screen.getByText('We are on our way')

  await act(() => store.dispatch(closeSession()))
  expect(screen.queryByText('We are on our way')).toBeNull()
})
