/*
 * Checks whose picture stands beside a comment. The types mix texts and numbers, such as "2" and
 * 2, and must still match.
 */
import { settings } from './settings'
import { getUserIcon } from './userIcon'

const { defaultUser, staffUser } = settings.pictures
const mine = 'https://pictures.example/me.png'

// Two missing types do not count as the same, so the last row expects the default picture.
test.each([
  ['staff, even for a viewer of that type', '2', 2, mine, staffUser],
  ['the viewer', 1, '1', mine, mine],
  ['a viewer without a picture', 1, 1, '', defaultUser],
  ['a viewer with the placeholder', 1, 1, 'logo.png', defaultUser],
  ['another resident', 3, 1, mine, defaultUser],
  ['an author of unknown type', undefined, undefined, mine, defaultUser],
])('the picture of %s', (_, author, viewer, icon, uri) => {
  expect(getUserIcon(author, viewer, icon)).toEqual({ uri })
})
