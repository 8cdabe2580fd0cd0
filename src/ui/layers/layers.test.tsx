import { useState } from 'react'
import { BackHandler } from 'react-native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { KeldButton } from '../buttons/KeldButton'
import { CustomText } from '../CustomText'
import { showAlert } from '../dialogs/showAlert'
import { Sheet } from '../sheets/Sheet'
import { LayerHost } from './LayerHost'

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
  const goBack = () => act(async () => keys.mock.lastCall![1]({} as never))
  const app = (isThere: boolean) => (
    <LayerHost>{isThere ? <Screen /> : <CustomText>Gone</CustomText>}</LayerHost>
  )
  const { rerender } = await render(app(true))

  await fireEvent.press(screen.getByText('Filter'))
  await fireEvent.press(screen.getByText('Reset'))
  expect(screen.getByText('Are you sure?')).toBeTruthy()
  await goBack()
  expect(screen.queryByText('Are you sure?')).toBeNull()
  expect(await answer).toBeUndefined()
  expect(screen.getByText('Units')).toBeTruthy()

  await fireEvent.press(screen.getByText('Reset'))
  await rerender(app(false))
  expect(screen.queryByText('Units')).toBeNull()
  await fireEvent.press(screen.getByText('OK'))
  expect(await answer).toBe('OK')
})
