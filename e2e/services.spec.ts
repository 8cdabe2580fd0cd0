/*
 * Takes one tenant through three services in a row: a tenancy extension with a paper, a comment on
 * that request, and the payment for a late move-out that is already in the list. The steps share
 * one page, so each has to close its pop-up before the next can reach the list.
 */
import {
  atGateway,
  expect,
  openForm,
  openFromMore,
  pickDay,
  press,
  read,
  signIn,
  test,
  upload,
} from './test.ts'

test('a tenant extends the tenancy, writes about it, and pays for moving out late', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await openFromMore(page, 'My Services')

  await openForm(page, 'Tenancy Extension')
  // Negative days lie in the past: 31 and 16 days ago, for which the calendar is turned back as
  // far as needed.
  await pickDay(page, 'Contract Start Date', -31)
  await pickDay(page, 'Contract End Date', -16)
  await upload(page, page.getByRole('button', { name: 'UPLOAD PHOTO' }).first(), 'lease.pdf')
  await press(page, 'Submit')
  await press(page, 'I AGREE')
  const number = /SR-\d+/.exec(await read(page, 'has been received'))?.[0]

  await page.getByText(`#${number}`).click()
  await page.getByText('Add Comment').click()
  await page.getByRole('textbox', { name: 'Comment' }).fill('The owner has signed')
  await press(page, 'Submit')
  // Spaces and line breaks count alike in this match, so the name and the comment may stand on
  // separate lines.
  await read(page, 'Daniel The owner has signed')

  await page.getByText('Move Out').first().click()
  await page.getByText('Accept and proceed with my request').click()
  await press(page, 'Submit')
  await press(page, 'Ok')
  await atGateway(page, '7,000.00')
  await read(page, 'Success')
  await expect(page.getByText('Accept and proceed with my request')).toBeHidden()
})
