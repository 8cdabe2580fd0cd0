/*
 * Checks the placing arithmetic on plain numbers, then rendered marks against the names kept in
 * AsyncStorage. The tables call placeMark directly, as it works from its arguments alone. The last
 * test mounts the marks twice: the first mounting writes the names, and the second must find them.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { LayerHost } from '../layers/LayerHost'
import { GuideMark } from './GuideMark'
import { placeMark } from './placeMark'

const screenSize = { width: 400, height: 800 }

// In the first row the square leaves 400 - 200 = 200, so 50% gives x = 100, between the centre's
// bounds of 80 and 120.
test.each([
  [
    'centred',
    { left: '50%', top: 100, markSize: 200 },
    { x: 100, side: 'center', textLeft: 50, textTop: 300 },
  ],
  [
    'on the right',
    { left: 280, top: 0, markSize: 150 },
    { x: 280, side: 'right', textLeft: 85, textTop: 150 },
  ],
  ['on the left', { left: 15, top: 0, markSize: 180 }, { x: 15, side: 'left', textLeft: 15, textTop: 180 }],
  ['at the foot', { left: 0, top: 680, markSize: 150 }, { y: 680, textTop: 500 }],
  ['at the very foot', { left: '0%', top: '100%', markSize: 100 }, { x: 0, y: 700, textTop: 570 }],
])('a mark %s', (_, placing, expected) => {
  expect(placeMark(placing, screenSize)).toMatchObject(expected)
})

// At 480 the text would begin at 630, past the limit of 800 - 220 - 15 = 565, so it goes above:
// 480 - 30 - 220 = 230.
test.each([
  [300, 450],
  [480, 230],
])('a tall text under a mark at %i begins at %i', (top, textTop) => {
  expect(placeMark({ left: 0, top, markSize: 150 }, screenSize, 220)).toMatchObject({ textTop })
})

// Under the square is 350, past the limit of 333, and above it is -50, so the limit is taken and
// the text ends at 553.
test('a text that fits on neither side still shows its button', () => {
  const { textTop } = placeMark({ left: 0, top: 200, markSize: 150 }, { width: 320, height: 568 }, 220)
  expect(textTop + 220).toBeLessThan(568)
})

const Marks = ({ more = false }) => (
  <LayerHost>
    <GuideMark name="mor" title="Holidays" visible onButtonPress={jest.fn()} onMarkPress={jest.fn()} />
    <GuideMark name="mor" title="Details" visible={more} onButtonPress={jest.fn()} onMarkPress={jest.fn()} />
    <GuideMark name="sr" title="Services" onButtonPress={jest.fn()} onMarkPress={jest.fn()} />
  </LayerHost>
)

test('marks that come together show one after the other, and never again', async () => {
  await AsyncStorage.setItem('@coachMark', '["class"]')
  const first = await render(<Marks />)
  await screen.findByText('Holidays')
  await fireEvent.press(screen.getByText('GOT IT'))
  expect(screen.queryByText('Holidays')).toBeNull()
  await first.rerender(<Marks more />)
  // Both marks of this name read the storage before either had written to it, so each counts as
  // first.
  screen.getByText('Details')
  await first.unmount()

  // The shared name is stored once, and "sr" is stored although its mark was never visible.
  expect(JSON.parse((await AsyncStorage.getItem('@coachMark'))!).sort()).toEqual(['class', 'mor', 'sr'])
  await render(<Marks more />)
  expect(screen.queryByText('GOT IT')).toBeNull()
})
