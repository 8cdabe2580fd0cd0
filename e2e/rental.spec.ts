/*
 * Drives the rent renewal form in a browser as two sample tenants, against a back end that each
 * test has to itself. The helpers open the form and fill or empty a cheque card; a card is worked
 * on in a dialog, and both card helpers wait until that dialog is gone, so the next step starts
 * from the bare form. The tests then submit, answer the card page inside its iframe, and look in
 * backEnd at what the form really sent. Answers set through backEnd.faults have to be in place
 * before the step that makes the call.
 */
import type { Page } from '@playwright/test'
import { choose, expect, openForm, openFromMore, pickDay, press, read, signIn, test } from './test.ts'

/**
 * Matches part of the name and ignores case, so a label may say more than the words given. Where
 * the whole label is meant, as with 'Cheques', the tests ask for the radio with exact: true
 * instead.
 */
const tick = (page: Page, name: string) => page.getByRole('radio', { name }).click()

/**
 * Looks inside the dialog because the form behind it has a Submit of its own, and a click fails
 * when two buttons match.
 */
const inSheet = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name }).click()
const isSaved = (page: Page) => page.getByRole('img', { name: 'Saved' })

async function openRenewal(page: Page) {
  await openFromMore(page, 'My Services')
  await openForm(page, 'Rent Renewal')
}

/**
 * Needs a form with no dialog open, and the exact name of the card. It leaves the card submitted
 * and the dialog closed, so calls can follow one another.
 */
async function addCheque(page: Page, card: string) {
  await press(page, card)
  await choose(page, 'Bank', 'Pearl Islamic Bank')
  // Starts listening before the click that opens the chooser, and is awaited further down. Awaited
  // here, it would wait for an event that nothing has caused yet.
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'UPLOAD PHOTO')
  await page.getByText('Choose from Gallery').click()
  await (await chooser).setFiles('demo/pictures/tenant.png')
  await expect(page.getByText('Choose from Gallery')).toBeHidden()
  await inSheet(page, 'Submit')
  await expect(page.getByRole('dialog')).toBeHidden()
}

/**
 * The card is found by part of its name, unlike in addCheque, so it is still found if its name has
 * grown. That works while few cards are shown: 'Installment 1' would also match 'Installment 10',
 * and the click would fail.
 */
async function removePhoto(page: Page, card: string) {
  await page.getByRole('button', { name: card }).click()
  await inSheet(page, 'Delete Photo')
  await inSheet(page, 'Close')
  await expect(page.getByRole('dialog')).toBeHidden()
}

test('a tenant renews by cheques that a courier fetches, and pays at the second try', async ({
  page,
  backEnd,
}) => {
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await openRenewal(page)

  await tick(page, 'I will renew')
  await page.getByRole('radio', { name: 'Cheques', exact: true }).click()
  await addCheque(page, 'Installment 1')
  await removePhoto(page, 'Installment 1')
  // Asked while one card at most has been filled. With two marks on the page the locator would
  // match both, and the check would fail for that reason alone.
  await expect(isSaved(page)).toBeHidden()
  await addCheque(page, 'Installment 1')
  await addCheque(page, 'Installment 2')
  await tick(page, 'With Shipping')
  await pickDay(page, 'Pickup Date', 3)
  await choose(page, 'City', 'Dubai')

  // The frame is looked up anew at each use, so this one locator serves both visits to the card
  // page, and may be made before the first.
  const gateway = page.frameLocator('iframe')
  await press(page, 'Submit')
  await gateway.getByRole('button', { name: 'Let the bank decline' }).click()
  await read(page, 'Your bank said')
  await press(page, 'Submit')
  await expect(gateway.getByText('AED 660.00')).toBeVisible()
  await gateway.getByRole('button', { name: 'Pay' }).click()
  await read(page, 'Paymet Successful')
  // Submitted twice, saved once: the try after the decline pays for what was saved, and does not
  // send the cheques again.
  expect(backEnd.sent('saveUserCheques')).toHaveLength(1)

  await page.getByText(`#${backEnd.town.requests.at(-1)?.request_number}`).click()
  await expect(page.getByText('Cheques, fetched on')).toBeVisible()
})

test('a short period that the office set is priced when its day is picked, and goes without the price', async ({
  page,
  backEnd,
}) => {
  const userDetails = { renewal_choice: '5', is_replied: 1, is_agreed_to_renew: 2, sr_status: null }
  const offer = { userDetails, reasons: 0, shortTermRequested: 0 }
  // Set before the form is opened, since the form asks for this when it opens; the two answers
  // below wait for their own calls in the same way.
  backEnd.faults.next('contracts/rentRenewal', { body: { status: 'success', data: offer } })
  backEnd.faults.next('renewShortTimePeriod', { body: { status: 'success', data: { totalAmount: 900 } } })
  backEnd.faults.next('saveRejectReasons', { body: { status: 'success', data: [] } })
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await openRenewal(page)

  await pickDay(page, 'End Date', 3)
  // The price is fetched in the background once the day is picked, so the count is polled.
  // Submitting sooner could pass the checks below merely because no price had arrived.
  await expect.poll(() => backEnd.sent('renewShortTimePeriod')).toHaveLength(1)
  await press(page, 'Submit')
  await expect(page.getByText('Saved successfully.')).toBeVisible()
  await expect(page.getByText('900', { exact: true })).toBeHidden()
  // The answer of 900 has reached the form by now, yet it is neither shown nor part of what is
  // sent.
  expect(backEnd.sent('saveRejectReasons')[0]).not.toHaveProperty('total_renewal_amount')
})

test('a tenant renews by card against a guarantee, and pays after giving up once', async ({
  page,
  backEnd,
}) => {
  await page.goto('/')
  await signIn(page, 'Omar')
  await page.getByLabel('Enter OTP').fill('246810')
  await openRenewal(page)

  const guarantee = 'Bank Guarantee Cheque'
  await addCheque(page, guarantee)
  await expect(isSaved(page)).toBeVisible()
  await removePhoto(page, guarantee)
  // Shows that deleting the photo really empties the field: the form stays and complains, instead
  // of going on with the old picture.
  await press(page, 'Submit')
  await expect(page.getByText('This field is required.')).toBeVisible()
  await addCheque(page, guarantee)

  const gateway = page.frameLocator('iframe')
  await press(page, 'Submit')
  await press(page, 'I AGREE')
  await gateway.getByRole('button', { name: 'Cancel' }).click()
  await read(page, 'Failed')
  // The agreement was given before the card page was cancelled, so this press leads straight back
  // to the card page.
  await press(page, 'Submit')
  await gateway.getByRole('button', { name: 'Pay' }).click()
  await read(page, 'Paymet Successful')
  expect(backEnd.sent('saveUserCheques')).toHaveLength(1)
})
