/*
 * Follows money through the finance screens: invoices paid by card or cheque, cheques replaced or
 * postponed, and the paging of the payment history. Most flows sign in, open the finance tab,
 * submit something and answer at the gateway. Failures are queued with `backEnd.faults.next`
 * before the step that triggers them, and requests are afterwards read back with `backEnd.sent`.
 * The amounts on screen and the number of requests are the main evidence that nothing was lost or
 * sent twice.
 */
import type { Page } from '@playwright/test'
import { atGateway, choose, expect, pickDay, press, read, signIn, test, upload } from './test.ts'

/**
 * More than one screen can hold a headline at the same time; the one in view is meant.
 */
const headline = (page: Page) => page.getByTestId('Headline').filter({ visible: true })
/**
 * This is a plain click, so a second call on the same box would clear it again.
 */
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name }).click()

async function openCheques(page: Page) {
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await page.getByRole('tab', { name: 'My Finance' }).click()
  await press(page, 'My Cheques')
}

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
  // The headline adds up what is selected: 120.00 to begin with, and this invoice brings 3,975.00,
  // which makes 4,095.00.
  await tick(page, 'Invoice INV-240103')
  for (const [answer, said] of [
    ['Let the bank decline', 'Your bank said “no”'],
    ['Pay', 'Payment Success'],
  ] as const) {
    // Checked at the start of both rounds. In the second it shows that a declined payment has left
    // the selection as it was.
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
  // The newest line of the statement is the invoice added above: 4,095.00 paid less the 120.00
  // already selected is 3,975.00.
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
  // Each entry queues one failure for its path. The bank details can appear only after all three
  // for `getPaymentMid` are used up, while the cities and the address fail once each.
  for (const path of ['getPaymentMid', 'getPaymentMid', 'getPaymentMid', 'getCities', 'getCommunityAddress'])
    backEnd.faults.next(path, { status: 500 })
  await press(page, 'PAY NOW')
  await press(page, 'Other Payment Mode')

  await choose(page, 'Select Payment Mode', 'Bank Transfer')
  await expect(page.getByText('This could not be loaded.')).toBeVisible()
  // With the details not loaded, no IBAN may be shown, not even an empty label.
  await expect(page.getByText('Bank IBAN')).toBeHidden()
  await press(page, 'Try again')
  await expect(page.getByText('AE070331234567890123456')).toBeVisible()

  // What a change of mode has emptied is no fault of the user's.
  await choose(page, 'Select Payment Mode', 'Cheque')
  await page.getByLabel('Cheque No').fill('999')
  await choose(page, 'Select Payment Mode', 'Cash Deposit')
  await choose(page, 'Select Payment Mode', 'Cheque')
  await expect(page.getByLabel('Cheque No')).toBeEmpty()
  await expect(page.getByText('This field is required')).toBeHidden()

  for (const label of ['Account No', 'Bank Name', 'Cheque No']) await page.getByLabel(label).fill('12345')
  await upload(page, page.getByRole('button', { name: 'UPLOAD PHOTO' }))
  await tick(page, 'With Shipping')
  await pickDay(page, 'Pickup Date', 3)
  await page.getByLabel('Address').fill('Oriole Lane 8')
  await tick(page, 'I understand')
  await press(page, 'Submit')
  // The list of cities failed to load, so the form was submitted without one and is held back
  // here. "Try again" fetches the list, and only then can a city be chosen.
  await expect(page.getByText('This field is required.')).toBeVisible()
  await press(page, 'Try again')
  await choose(page, 'City', 'Dubai')
  // Set up before Submit so that the request cannot slip by. The header is read from the browser's
  // own request, as `backEnd.sent` yields bodies.
  const sending = page.waitForRequest(/saveCharges/)
  await press(page, 'Submit')
  expect(await (await sending).headerValue('Accept')).toBe('*/*')
  await read(page, 'Your payment for A-1204 has been noted')
  // One entry for two presses of Submit: the attempt without a city never reached the back end.
  expect(backEnd.sent('saveCharges')).toMatchObject([
    { id_unit: '1213', id_service: '54', city_name: 'Dubai' },
  ])
  await expect(page.getByText('Select Invoices to Pay')).toBeVisible()
})

test('a tenant has one cheque replaced by courier, at the second try, and another postponed', async ({
  page,
}) => {
  await openCheques(page)
  await tick(page, 'Cheque 410028')
  await press(page, 'Replace')
  await choose(page, 'Bank Name for New Cheque', 'Palm Coast Bank')
  await upload(page, page.getByRole('button', { name: 'Choose File' }))
  // A look at the other request loses neither bank nor scan.
  await press(page, 'Close')
  await press(page, 'Postpone')
  await read(page, 'Postponement Date')
  await press(page, 'Replace')
  await expect(page.getByRole('dialog')).toContainText('Palm Coast Bank')
  await tick(page, 'With Shipping')
  await pickDay(page, 'Preferred Date', 3)
  await press(page, 'Submit & Pay')
  await atGateway(page, '140.00', 'Let the bank decline')
  await read(page, 'Your bank said “no”')
  // Nothing is filled in again after the refusal: bank, scan, shipping and date must have survived
  // it, and the amount stays at 140.00.
  await press(page, 'Submit & Pay')
  await atGateway(page, '140.00')
  await read(page, 'Cheque Replacement Success')
  await expect(page.getByTestId('Cheque 410028')).toContainText('Pending')

  await tick(page, 'Cheque 410026')
  await press(page, 'Postpone')
  await pickDay(page, 'Postponement Date', 55)
  // The charge is shown before the user commits, and the gateway must then ask for the same 155.
  await expect(page.getByText('155 AED')).toBeVisible()
  await press(page, 'Submit')
  await atGateway(page, '155.00')
  await read(page, 'Cheque Postponement Success')
  await press(page, 'View Cheque 410026')
  await expect(page.getByRole('dialog')).toContainText('New Date')
})

test('a postponement is paid on its transaction until the server has refused that twice, and is then sent anew', async ({
  page,
  backEnd,
}) => {
  await openCheques(page)
  await tick(page, 'Cheque 410026')
  await press(page, 'Postpone')
  await pickDay(page, 'Postponement Date', 55)
  // Three ways to fail: a bad gateway with no readable message, which gets the general wording,
  // then two refusals by the server whose own message is shown.
  for (const [fault, said] of [
    [{ status: 502, text: 'Bad Gateway' }, 'Cheque Postponement Failed'],
    [{ body: { status: 'fail', message: 'This payment has expired' } }, 'This payment has expired'],
    [{ status: 400, body: { message: 'This payment is not known' } }, 'This payment is not known'],
  ] as const) {
    backEnd.faults.next('makepayment', fault)
    await press(page, 'Submit')
    await read(page, said)
  }
  await press(page, 'Submit')
  await atGateway(page, '155.00')
  await read(page, 'Cheque Postponement Success')
  const transactions = backEnd.sent('makepayment').map((body) => body.payment_trans_id)
  // The bad gateway does not count as a refusal, so the first three attempts share PT-70001. After
  // two real refusals the fourth gets PT-70002, which is why the postponement itself was sent
  // twice.
  expect(transactions).toEqual(['PT-70001', 'PT-70001', 'PT-70001', 'PT-70002'])
  expect(backEnd.sent('postPoneChequeDate')).toHaveLength(2)
})

/**
 * Builds a page of ten payments with consecutive numbers: `payments(11)` holds T11 to T20.
 */
const payments = (first: number) => ({
  status: 'success',
  data: Array.from({ length: 10 }, (_, i) => ({ id: first + i, transaction_no: `T${first + i}` })),
})

test('a list whose first page leaves room goes on until the screen is full', async ({ page, backEnd }) => {
  // Faults for one path are answered in the order they were queued, so these serve as pages one to
  // three.
  for (const first of [1, 11, 21]) backEnd.faults.next('/paymenthistory', { body: payments(first) })
  // At this height twenty rows do not fill the screen. T21, the first row of the third page, must
  // therefore appear without any scrolling.
  await page.setViewportSize({ width: 390, height: 3600 })
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')
  await page.getByRole('tab', { name: 'My Finance' }).click()
  await press(page, 'Payment History')
  await expect(page.getByText('Transaction No. T21', { exact: true })).toBeVisible()
})

// The last column lists the pages asked for in all. A refused page 2 is asked for again, giving 1,
// 2, 2. A page 2 that repeats T1 to T10 counts as read, so page 3 follows.
for (const [what, answer, pages] of [
  ['is refused', { status: 'fail', message: 'No records' }, [1, 2, 2]],
  ['holds only repeats', payments(1), [1, 2, 3]],
] as const)
  test(`a page of the payment history that ${what} ends nothing: the next scroll asks, once`, async ({
    page,
    backEnd,
  }) => {
    // The delay keeps a request open while the list is still scrolling, which is when a second one
    // could slip out.
    for (const body of [payments(1), answer, payments(11)])
      backEnd.faults.next('/paymenthistory', { body, delay: 200 })
    const asked = () => backEnd.sent('/paymenthistory').map((body) => body.page)
    await page.goto('/')
    await signIn(page, 'Mariam')
    await press(page, 'Remind me later')
    await page.getByRole('tab', { name: 'My Finance' }).click()
    await press(page, 'Payment History')
    // The wheel acts on whatever lies under the pointer, so the pointer is first put on the list.
    // The exact match keeps T10 from answering for T1.
    await page.getByText('Transaction No. T1', { exact: true }).hover()

    await page.mouse.wheel(0, 5000)
    await expect.poll(asked).toEqual([1, 2])
    // A list that asks by itself would have done so by then.
    await page.waitForTimeout(1500)
    expect(asked()).toEqual([1, 2])
    await expect(page.getByText('Try again')).toBeHidden()

    await page.mouse.wheel(0, -300)
    // The end has to be truly out of view before scrolling down again, or reaching it would not
    // count as a new scroll.
    await expect(page.getByText('Transaction No. T10', { exact: true })).not.toBeInViewport()
    await page.mouse.wheel(0, 300)
    // Attached is enough, as the new row may still lie below the edge of the screen.
    await expect(page.getByText('Transaction No. T11', { exact: true })).toBeAttached()
    expect(asked()).toEqual(pages)
  })
