/*
 * Plays the spring of SlideView on fake timers and notes its vertical offset every 25 ms for 1.5
 * seconds: it has to start far below, overshoot by less than 5 and end within half a point of 0.
 */
import { Text } from 'react-native'
import { act, render, screen } from '@testing-library/react-native'
import { SlideView } from './SlideView'

test('it rises to its place without swinging past it', async () => {
  jest.useFakeTimers()
  await render(<SlideView show body={<Text>Bills</Text>} />)
  const offsets: number[] = []
  for (let frame = 0; frame < 60; frame++) {
    await act(async () => jest.advanceTimersByTime(25))
    const { transform } = screen.getByText('Bills').parent!.props.jestAnimatedStyle.value
    offsets.push(transform[0].translateY)
  }
  expect(offsets[0]).toBeGreaterThan(100)
  expect(Math.min(...offsets)).toBeGreaterThan(-5)
  expect(offsets.at(-1)).toBeCloseTo(0, 0)
})
