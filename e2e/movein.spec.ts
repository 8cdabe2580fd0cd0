import type { Page } from '@playwright/test'
import dayjs from 'dayjs'
import { choose, expect, pickDay, press, read, signIn, test, upload } from './test.ts'

const open = (page: Page, card: string) => page.getByRole('button', { name: card }).last().click()
const type = (page: Page, label: string, text: string) =>
  page.getByRole('dialog').getByRole('textbox', { name: label, exact: true }).fill(text)

/** Picks a day of the calendar that is open, in this month or the next, and a slot on it. */
async function book(page: Page, days: number, slot: string) {
  const name = dayjs().add(days, 'day').format('dddd, D MMMM YYYY')
  const day = page.getByRole('button', { name, exact: true })
  await page.getByRole('button', { name: /^\w+day, 15 / }).waitFor()
  if (!(await day.isVisible())) await press(page, 'Next month')
  await day.click()
  await page.getByRole('radio', { name: slot }).click()
}

async function fillHousehold(page: Page) {
  await open(page, 'Select Number of People')
  await press(page, 'Adults Plus')
  await press(page, 'Done')
  await open(page, 'Emergency Contact')
  await type(page, 'Name', 'Lucia Rossi')
  await type(page, 'Email', 'lucia@example.com')
  await type(page, 'Contact Number', '501112233')
  await choose(page, 'Emirate of Residence', 'Dubai')
  await press(page, 'Done')
}

async function finishResident(page: Page) {
  await choose(page, 'Occupation', 'Legal professionals')
  await page.getByRole('combobox', { name: 'Nationality' }).click()
  await page.getByRole('dialog').last().getByRole('radio').first().click()
  await press(page, 'Done')
}

const submitSheet = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Submit' }).click()

test('a tenant registers, and a failure loses nothing', async ({ page, backEnd }) => {
  await page.goto('/')
  await press(page, 'Register')
  await page.getByRole('radio', { name: 'I am a Tenant' }).click()
  await press(page, 'Next')

  await open(page, 'Select Community')
  await choose(page, 'Community', 'Marina Heights Residences')
  await choose(page, 'Precinct / Building', 'Tower A')
  await choose(page, 'Unit Number', 'A-1507')
  await press(page, 'Done')
  await fillHousehold(page)
  await press(page, 'Submit')
  await expect(page.getByText('Still missing: Resident Details 1, Occupancy Details')).toBeVisible()

  await open(page, 'Resident Details 1')
  await page.getByRole('radio', { name: 'I am the Tenant' }).click()
  await type(page, 'Name', 'Nora Berg')
  await type(page, 'Email', 'nora@example.com')
  await type(page, 'Contact Number', '504445566')
  await type(page, 'PO Box', '4411')
  await finishResident(page)

  await open(page, 'Occupancy Details')
  await press(page, 'NO')
  await pickDay(page, 'Start Date', 1)
  await pickDay(page, 'End Date', 20)
  await upload(page, page.getByRole('button', { name: 'UPLOAD UAE ID / PASSPORT' }))
  await upload(page, page.getByRole('button', { name: 'UPLOAD CONTRACT / AGREEMENT COPY' }))
  await submitSheet(page)
  await expect(page.getByRole('dialog')).toBeHidden()

  backEnd.faults.next('moveinregister', { status: 500 })
  for (const outcome of ['Failed to submit', 'Thank you for registering']) {
    await press(page, 'Submit')
    await press(page, 'I AGREE')
    await read(page, outcome)
  }
  await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeVisible()
  const [first, second] = backEnd.sent('moveinregister')
  expect(second).toEqual(first)
  expect(second).toMatchObject({ id_unit: '1214', contact1: '+971504445566', userType: 'tenant' })
})

test('a tenant moves in after an inspection, and finds the request in the list', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await page.getByRole('tab', { name: 'More' }).click()
  await press(page, 'My Services')
  await page.getByRole('tab', { name: 'New Service Request' }).click()
  await press(page, 'Move In')

  await fillHousehold(page)
  await open(page, 'Primary Contact')
  await finishResident(page)
  await open(page, 'Occupancy Details')
  await open(page, 'Inspection Date')
  await book(page, 1, '09:00 - 11:00')
  await open(page, 'Move-in Date & Time')
  await book(page, 2, '14:00 - 16:00')
  await submitSheet(page)
  await expect(page.getByRole('dialog')).toBeHidden()

  await press(page, 'Submit')
  await press(page, 'I AGREE')
  const number = /SR-\d+/.exec(await read(page, 'has been received'))?.[0]
  await page.getByRole('tab', { name: 'My Service Requests' }).click()
  await page.getByText(`#${number}`).click()
  await expect(page.getByText('Lucia Rossi')).toBeVisible()
})
