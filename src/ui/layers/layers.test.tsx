/*
 * Drives the layer stack through a real host: a screen opens a sheet, the sheet opens a question,
 * and the tests check which one is on top, what the back key closes and what is read out. The
 * question's promise passes from the button press to the assertions through a variable outside the
 * component.
 */
import { useState } from 'react'
import { BackHandler } from 'react-native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { heard } from '@/testing/heard'
import { KeldButton } from '../buttons/KeldButton'
import { CustomText } from '../CustomText'
import { showAlert } from '../dialogs/showAlert'
import { showResult } from '../dialogs/showResult'
import { Sheet } from '../sheets/Sheet'
import { LayerHost } from './LayerHost'

/**
 * Kept out of component state because it is awaited even after `Screen` has been unmounted.
 */
let answer: Promise<string | undefined>

function Screen() {
  const [open, setOpen] = useState(false)
  return (
    <>
      <KeldButton title="Filter" onPress={() => setOpen(true)} />
      <Sheet open={open} onClose={() => setOpen(false)} title="Units">
        <KeldButton title="Reset" onPress={() => (answer = showAlert({ title: 'Are you sure?' }))} />
      </Sheet>
    </>
  )
}

test('what is opened last lies on top, the back key closes it, and a question outlives its screen', async () => {
  const keys = jest.spyOn(BackHandler, 'addEventListener')
  // Calls the handler registered last, so it stands for the back key only once the top layer has
  // subscribed.
  const goBack = () => act(async () => keys.mock.lastCall![1]({} as never))
  // The host stays mounted in both cases, so a rerender takes away the screen but not the host.
  const app = (isThere: boolean) => (
    <LayerHost>{isThere ? <Screen /> : <CustomText>Gone</CustomText>}</LayerHost>
  )
  const { rerender } = await render(app(true))

  await fireEvent.press(screen.getByText('Filter'))
  await fireEvent.press(screen.getByText('Reset'))
  expect(screen.getByText('Are you sure?')).toBeTruthy()
  await goBack()
  expect(screen.queryByText('Are you sure?')).toBeNull()
  // Dismissal settles the promise too, with undefined instead of a button's title.
  expect(await answer).toBeUndefined()
  expect(screen.getByText('Units')).toBeTruthy()

  await fireEvent.press(screen.getByText('Reset'))
  // Unmounting `Screen` removes its sheet, while the second question is still waiting for an
  // answer.
  await rerender(app(false))
  expect(screen.queryByText('Units')).toBeNull()
  await fireEvent.press(screen.getByText('OK'))
  expect(await answer).toBe('OK')
})

test('the screen reader of a phone is taken to the title of what opens', async () => {
  await render(
    <LayerHost>
      <CustomText role="heading">Home</CustomText>
      <Screen />
    </LayerHost>,
  )
  await fireEvent.press(screen.getByText('Filter'))
  await waitFor(() => expect(heard()).toContain('Units'))
  await act(async () => void showResult({ icon: 'error', title: 'Payment Failed', message: 'No funds' }))
  await waitFor(() => expect(heard()).toBe('Payment Failed'))
  // `void` keeps `act` from waiting for an answer that nobody gives here.
  await act(async () => void showAlert({ message: 'Wrong password' }))
  await waitFor(() => expect(heard()).toBe('Wrong password'))
})
