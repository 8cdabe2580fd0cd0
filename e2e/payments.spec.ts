/*
 * Pays the dues of one home through the gateway, once declined and once accepted, and follows the
 * browser's history around the card page. Both tests first narrow the sum to a single home. A
 * declined card leaves the debt as it was, so the same amount can be tried again; after success it
 * falls to zero.
 */
import type { Page } from '@playwright/test'
import { atGateway, expect, press, read, signIn, test } from './test.ts'

async function chooseHome(page: Page) {
  await page.getByRole('button', { name: 'All Units' }).first().click()
  await page.getByText('Deselect All').click()
  await page.getByText('A-1204').click()
  // Waiting for the new sum keeps Pay Now from being pressed while the amount of all units still
  // shows.
  await press(page, 'Apply')
  await expect(page.getByText('AED 5,424.05')).toBeVisible()
}

test('an owner pays for one home: declined first, then paid, and nothing is owed any more', async ({
  page,
}) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')

  await chooseHome(page)

  const payByCard = async (answer: string) => {
    await press(page, 'Pay Now')
    await press(page, 'Pay with Credit / Debit Card')
    await atGateway(page, '5,424.05', answer)
  }
  await payByCard('Let the bank decline')
  await expect(page.getByRole('dialog')).toContainText('Your bank said “no” to this card.')
  await press(page, 'Close')

  await payByCard('Pay')
  await expect(page.getByRole('dialog')).toContainText('Payment Success')
  await press(page, 'Close')
  await expect(page.getByText('AED 0.00')).toBeVisible()
})

test('the browser’s Back leaves the card page after a declined card, and in the end the app', async ({
  page,
}) => {
  // Gives the history a page before the app, for the last step back to reach.
  await page.goto('/demo/mail')
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')
  await chooseHome(page)
  const openCardPage = async () => {
    await press(page, 'Pay Now')
    await press(page, 'Pay with Credit / Debit Card')
  }
  const decline = page.frameLocator('iframe').getByRole('button', { name: 'Let the bank decline' })
  const goBack = () => page.evaluate(() => history.back())

  await openCardPage()
  await decline.click()
  await read(page, 'Your bank said “no” to this card.')

  await openCardPage()
  await expect(decline).toBeVisible()
  // Closes the card page opened second. The next step back has to leave the app, so the declined
  // visit may not leave an entry behind.
  await goBack()
  await expect(page.locator('iframe')).toHaveCount(0)
  await press(page, 'Close')

  await goBack()
  await expect(page).toHaveURL(/demo\/mail/)
})
