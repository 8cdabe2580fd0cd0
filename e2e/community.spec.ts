/*
 * Walks two residents through the community features against the test back end. One test stays on
 * the wall and goes from an event to a discussion and on to the gallery. The other searches
 * classes and then filters storage units. Both check what the screen shows and end with what the
 * back end was sent.
 */
import { choose, expect, openWall, press, read, signIn, test } from './test.ts'

test('a resident answers an event, comments on a post and shares a picture', async ({ page, backEnd }) => {
  await openWall(page)

  const maybe = page.getByTestId('Post').filter({ hasText: 'Sunset market' }).getByLabel('MAYBE')
  await maybe.click()
  await read(page, 'Interest Recorded')
  await expect(maybe).toHaveAttribute('aria-pressed', 'true')

  await press(page, 'Filter')
  await page.getByRole('radio', { name: 'Discussions' }).click()
  await press(page, 'Done')
  await page.getByTestId('Post').getByText('Lost: a small grey cat').click()
  await press(page, 'Add Comment')
  // The tags are typed on purpose: they must come back as plain characters, not as bold text.
  await page.getByTestId('AddComment-Comment').fill('<b>He is with us</b>')
  await press(page, 'Submit')
  await expect(page.getByRole('dialog', { name: 'Discussions' })).toContainText('<b>He is with us</b>')
  await expect(page.getByRole('dialog')).toHaveCount(1)
  await press(page, 'Close')

  await page.getByRole('tab', { name: 'Gallery' }).click()
  await press(page, 'Picture 3')
  await press(page, 'Page 4 of 8')
  await expect(page.getByLabel('Page 4 of 8')).toHaveAttribute('aria-pressed', 'true')
  // The wait is set up before the press, since a download that starts at once would otherwise be
  // missed.
  const saved = page.waitForEvent('download')
  await press(page, 'Share')
  await saved
  expect(backEnd.sent('/v1/tennis-court.jpg')).not.toEqual([])
})

test('a tenant finds a class, keeps it as a favourite, and narrows the storage', async ({
  page,
  backEnd,
}) => {
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await press(page, 'Classes & Offerings')
  const classes = page.getByTestId('Class')
  await page.getByLabel('Search').fill('kayak')
  await expect(classes).toHaveText([/AED\/WEEK\/PIECE50\.00/])
  await page.getByRole('switch', { name: 'Favourite: Kayak rental' }).click()
  await read(page, 'Success')
  await page.getByRole('switch', { name: 'Favourites' }).click()
  // Switching to favourites empties the search, so the one class left in the list is there as a
  // favourite and not as a match for "kayak".
  await expect(page.getByLabel('Search')).toBeEmpty()
  await expect(classes).toHaveText([/Kayak rental/])

  await page.getByRole('tab', { name: 'Storage Booking' }).click()
  await expect(page.getByTestId('Storage').first()).toBeVisible()
  await press(page, 'Filter')
  await choose(page, 'Select Type', 'Room')
  const from = page.getByLabel('Rent Amount Range From (AED)')
  await expect(from).toBeFocused()
  // Typed key by key, so the field handles each character as it comes. The letter and the leading
  // zero are dropped: "06x000" is sent as "6000".
  await from.pressSequentially('06x000')
  await press(page, 'Done')
  await expect(page.getByTestId('Storage')).toHaveText([/Store B-01/])
  // `toEqual` allows no further fields, so an upper limit that was left blank must not be sent at
  // all.
  expect(backEnd.sent('strbklist').at(-1)).toEqual({
    id_community: '12',
    accessCommunityIds: ['12'],
    id_user: '1002',
    store_type: 'Room',
    rent_from: '6000',
  })
})
