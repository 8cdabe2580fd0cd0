// A form that is not taken brings its first fault into sight, also a card whose red border is all that it says.
import type { Page } from '@playwright/test'
import { expect, openForm, openFromMore, press, signIn, test } from './test.ts'

// Holds for both tests. So small a screen cannot show twelve cards at once, so finding the first
// one in view after the press at the bottom means that the form has scrolled to it.
test.use({ viewport: { width: 320, height: 568 } })

/**
 * Exact, because with twelve cards 'Applicant Detail 1' would otherwise match 10, 11 and 12 as
 * well.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

test('of many applicants, the first who is missing', async ({ page, backEnd }) => {
  const packages = [{ id_programs_package: '1', package_name: 'Monthly', fees: '0.00' }]
  // Answers in place of the back end, with room for twelve applicants, so that the 12 typed in
  // below is accepted.
  backEnd.faults.next('classdetails', {
    body: { status: 'success', data: { id_programs: '501', no_application: '12', packages } },
  })
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await page.getByText('Sunrise yoga').click()
  await page.getByText('Monthly').click()
  await page.getByLabel('Number of Applicants').fill('12')
  await press(page, 'Pay & BooK')
  // A ratio of 1 asks for the whole card, not just an edge of it.
  await expect(button(page, 'Applicant Detail 1')).toBeInViewport({ ratio: 1 })
})

test('of many cheques, the first that is missing', async ({ page }) => {
  // Lets the real answer through and changes one number in it, so the rest of the offer stays as
  // the back end made it. It has to be in place before the form is opened.
  await page.route('**/contracts/rentRenewal', async (route) => {
    const json = await (await route.fetch()).json()
    json.data.userDetails.current_installments = 12
    await route.fulfill({ json })
  })
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await openFromMore(page, 'My Services')
  await openForm(page, 'Rent Renewal')
  await page.getByRole('radio', { name: 'I will renew' }).click()
  await page.getByRole('radio', { name: 'Cheques', exact: true }).click()
  // Waits for the fee that goes with the cheques, so that Submit does not meet a form that is
  // still being laid out.
  await expect(page.getByText('Admin fee')).toBeVisible()
  await press(page, 'Submit')
  await expect(button(page, 'Installment 1')).toBeInViewport({ ratio: 1 })
})
