import type { Page } from '@playwright/test'
import { choose, expect, pickDay, press, read, signIn, test } from './test.ts'

const tick = (page: Page, name: string) => page.getByRole('radio', { name }).click()

async function addCheque(page: Page, card: string) {
  await press(page, card)
  await choose(page, 'Bank', 'Pearl Islamic Bank')
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'UPLOAD PHOTO')
  await page.getByText('Choose from Gallery').click()
  await (await chooser).setFiles('demo/pictures/tenant.png')
  await expect(page.getByText('Choose from Gallery')).toBeHidden()
  await page.getByRole('dialog').getByRole('button', { name: 'Submit' }).click()
}

test('a tenant renews by cheques that a courier fetches, and pays at the second try', async ({
  page,
  backEnd,
}) => {
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await page.getByRole('tab', { name: 'More' }).click()
  await press(page, 'My Services')
  await page.getByRole('tab', { name: 'New Service Request' }).click()
  await press(page, 'Rent Renewal')

  await tick(page, 'I will renew')
  await page.getByRole('radio', { name: 'Cheques', exact: true }).click()
  await addCheque(page, 'Installment 1')
  await addCheque(page, 'Installment 2')
  await tick(page, 'With Shipping')
  await pickDay(page, 'Pickup Date', 3)
  await choose(page, 'City', 'Dubai')

  const gateway = page.frameLocator('iframe')
  await press(page, 'Submit')
  await gateway.getByRole('button', { name: 'Let the bank decline' }).click()
  await read(page, 'Your bank said')
  await press(page, 'Submit')
  await expect(gateway.getByText('AED 660.00')).toBeVisible()
  await gateway.getByRole('button', { name: 'Pay' }).click()
  await read(page, 'Paymet Successful')
  expect(backEnd.sent('saveUserCheques')).toHaveLength(1)

  await page.getByText(`#${backEnd.town.requests.at(-1)?.request_number}`).click()
  await expect(page.getByText('Cheques, fetched on')).toBeVisible()
})
