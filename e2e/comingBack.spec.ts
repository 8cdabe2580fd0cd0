// A notification opens a second screen over a record, and there the record is paid, decided or rated.
import type { Page } from '@playwright/test'
import {
  atGateway,
  choose,
  expect,
  openForm,
  openFromMore,
  press,
  push,
  read,
  signIn,
  test,
  upload,
} from './test.ts'

/**
 * Each of the two is met by a prompt of their own after signing in, closed here by the button it
 * offers. The steps that follow start from the screen behind it.
 */
async function enter(page: Page, resident: 'Daniel' | 'Mariam') {
  await page.goto('/')
  await signIn(page, resident)
  await press(page, resident === 'Daniel' ? 'Renew Later' : 'Remind me later')
}

/**
 * The exact match keeps a longer label that merely contains the name from answering as well.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
/**
 * The screen beneath a notification can stay in the document with the same words on it. Without
 * the filter for what is visible, a locator could match both copies, and Playwright refuses to
 * click when more than one element matches.
 */
const shown = (page: Page, words: string) => page.getByText(words).filter({ visible: true })
const comment = (page: Page) => page.getByRole('textbox', { name: 'Comment' })

/**
 * Opens the inbox over the current screen, runs what should happen meanwhile, and goes back. The
 * wait for the heading matters: going back before the inbox is up could leave the very screen
 * under test. Fields in `news` are added to the notification, such as the unit it belongs to.
 */
async function visitInbox(page: Page, meanwhile: () => unknown = () => undefined, news = {}) {
  await push(page, { type: 'inbox', ...news })
  await expect(page.getByRole('heading', { name: 'Inbox' })).toBeVisible()
  await meanwhile()
  await page.goBack()
}

test('an overstay that was paid above is not asked for again, and a begun comment stays', async ({
  page,
  backEnd,
}) => {
  await enter(page, 'Daniel')
  await openFromMore(page, 'My Services')
  await page.getByText('Move Out').first().click()
  await page.getByText('Accept and proceed with my request').click()
  await page.getByText('Add Comment').click()
  await comment(page).fill('The lift is booked')
  await upload(page, button(page, 'UPLOAD ATTACHMENT'))

  // The id comes from the latest details request, so the notification opens the very record that
  // already lies beneath with its begun comment.
  const id = backEnd.sent('srvdetails').at(-1)!.id_service_request
  await push(page, { type: 'move_out_request', id, service_req_category: 2 })
  // The new screen has no comment box open, so this passes only once it covers the one where the
  // comment was begun.
  await expect(comment(page)).toBeHidden()
  await shown(page, 'Accept and proceed with my request').click()
  await press(page, 'Submit')
  await press(page, 'Ok')
  await atGateway(page, '7,000.00')
  await read(page, 'Success')
  await expect(shown(page, 'Proceed to pay')).toBeHidden()
  await press(page, 'Close')
  // Queued before Back, so that the lower screen's fresh read fails. It then has only its old data
  // and the knowledge of the payment above, and must still not offer to pay.
  backEnd.faults.next('srvdetails', { status: 500 })
  await press(page, 'Back')

  await expect(shown(page, 'This could not be loaded.')).toBeVisible()
  await expect(shown(page, 'Proceed to pay')).toBeHidden()
  await expect(comment(page)).toHaveValue('The lift is booked')
  await page.getByTestId('AddComment-Submit btn').click()
  await expect(shown(page, 'Daniel The lift is booked')).toBeVisible()
  await expect(shown(page, 'Proceed to pay')).toBeHidden()
  // An array in `toMatchObject` must match in length too, so exactly one update went out, and it
  // carried the attachment that was uploaded before the detour.
  expect(backEnd.sent('updatesrvdetails')).toMatchObject([
    { file_attachment: expect.stringContaining('base64') },
  ])
})

test('a survey waits through a look at another home, and ends once it was sent above', async ({
  page,
  backEnd,
}) => {
  await enter(page, 'Mariam')
  await openFromMore(page, 'My Services')
  await page.getByText('#SR-30419').click()
  const happy = page.getByRole('radio', { name: 'Happy' })
  await happy.first().click()
  await visitInbox(page, undefined, { id_unit: 2712 })
  await expect(happy.first()).toBeChecked()

  await push(page, { type: 'service', id: 30419, id_unit: 1213 })
  // The first face beneath is still checked, so this waits for the second screen, which starts the
  // same survey without answers.
  await expect(happy.first()).not.toBeChecked()
  for (const face of await happy.all()) await face.click()
  await press(page, 'Submit')
  await read(page, 'Success')
  await press(page, 'Back')
  await expect(shown(page, '#SR-30419')).toBeVisible()
  // A count of zero is stricter than being hidden: the invitation may not linger in a covered
  // screen either.
  await expect(page.getByText('Please take a moment to rate our service.')).toHaveCount(0)
  expect(backEnd.sent('serviceRequestsurvey')).toHaveLength(1)
})

test('a booking that was cancelled above is offered neither before it is read anew nor after', async ({
  page,
  backEnd,
}) => {
  await enter(page, 'Mariam')
  await openFromMore(page, 'My Bookings')
  await page.getByText('#BK-8110').click()
  await expect(button(page, 'Cancel Your Booking')).toBeVisible()
  await push(page, { type: 'booking', id: 8110, id_community: 12, service_req_category: 20 })
  // Both screens show the same cancel button, so seeing it does not tell which one is on top. The
  // second details request does: the first came from the tap in the list, the other from the
  // notification.
  await expect.poll(() => backEnd.sent('mybookingreqdetails')).toHaveLength(2)
  await press(page, 'Cancel Your Booking')
  await read(page, 'You have Cancelled this Booking.')
  // This makes the lower screen's new read fail once. No button about the booking may show then,
  // and "Try again" gets the real answer because the fault is used up.
  backEnd.faults.next('mybookingreqdetails', { status: 500 })
  await press(page, 'Back')

  await expect(button(page, 'Try again')).toBeVisible()
  await expect(page.getByRole('button', { name: /Your Booking/ })).toBeHidden()
  await press(page, 'Try again')
  await expect(shown(page, 'You have Cancelled this Booking.')).toBeVisible()
})

test('cheques that were requested above are not requested again', async ({ page, backEnd }) => {
  // Used for both requests, the one that is left waiting and the one above it. The cheque has to
  // be listed before the button is pressed.
  const begin = async () => {
    await openForm(page, 'Owner Cheques')
    await choose(page, 'Unit Number', 'B-0702')
    await expect(shown(page, '#520014')).toBeVisible()
    await press(page, 'Request Cheques')
    await expect(button(page, 'Submit')).toBeVisible()
  }
  await enter(page, 'Mariam')
  await push(page, { type: 'service', id_unit: 1222 })
  await begin()
  await visitInbox(page)
  await expect(button(page, 'Submit')).toBeVisible()

  await push(page, { type: 'service' })
  await begin()
  await press(page, 'Submit')
  await read(page, 'Your cheques are ready')
  // The upper request was begun from a services screen of its own, so it takes two steps back to
  // reach the first one.
  await press(page, 'Back')
  await press(page, 'Back')
  await expect(shown(page, 'This request can no longer be made')).toBeVisible()
  await expect(button(page, 'Submit')).toBeHidden()
  expect(backEnd.sent('requestOwnerCheques')).toHaveLength(1)
})

test('a double tap on Back spares the comment that waits beneath', async ({ page }) => {
  await enter(page, 'Mariam')
  await push(page, { type: 'issue', id: 41208, id_community: 12 })
  await page.getByText('Add Comment').click()
  await comment(page).fill('Still dripping')
  await page.waitForTimeout(600)
  await push(page, { type: 'inbox' })
  await expect(page.getByRole('heading', { name: 'Inbox' })).toBeVisible()
  // The place is noted while the inbox is still up, because the last step taps the same spot after
  // this button has gone.
  const { x, y } = (await button(page, 'Back').boundingBox())!
  await button(page, 'Back').dblclick({ delay: 60 })
  // Gives a late effect of the second tap time to show before the comment is checked.
  await page.waitForTimeout(600)
  await expect(comment(page)).toHaveValue('Still dripping')

  // A single tap on the same spot does close the issue. So the second half of the double tap had a
  // target there, and the comment was not spared merely for want of one.
  await page.mouse.click(x, y)
  await expect(comment(page)).toBeHidden()
})
