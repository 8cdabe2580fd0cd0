import type { Page } from '@playwright/test'
import { atGateway, choose, expect, pickDay, press, read, signIn, test, upload } from './test.ts'

const headline = (page: Page) => page.getByTestId('Headline').filter({ visible: true })
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name }).click()

test('an owner adds an invoice to what is due, pays at the second try, and finds it in the books', async ({
  page,
}) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')
  await page.getByRole('tab', { name: 'My Finance' }).click()
  await expect(headline(page)).toHaveText('AED 5,424.05')
  await page.getByRole('button', { name: 'A-1204' }).last().click()
  await page.getByText('B-0702').click()
  await press(page, 'Apply')
  await expect(headline(page)).toHaveText('AED 4,095.00')

  await page.getByRole('button', { name: 'Pay Bills' }).last().click()
  await expect(headline(page)).toHaveText('AED 120.00')
  await tick(page, 'Invoice INV-240103')
  for (const [answer, said] of [
    ['Let the bank decline', 'Your bank said “no”'],
    ['Pay', 'Payment Success'],
  ] as const) {
    await expect(headline(page)).toHaveText('AED 4,095.00')
    await press(page, 'PAY NOW')
    await press(page, 'Pay with Credit / Debit Card')
    await atGateway(page, '4,095.00', answer)
    await read(page, said)
  }
  await expect(page.getByText('No Invoices')).toBeVisible()

  await press(page, 'Back')
  await page.getByRole('button', { name: 'View Statements' }).click()
  const lines = page.getByTestId('ViewStatement-Card')
  await expect(lines.first()).toContainText('AED 3,975.00')
  await expect(headline(page)).toHaveText('AED 0.00')
  // The statement has some two thousand lines.
  expect(await lines.count()).toBeLessThan(60)

  await page.getByRole('tab', { name: 'Dashboard' }).click()
  await expect(page.getByTestId('Dashboard-Total Payble-Card')).toContainText('AED 0.00')
})

test('a payment by cheque is filed once its courier has a city, and lost bank details are asked for anew', async ({
  page,
  backEnd,
}) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')
  await page.getByRole('tab', { name: 'My Finance' }).click()
  await page.getByRole('button', { name: 'Pay Bills' }).last().click()
  await expect(page.getByText('Select Invoices to Pay')).toBeVisible()
  for (const path of ['getPaymentMid', 'getPaymentMid', 'getPaymentMid', 'getCities', 'getCommunityAddress'])
    backEnd.faults.next(path, { status: 500 })
  await press(page, 'PAY NOW')
  await press(page, 'Other Payment Mode')

  await choose(page, 'Select Payment Mode', 'Bank Transfer')
  await expect(page.getByText('This could not be loaded.')).toBeVisible()
  await expect(page.getByText('Bank IBAN')).toBeHidden()
  await press(page, 'Try again')
  await expect(page.getByText('AE070331234567890123456')).toBeVisible()

  await choose(page, 'Select Payment Mode', 'Cheque')
  for (const label of ['Account No', 'Bank Name', 'Cheque No']) await page.getByLabel(label).fill('12345')
  await upload(page, page.getByRole('button', { name: 'UPLOAD PHOTO' }))
  await tick(page, 'With Shipping')
  await pickDay(page, 'Pickup Date', 3)
  await page.getByLabel('Address').fill('Oriole Lane 8')
  await tick(page, 'I understand')
  await press(page, 'Submit')
  await expect(page.getByText('This field is required.')).toBeVisible()
  await press(page, 'Try again')
  await choose(page, 'City', 'Dubai')
  await press(page, 'Submit')
  await read(page, 'Your payment for A-1204 has been noted')
  expect(backEnd.sent('saveCharges')).toMatchObject([
    { id_unit: '1213', id_service: '54', city_name: 'Dubai' },
  ])
  await expect(page.getByText('Select Invoices to Pay')).toBeVisible()
})

test('a tenant has one cheque replaced by courier, at the second try, and another postponed', async ({
  page,
}) => {
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await page.getByRole('tab', { name: 'My Finance' }).click()
  await press(page, 'My Cheques')

  await tick(page, 'Cheque 410028')
  await press(page, 'Replace')
  await choose(page, 'Bank Name for New Cheque', 'Palm Coast Bank')
  await upload(page, page.getByRole('button', { name: 'Choose File' }))
  await tick(page, 'With Shipping')
  await pickDay(page, 'Preferred Date', 3)
  await press(page, 'Submit & Pay')
  await atGateway(page, '140.00', 'Let the bank decline')
  await read(page, 'Your bank said “no”')
  await press(page, 'Submit & Pay')
  await atGateway(page, '140.00')
  await read(page, 'Cheque Replacement Success')
  await expect(page.getByTestId('Cheque 410028')).toContainText('Pending')

  await tick(page, 'Cheque 410026')
  await press(page, 'Postpone')
  await pickDay(page, 'Postponement Date', 55)
  await expect(page.getByText('155 AED')).toBeVisible()
  await press(page, 'Submit')
  await atGateway(page, '155.00')
  await read(page, 'Cheque Postponement Success')
  await press(page, 'View Cheque 410026')
  await expect(page.getByRole('dialog')).toContainText('New Date')
})
