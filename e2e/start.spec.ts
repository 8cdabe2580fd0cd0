import { expect, test } from './test.ts'

test('the app opens', async ({ page }) => {
  await page.goto('/')
  await expect(page).toHaveTitle('Keldra')
  await expect(page.locator('#root')).toContainText(/\w/)
})
