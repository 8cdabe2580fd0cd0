/*
 * Sends service requests through their forms and follows them to payment, to their record or to an
 * error. A journey starts with openServices, fills a form and often ends in openDetails, which
 * takes the request's number from the pop-up to find it in the list. The late move-out is shared
 * by two tests that part after its card is declined: one pays from the form, the other from the
 * request's record. The last tests are made from a table of failing answers, joined by form name
 * to the functions that fill in and send each form.
 */
import type { Page } from '@playwright/test'
import {
  atGateway,
  choose,
  expect,
  openForm,
  openFromMore,
  pickDay,
  press,
  push,
  read,
  signIn,
  test,
  upload,
} from './test.ts'

/**
 * The reminder is the button that puts off the question shown after the sign-in. It differs by
 * resident, 'Renew Later' for Daniel and 'Remind me later' for Mariam, and has to be pressed
 * before the tabs are used.
 */
async function openServices(page: Page, resident: string, reminder: string) {
  await page.goto('/')
  await signIn(page, resident)
  await press(page, reminder)
  await openFromMore(page, 'My Services')
}

/** Reads the good news, and opens the request that it names. */
async function openDetails(page: Page) {
  // read also closes the pop-up, which frees the list for the next click. Without a number in the
  // text, the click would look for '#undefined' and time out.
  const number = /SR-\d+/.exec(await read(page, 'has been received'))?.[0]
  await page.getByText(`#${number}`).click()
  return page.getByRole('dialog')
}

/** Sends a move-out that comes later than the contract allows, and has its card declined. */
async function moveOutLate(page: Page) {
  await openServices(page, 'Daniel', 'Renew Later')
  await openForm(page, 'Move Out')
  // Relies on a field losing this button once it has its paper: first() is then the next empty
  // field, so three rounds fill three fields.
  for (const name of ['addc.pdf', 'cooling.pdf', 'gas.pdf'])
    await upload(page, page.getByRole('button', { name: 'UPLOAD PHOTO' }).first(), name)
  // Far enough ahead to cost extra. The same 500.00 has to appear when the day is picked, in the
  // agreement and on the card page.
  await pickDay(page, 'Move out date/Key handover date', 42)
  await expect(page.getByRole('dialog')).toContainText('The additional days cost AED 500.00.')
  await press(page, 'Ok')
  await choose(page, 'Time Slot for Lift Booking', '14:00-16:00')
  await page.getByRole('checkbox', { name: /^I undertake/ }).click()
  await press(page, 'Submit')
  await expect(page.getByRole('dialog')).toContainText('I agree to pay AED 500.00')
  await press(page, 'I AGREE')
  await atGateway(page, '500.00', 'Let the bank decline')
  await read(page, 'Your bank said')
}

test('a tenant moves out late: books the lift, is declined, and pays for the same request', async ({
  page,
  backEnd,
}) => {
  await moveOutLate(page)
  // The form is still filled in and agreed to, so the second try goes straight to the card page.
  await press(page, 'Submit')
  await atGateway(page, '500.00')

  const details = await openDetails(page)
  await expect(details).toContainText('14:00')
  await expect(details).toContainText('Gas Provider NOC')
  await expect(details.getByText('Paid', { exact: true })).toBeVisible()
  // Two tries at paying, but one request: the second pays for the one already made.
  expect(backEnd.sent('getallservicerequest')).toHaveLength(1)
})

test('a move-out that was paid for in its record is not paid for again in its form', async ({
  page,
  backEnd,
}) => {
  await moveOutLate(page)
  // The declined try has already made the request, so the newest one in the town is the one to
  // open.
  const { request_id: id } = backEnd.town.requests.at(-1)!
  // Opens the request's record as a tapped notification would, while the filled form stays behind
  // it for the way back.
  await push(page, { type: 'move_out_request', id, service_req_category: 2 })
  await page.getByText('Accept and proceed with my request').click()
  await press(page, 'Submit')
  await press(page, 'Ok')
  await atGateway(page, '500.00')
  await read(page, 'Success')
  await press(page, 'Close')
  await press(page, 'Back')

  await press(page, 'Submit')
  await read(page, 'This has been paid for already.')
  await expect(page.getByRole('tab', { name: 'My Service Requests' })).toBeVisible()
  // One payment was declined and one went through in the record. The last Submit must add neither
  // a third payment nor a second request.
  expect(backEnd.sent('makepayment')).toHaveLength(2)
  expect(backEnd.sent('getallservicerequest')).toHaveLength(1)
})

test('an owner announces a guest who has come before', async ({ page }) => {
  await openServices(page, 'Mariam', 'Remind me later')
  await openForm(page, 'Guest Registration')
  await choose(page, 'Community', 'Lumira Heights')
  await choose(page, 'Precinct', 'Tower A')
  await choose(page, 'Unit Number', 'A-1204')
  await page.getByLabel('Visitor Mobile Number').fill('501112244')
  // Enter sets off the search by number; the name and the attachment checked below come from the
  // earlier visit, not from typing.
  await page.keyboard.press('Enter')
  await expect(page.getByLabel('Visitor Name')).toHaveValue('Layla Mansour')
  await expect(page.getByText('View attachment')).toBeVisible()
  await pickDay(page, 'Check In Date', 2)
  await choose(page, 'Check In Time', '09:00')
  await pickDay(page, 'Check Out Date', 2)
  await choose(page, 'Check Out Time', '10:00')
  // Enter in this field sends the form, so no button is pressed.
  await page.getByLabel('Additional Notes').press('Enter')
  await expect(await openDetails(page)).toContainText('Layla Mansour')
})

/** Mariam's forms, by their names in the catalogue, each filled in and sent. */
const sendings: Record<string, (page: Page) => Promise<void>> = {
  async 'Domestic Help Registration'(page) {
    await page.getByLabel('Name of Domestic Helper').fill('Rosa')
    await page.getByLabel('Contact Number').fill('0501112244')
    await pickDay(page, 'Start Date', 1)
    await pickDay(page, 'Last Date', 2)
    await press(page, 'Submit')
  },
  async 'Tawtheeq NOC'(page) {
    await choose(page, 'Community', 'Lumira Heights')
    await choose(page, 'Precinct', 'Tower B')
    await choose(page, 'Unit', 'B-0702')
    // This form is paid for first and takes its five papers afterwards; the call that is made to
    // fail comes with the last step.
    await press(page, 'Pay Now')
    await atGateway(page, '4,095.00')
    await read(page, 'Paymet Successfull')
    for (let i = 0; i < 5; i++) await upload(page, page.getByRole('button', { name: 'UPLOAD FILE' }).first())
    await press(page, 'Submit')
    await press(page, 'I AGREE')
  },
  async 'Access Card'(page) {
    await page.getByRole('checkbox', { name: /^Building card \(AED/ }).click()
    await page.getByRole('radio', { name: 'Replacement Card Only' }).click()
    await page.getByLabel('Number of cards each').fill('1')
    await press(page, 'Submit & Pay')
    await press(page, 'I AGREE')
  },
}

/**
 * Three ways to fail: a refusal wrapped in a success, an answer that calls itself a success but is
 * not taken as one, and a plain HTTP 400. Each form must be a key of sendings, and each call one
 * that its sending makes.
 */
const failures = [
  {
    form: 'Domestic Help Registration',
    call: 'getallservicerequest',
    body: { status: 'success', data: { status: false, msg: 'One helper for each unit' } },
    words: 'One helper for each unit',
  },
  {
    form: 'Tawtheeq NOC',
    call: 'saveTawtheeqNOCRequest',
    body: { status: 'success', msg: 'Request added successfully', data: { transaction_id: '' } },
    words: 'Request Failed !',
  },
  {
    form: 'Access Card',
    call: 'getallservicerequest',
    status: 400,
    body: { message: 'Card limit reached' },
    words: 'Card limit reached',
  },
]
// What is left in answer is the body and, for the last entry, the status; both are handed on as
// they are.
for (const { form, call, words, ...answer } of failures)
  test(`${form} that did not go through says "${words}"`, async ({ page, backEnd }) => {
    await openServices(page, 'Mariam', 'Remind me later')
    await openForm(page, form)
    backEnd.faults.next(call, answer)
    await sendings[form]!(page)
    // The pop-up's text must begin with 'Error', so the right words under a title of success would
    // not do.
    expect(await read(page, words)).toMatch(/^Error/)
  })
