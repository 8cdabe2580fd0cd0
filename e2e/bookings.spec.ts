/*
 * Drives the booking screens in a browser, from an empty form through the card page to the
 * finished booking. The helpers fill in a form up to its button, and the tests then pay, decline,
 * go back or let a notification interrupt. Most of the care goes into one rule: however a resident
 * gets back to a form, one booking is made and paid for once. That is checked on the screen and by
 * counting the calls that reached the back end.
 */
import type { Page } from '@playwright/test'
import {
  atGateway,
  choose,
  expect,
  openFromMore,
  pickDay,
  press,
  push,
  read,
  signIn,
  test,
  turnToDay,
} from './test.ts'

test.beforeEach(async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  // The reminder comes up after signing in and has to go before a test can press anything else.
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
  // Both tries must ask for the same sum: the declined one does not change what is owed.
  // Converting to numbers makes 1467.5 and 1467.50 equal.
  expect(backEnd.sent('makepayment').map(({ payAmount }) => Number(payAmount))).toEqual([1467.5, 1467.5])
  await expect(page.getByRole('button', { name: '#BK-8304' })).toContainText('Store B-02')

  await press(page, 'Back')
  await expect(page.getByRole('button', { name: 'View Details' })).toHaveCount(2)
})

/** Three months of a cage in Lumira Heights, up to the button. */
async function fillInStorage(page: Page) {
  await press(page, 'Storage Booking')
  await fillInCage(page)
}

/** The same from the list of storage units, whatever lies beneath that. */
async function fillInCage(page: Page, months = '3') {
  // Screens further down can still be in the page, with fields of the same label. Only the visible
  // ones belong to the form on top.
  const field = (label: string) => page.getByLabel(label).filter({ visible: true })
  await page
    .getByTestId('Storage')
    .filter({ hasText: 'Store A-01', visible: true })
    .getByText('Book Now')
    .click()
  await field('Months').fill(months)
  await field('Expected Move In To Storage').click()
  await turnToDay(page, 2)
  await field('Purpose of use').fill('Bicycles')
  await page.getByRole('checkbox').click()
  // Three months cost 1,130.00 and four months another sum, so the digits are left open. Waiting
  // for the sum keeps the caller from pressing the button before there is a price.
  await expect(page.getByText(/AED 1,\d{3}.00/).filter({ visible: true })).toBeVisible()
}

/** The same for an evening in the club room. */
async function fillInClubRoom(page: Page) {
  await press(page, 'Storage Booking')
  await page.getByRole('tab', { name: 'Amenity Booking' }).click()
  await page.getByTestId('Amenity').getByText('Club room').click()
  await page.getByLabel('Number of Attendees').fill('2')
  await pickDay(page, 'Check In Date', 3)
  await choose(page, 'Time Slot', '05:00 PM - 06:00 PM')
}

/**
 * The bookings here are for unit 1213 in community 12, so a mix-up with this home would show in
 * what is sent.
 */
const otherHome = { id_community: '27', id_unit: '2712' }
const message = { type: 'inbox', id: '1' }

test('a storage booking keeps its entries and its unit through notifications about the other home', async ({
  page,
  backEnd,
}) => {
  await fillInStorage(page)
  // A locator searches anew at each use, so it can be declared once and checked after every way
  // back.
  const purpose = page.getByLabel('Purpose of use')
  for (const news of [{ type: 'service' }, { type: 'issue' }, { type: 'booking' }, message]) {
    await push(page, { ...news, ...otherHome })
    await expect(purpose).toBeHidden()
    // Going back must uncover the same form with its entries, not a fresh one.
    await page.goBack()
    await expect(purpose).toBeVisible()
    await expect(purpose).toHaveValue('Bicycles')
  }

  await press(page, 'Pay & Book')
  await press(page, 'I AGREE')
  await press(page, 'Pay with Credit / Debit Card')
  await atGateway(page, '1,130.00')
  await read(page, 'is yours until')
  // The notifications named community 27 and unit 2712; the booking must still go out for 12 and
  // 1213.
  expect(backEnd.sent('/strbk')).toMatchObject([{ id_community: '12', id_unit: '1213', months: '3' }])
  await expect(page.getByRole('button', { name: '#BK-8304' })).toContainText('Store A-01')
})

// Each row becomes a test of its own. Only the club room shows a notice that needs an OK before
// the terms.
for (const { what, fillIn, notice, call, amount } of [
  { what: 'storage unit', fillIn: fillInStorage, call: '/strbk', amount: '1,130.00' },
  { what: 'club room', fillIn: fillInClubRoom, notice: 'OK', call: '/bkamty', amount: '80.00' },
])
  test(`back from the other ways to pay, the ${what} is paid for and not booked again`, async ({
    page,
    backEnd,
  }) => {
    await fillIn(page)
    await press(page, 'Pay & Book')
    if (notice) await press(page, notice)
    await press(page, 'I AGREE')
    await press(page, 'Other Payment Mode')
    await press(page, 'Back')
    // Whoever closes the sheet finds the same transaction behind the button.
    await read(page, 'Pay with Credit / Debit Card')
    // No terms to agree to this time: the booking exists already, and the button leads straight to
    // the ways to pay.
    await press(page, 'Pay & Book')
    await press(page, 'Pay with Credit / Debit Card')
    await atGateway(page, amount)
    await read(page, 'Success')
    expect(backEnd.sent(call)).toHaveLength(1)
  })

test('a notification over the card page waits until the payment has been told', async ({ page }) => {
  await fillInStorage(page)
  await press(page, 'Pay & Book')
  await press(page, 'I AGREE')
  await press(page, 'Pay with Credit / Debit Card')
  // The card page must be open before the notification arrives, or the test would not cover the
  // case it names.
  await expect(page.frameLocator('iframe').getByText('AED 1,130.00')).toBeVisible()
  await push(page, message)
  await atGateway(page, '1,130.00')
  // The result has to be read before the inbox is looked for, since the notification may open only
  // after it.
  await read(page, 'is yours until')
  const booking = page.getByRole('button', { name: '#BK-8304' })
  await expect(page.getByRole('heading', { name: 'Inbox' })).toBeVisible()
  await page.goBack()
  await expect(booking).toContainText('Store A-01')
})

test('with all communities chosen, My Bookings names and marks the one that it lists', async ({ page }) => {
  await openFromMore(page, 'My Bookings')
  await press(page, 'Lumira Heights')
  // A list of one text demands exactly one checked radio button, so a second mark would fail as
  // well.
  await expect(page.getByRole('radio', { checked: true })).toHaveText(['Lumira Heights'])
  await read(page, 'Filter')
  await press(page, 'Back')
  await page.getByRole('tab').first().click()
  await expect(page.getByRole('button', { name: 'All Community' }).first()).toBeVisible()
})

/**
 * Without an answer the card is accepted.
 */
async function payForCage(page: Page, answer?: string) {
  await press(page, 'Pay with Credit / Debit Card')
  await atGateway(page, '1,130.00', answer)
}

/** A form waits with its transaction, in one way or the other; a notification leads to a second for the same cage. */
async function beginAgain(page: Page, wait: () => Promise<void>, months?: string) {
  await fillInStorage(page)
  await press(page, 'Pay & Book')
  await press(page, 'I AGREE')
  // Leaves the first form with its booking made but unpaid, in the way the caller chose.
  await wait()
  // Leads away from the waiting form without closing it, so that a second one can be opened on
  // top.
  await push(page, { type: 'communitywall', id_community: 12 })
  await page.getByRole('tab', { name: /Storage/ }).click()
  await fillInCage(page, months)
  // Stops here because what follows differs: the same three months lead straight to the ways to
  // pay, another number of months to the terms of a new booking.
  await press(page, 'Pay & Book')
}

const decline = async (page: Page) => {
  await payForCage(page, 'Let the bank decline')
  await read(page, 'Your bank said')
}
const lookAtOtherWays = (page: Page) => press(page, 'Other Payment Mode')

// Each row pairs a way to leave the first form waiting with the press that takes it up again.
for (const { where, wait, goBack } of [
  { where: 'after a declined card', wait: decline, goBack: (page: Page) => press(page, 'Pay & Book') },
  {
    where: 'beneath the other ways to pay',
    wait: lookAtOtherWays,
    goBack: (page: Page) => press(page, 'Back'),
  },
])
  test(`a storage unit is paid for once, though one form waits ${where} while another pays`, async ({
    page,
    backEnd,
  }) => {
    await beginAgain(page, () => wait(page))
    // A declined card has already opened a card page, so the count is compared with this one and
    // not with a fixed number.
    const pagesBefore = backEnd.sent('makepayment').length
    await payForCage(page)
    await read(page, 'is yours until')
    // Two steps back lead from the paid form to the place where the first one was left.
    await press(page, 'Back')
    await press(page, 'Back')

    await goBack(page)
    await read(page, 'This has been paid for already.')
    await expect(page.getByRole('button', { name: '#BK-8304' })).toContainText('Store A-01')
    // The one page more is that of the second form. The first must learn that it is paid without
    // opening another.
    expect(backEnd.sent('makepayment')).toHaveLength(pagesBefore + 1)
    expect(backEnd.sent('/strbk')).toHaveLength(1)
  })

test('a second form that is refused leaves the first one its transaction', async ({ page, backEnd }) => {
  // Faults are used up in order, one for each call. The empty one lets the first booking through,
  // so that the refusal meets the second.
  backEnd.faults.next('/strbk', {})
  backEnd.faults.next('/strbk', { body: { status: 'fail', msg: 'This unit is reserved' } })
  // Four months instead of three make this a different booking, which has to be asked for anew.
  await beginAgain(page, () => decline(page), '4')
  await press(page, 'I AGREE')
  await read(page, 'This unit is reserved')
  await press(page, 'Not now')
  await press(page, 'Back')
  await press(page, 'Back')

  await press(page, 'Pay & Book')
  // Expects 1,130.00, the price of three months, and so proves that the first booking is the one
  // being paid.
  await payForCage(page)
  await read(page, 'is yours until')
  // One call that went through and one that was refused; paying for the first form adds none.
  expect(backEnd.sent('/strbk')).toHaveLength(2)
})
