/*
 * Checks what users see when a sheet, a pop-up or a screen fails to render, and that they can get
 * on from there. The first two cases throw while rendering and are left with Close; the third
 * fails to load its code and is left with Retry. The wording matters too: only the failed load may
 * blame the connection.
 */
import { Suspense, useState } from 'react'
import { Text } from 'react-native'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { noConnection } from '@/server/words'
import { renderInApp } from '@/testing/inApp'
import { ScreenBoundary } from './Boundary'
import { later } from './later'
import { Layer } from './layers/Layer'
import { LayerBoundary } from './layers/LayerBoundary'
import { openLayer } from './layers/layers'

// React reports errors caught by a boundary through console.error, which would flood the output of
// these tests.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => undefined))
afterEach(() => jest.restoreAllMocks())

const Bad = () => {
  throw new Error('An odd answer')
}

test('a sheet that breaks leaves its screen standing, blames no connection, and answers whoever opened it', async () => {
  await renderInApp(<Text>Dashboard</Text>)
  const closed = jest.fn()
  // The void keeps act from waiting for openLayer's promise, which settles only when the sheet is
  // closed further down.
  await act(async () => void openLayer(() => <Bad />, 'dismissed').then(closed))
  screen.getByText('Something went wrong')
  expect(screen.queryByText(noConnection)).toBeNull()

  await fireEvent.press(screen.getByText('Close'))
  screen.getByText('Dashboard')
  expect(closed).toHaveBeenCalledWith('dismissed')
})

test('a broken pop-up that ignores the back key still lets its owner go on', async () => {
  // Stands for a caller that shows its next step only after onClose. As the layer's onBack does
  // nothing, the boundary's Close button has to call onClose itself.
  function Owner() {
    const [isAsking, setIsAsking] = useState(true)
    if (!isAsking) return <Text>Next question</Text>
    return (
      <LayerBoundary onClose={() => setIsAsking(false)}>
        <Layer onBack={() => undefined}>
          <Bad />
        </Layer>
      </LayerBoundary>
    )
  }
  await renderInApp(<Owner />)
  await fireEvent.press(screen.getByText('Close'))
  screen.getByText('Next question')
  expect(screen.queryByText('Something went wrong')).toBeNull()
})

test('a screen whose code did not arrive says so, and asks for it again', async () => {
  // The first load fails under the error name that marks code which did not arrive, and later ones
  // succeed. The count of two at the end proves that Retry loads again and does not reuse the
  // failed promise.
  const load = jest
    .fn()
    .mockRejectedValueOnce(Object.assign(new Error(), { name: 'AsyncRequireError' }))
    .mockResolvedValue({ default: () => <Text>Bills</Text> })
  const Bills = later(load)
  await renderInApp(
    <ScreenBoundary>
      <Suspense>
        <Bills />
      </Suspense>
    </ScreenBoundary>,
  )
  await screen.findByText(noConnection)
  await fireEvent.press(screen.getByText('Retry'))
  await screen.findByText('Bills')
  expect(load).toHaveBeenCalledTimes(2)
})
