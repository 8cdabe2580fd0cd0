import dayjs from 'dayjs'
import type { Page } from '@playwright/test'
import { expect, signIn, test } from './test.ts'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const read = async (page: Page, words: string) => {
  await expect(page.getByRole('dialog').last()).toContainText(words)
  await page.getByRole('button', { name: 'Close', exact: true }).last().click()
}
const pickDay = async (page: Page, field: string, days: number) => {
  await page.getByLabel(field).click()
  await press(page, dayjs().add(days, 'day').format('dddd, D MMMM YYYY'))
}

test('a tenant extends the tenancy, writes about it, and pays for moving out late', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await page.getByRole('tab', { name: 'More' }).click()
  await press(page, 'My Services')

  await page.getByRole('tab', { name: 'New Service Request' }).click()
  await press(page, 'Tenancy Extension')
  await pickDay(page, 'Contract Start Date', -31)
  await pickDay(page, 'Contract End Date', -16)
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'UPLOAD PHOTO' }).first().click()
  await page.getByText('Upload a File').click()
  const contract = { name: 'lease.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') }
  await (await chooser).setFiles(contract)
  await expect(page.getByLabel('lease.pdf', { exact: true })).toBeVisible()
  await press(page, 'Submit')
  await press(page, 'I AGREE')
  await read(page, 'has been received')

  await page.getByText('Tenancy Extension').first().click()
  await page.getByText('Add Comment').click()
  await page.getByLabel('Comment', { exact: true }).fill('The owner has signed')
  await press(page, 'Submit')
  await expect(page.getByRole('dialog')).toContainText('Daniel The owner has signed')
  await press(page, 'Close')

  await page.getByText('Move Out').first().click()
  await page.getByText('Accept and proceed with my request').click()
  await press(page, 'Submit')
  await press(page, 'Ok')
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay' }).click()
  await read(page, 'Success')
  await expect(page.getByText('Accept and proceed with my request')).toBeHidden()
})
