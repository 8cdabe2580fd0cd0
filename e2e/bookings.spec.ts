import { atGateway, choose, expect, pickDay, press, read, signIn, test } from './test.ts'

test.beforeEach(async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')
})

test('a resident books the tennis court, finds it among her bookings and cancels it', async ({ page }) => {
  await page.getByText('Tennis court').click()
  await page.getByLabel('Number of Attendees').fill('2')
  await pickDay(page, 'Check In Date', 3)
  await choose(page, 'Time Slot', '05:00 PM - 06:00 PM')
  await press(page, 'Book Now')
  await press(page, 'OK')
  await press(page, 'I AGREE')
  await read(page, 'Tennis court is booked')

  await page.getByText('#BK-8114').click()
  await press(page, 'Cancel Your Booking')
  await read(page, 'You have Cancelled this Booking.')
  await expect(page.getByRole('button', { name: '#BK-8114' })).toContainText('Cancelled')
})

test('a storage contract is renewed for the amount shown, after a card that was declined', async ({
  page,
  backEnd,
}) => {
  await press(page, 'Storage Booking')
  await press(page, 'Renew Now')
  await page.getByLabel('Months').fill('6')
  await page.getByLabel('Purpose Of Use').fill('Bicycles')
  await page.getByRole('checkbox').click()
  await expect(page.getByText('AED 1,467.50')).toBeVisible()

  await press(page, 'Pay & Book')
  await press(page, 'I AGREE')
  await atGateway(page, '1,467.50', 'Let the bank decline')
  await read(page, 'Your bank said')
  await press(page, 'Pay & Book')
  await atGateway(page, '1,467.50')
  await read(page, 'is yours until')
  expect(backEnd.sent('makepayment').map(({ payAmount }) => Number(payAmount))).toEqual([1467.5, 1467.5])
  await expect(page.getByRole('button', { name: '#BK-8304' })).toContainText('Store B-02')

  await press(page, 'Back')
  await expect(page.getByRole('button', { name: 'View Details' })).toHaveCount(2)
})
