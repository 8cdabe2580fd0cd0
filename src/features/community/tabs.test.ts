/*
 * Checks which tabs each pair of booking flags hides; a blank flag on one side keeps them all.
 */
import { tabs, tabsOf } from './tabs'

test.each([
  ['Y', 'Y', []],
  ['N', 'Y', ['Amenity Booking']],
  ['Y', 'N', ['Classes and Offerings']],
  ['N', 'N', ['Amenity Booking', 'Classes and Offerings']],
  ['N', '', []],
])('amenities "%s" and classes "%s" hide %j', (Amenity_Booking, Classes_Booking, hidden) => {
  const shown = tabsOf({ Amenity_Booking, Classes_Booking })
  expect(tabs.filter((tab) => !shown.includes(tab)).map(({ title }) => title)).toEqual(hidden)
})
