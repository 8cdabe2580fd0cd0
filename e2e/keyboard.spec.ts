import type { Page } from '@playwright/test'
import { expect, signIn, test } from './test.ts'

/** Moves the focus on until it has reached the control of this name. */
async function tabTo(page: Page, name: string) {
  const named = page.getByLabel(name, { exact: true }).or(page.getByText(name, { exact: true }))
  await named.filter({ visible: true }).first().waitFor()
  const passed: string[] = []
  while (passed.at(-1) !== name) {
    expect(passed.length, passed.join(', ')).toBeLessThan(40)
    await page.keyboard.press('Tab')
    passed.push(
      await page.evaluate(() => document.activeElement!.ariaLabel ?? document.activeElement!.textContent),
    )
  }
}
async function press(page: Page, name: string) {
  await tabTo(page, name)
  await page.keyboard.press('Enter')
}

test('feedback is sent with nothing but the keyboard', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await page.getByRole('dialog').waitFor()
  await page.keyboard.press('Escape')
  await press(page, 'More')
  await press(page, 'App Feedback')
  await press(page, 'Category')
  await press(page, 'Performance Issue')
  await tabTo(page, 'Title')
  await page.keyboard.type('Bills')
  await tabTo(page, 'Description')
  await page.keyboard.type('They open slowly')
  await press(page, 'Submit')
  await expect(page.getByRole('dialog')).toContainText('Thanks for sparing')
  await press(page, 'Close')
  await expect(page.getByRole('button', { name: 'App Feedback' })).toBeVisible()
})
