/*
 * Checks that units which fail to load show a message in place of Add Unit, and that both Try
 * again and a return to the app ask for them once more.
 */
import { expect, press, signIn, test } from './test.ts'

const refusal = { body: { status: 'fail', message: 'Busy', data: [] } }

test('units that were refused are asked for again: by a press, and on coming back to the app', async ({
  page,
  backEnd,
}) => {
  backEnd.faults.next('getuserunits', refusal)
  await page.goto('/')
  await signIn(page, 'Daniel')
  await expect(page.getByText('This could not be loaded.')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Add Unit' })).toBeHidden()
  await page.screenshot({ path: '/tmp/shots/shell-units.png' })

  // Refused once more, so that the press is seen to send a second call while the message stays.
  backEnd.faults.next('getuserunits', refusal)
  await press(page, 'Try again')
  await expect.poll(() => backEnd.sent('getuserunits')).toHaveLength(2)
  await expect(page.getByText('This could not be loaded.')).toBeVisible()

  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(page.getByText('A-0811').first()).toBeVisible()
})
