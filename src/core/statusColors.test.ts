/*
 * Pins the colour pair of one known status and the neutral fallback; "open" in small letters
 * counts as unknown, because the match is exact.
 */
import { getBackgroundColor, getTextColor } from './statusColors'

test('a status has its colours, and an unknown one the neutral pair', () => {
  expect(getBackgroundColor('Open')).toEqual({ backgroundColor: '#ecf8f0' })
  expect(getTextColor('Open')).toEqual({ color: '#0F9E3F' })
  for (const unknown of ['open', '', null, undefined]) {
    expect(getBackgroundColor(unknown)).toEqual({ backgroundColor: '#c1caeb' })
    expect(getTextColor(unknown)).toEqual({ color: '#3D58BD' })
  }
})
