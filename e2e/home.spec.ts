import { expect, signIn, test } from './test.ts'

test('a resident changes the order of the dashboard, and finds it so after a restart', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await page.getByRole('button', { name: 'Remind me later' }).click()
  await page.getByRole('tab', { name: 'More' }).click()
  await page.getByRole('button', { name: 'Customize Dashboard' }).click()

  await page.getByTestId('CustomDasboard-7').hover()
  await page.mouse.down()
  // A long press lifts the row.
  await page.waitForTimeout(500)
  await page.mouse.move(200, 90, { steps: 30 })
  await page.mouse.up()
  await expect(page.getByTestId('CustomDasboard-0')).toHaveText('Community Documents')
  await page.getByRole('button', { name: 'Done' }).click()

  await page.reload()
  await expect(page.getByRole('heading').nth(1)).toHaveText('Community Documents')
})
