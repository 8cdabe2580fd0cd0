/*
 * Walks through the forms by which people register, enrol, move in or add a unit, and checks the
 * requests that reach the back end. Small helpers each fill one card or sheet, and the tests
 * string them together. A sheet is finished with Done or its own Submit before the form is sent.
 * `file` then sends the form and returns the number of the request, by which some tests find it
 * again in the list. The last tests deal with small screens, double taps and a push message that
 * arrives halfway.
 */
import type { Page } from '@playwright/test'
import dayjs from 'dayjs'
import {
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

const open = (page: Page, card: string) => page.getByRole('button', { name: card }).last().click()
/**
 * Looks in the dialog only, as the page below may have fields of its own. The exact match keeps
 * `Name` from finding a longer label that contains it.
 */
const type = (page: Page, label: string, text: string) =>
  page.getByRole('dialog').getByRole('textbox', { name: label, exact: true }).fill(text)

/** Picks a day of the calendar that is open, in this month or the next, and a slot on it. */
async function book(page: Page, days: number, slot: string) {
  const name = dayjs().add(days, 'day').format('dddd, D MMMM YYYY')
  const day = page.getByRole('button', { name, exact: true })
  // Every month has a 15th, so its button tells that the calendar is drawn. `isVisible` does not
  // wait: asked too early it would say no, and the calendar would be turned past the right month.
  // On 30 April, two days ahead is 2 May, and the turn is needed.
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

async function chooseNationality(page: Page) {
  await page.getByRole('combobox', { name: 'Nationality' }).click()
  // The list of countries is the last dialog both when it lies over a resident's sheet and when it
  // is opened from the page itself, as in `fillEnrolment`.
  await page.getByRole('dialog').last().getByRole('radio').first().click()
}

async function finishResident(page: Page) {
  await choose(page, 'Occupation', 'Legal professionals')
  await chooseNationality(page)
  await press(page, 'Done')
}

/**
 * The form behind a sheet has a Submit too, so this one is looked for within the dialog.
 */
const submitSheet = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Submit' }).click()

async function findUnit(page: Page, community: string, building: string, unit: string) {
  await choose(page, 'Community', community)
  await choose(page, 'Precinct / Building', building)
  await choose(page, 'Unit Number', unit)
  await press(page, 'Done')
}
/**
 * The tests expect this flat as `id_unit` 1214 in the requests.
 */
const findFlat = (page: Page) => findUnit(page, 'Lumira Heights Residences', 'Tower A', 'A-1507')

/**
 * Leaves its sheet open, because some callers still have to answer YES or NO there before
 * `submitSheet`.
 */
async function fillTenancy(page: Page) {
  await pickDay(page, 'Start Date', 1)
  await pickDay(page, 'End Date', 20)
  await upload(page, page.getByRole('button', { name: 'UPLOAD UAE ID / PASSPORT' }))
  await upload(page, page.getByRole('button', { name: 'UPLOAD CONTRACT / AGREEMENT COPY' }))
}

async function register(page: Page, as: string) {
  await page.goto('/')
  await press(page, 'Register')
  await page.getByRole('radio', { name: as }).click()
  await press(page, 'Next')
}

async function openService(page: Page, service: string) {
  await openFromMore(page, 'My Services')
  await openForm(page, service)
}

/** Sends the form and gives the number that its request has got. */
async function file(page: Page) {
  // Until the sheet has gone, two buttons may be called Submit.
  await expect(page.getByRole('dialog')).toBeHidden()
  await press(page, 'Submit')
  await press(page, 'I AGREE')
  // Takes `SR-` and its digits out of the message. If there is no number the result is undefined,
  // and the caller then looks in vain for `#undefined`.
  return /SR-\d+/.exec(await read(page, 'has been received'))?.[0]
}

/** All of a tenant's registration; the sheet of the tenancy stays open. */
async function fillRegistration(page: Page) {
  await register(page, 'I am a Tenant')
  await open(page, 'Select Community')
  await findFlat(page)
  await fillHousehold(page)
  // Sent too early on purpose: unit, household and emergency contact are filled in by now, so the
  // message has to name just the two cards that are left.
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
  await fillTenancy(page)
}

test('a tenant registers, and a failure loses nothing', async ({ page, backEnd }) => {
  await fillRegistration(page)
  await press(page, 'NO')
  await submitSheet(page)
  await expect(page.getByRole('dialog')).toBeHidden()

  // The first round of the loop meets this failure and the second goes through, with nothing typed
  // in between. Both requests are compared below, which shows that the form kept all its entries.
  backEnd.faults.next('moveinregister', { status: 500 })
  for (const outcome of ['Failed to submit', 'Thank you for registering']) {
    await press(page, 'Submit')
    await press(page, 'I AGREE')
    await read(page, outcome)
  }
  await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeVisible()
  const [first, second] = backEnd.sent('moveinregister')
  expect(second).toEqual(first)
  // The number was typed as 504445566; the request carries it with +971 in front.
  expect(second).toMatchObject({ id_unit: '1214', contact1: '+971504445566', userType: 'tenant' })
})

test('a tenant registers with a day to move in', async ({ page, backEnd }) => {
  await fillRegistration(page)
  await press(page, 'YES')
  await open(page, 'Move-in Date & Time')
  // Two days ahead this early slot is refused. The sheet stays open after the message, so another
  // slot can be chosen on the same day.
  await book(page, 2, '08:00 - 10:00')
  await expect(page.getByText('Invalid Time Slot Selected')).toBeVisible()
  await press(page, 'OK')
  await page.getByRole('radio', { name: '10:00 - 12:00' }).click()
  await submitSheet(page)
  await file(page)
  await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeVisible()
  expect(backEnd.sent('addmovein')).toMatchObject([{ time: '10:00_12:00_2', id_user: '' }])
})

async function fillEnrolment(page: Page) {
  const fill = (name: string, text: string) => page.getByRole('textbox', { name, exact: true }).fill(text)
  await register(page, 'I am an Owner')
  await fill('Email ID', 'nora@example.com')
  await press(page, 'Verify')
  await press(page, 'Close')

  await open(page, 'Select Community')
  await findFlat(page)
  await fill('Name', 'Nora Berg')
  await fill('Contact Number', '504445566')
  await fill('PO Box', '4411')
  await fill('Passport No/Emirates Id', 'N1234567')
  await fill('City/Country', 'Oslo')
  await chooseNationality(page)
  await pickDay(page, 'Sales and Purchase Agreement Date', -3)
  // The button is looked up anew for each file. This relies on an upload taking its own button
  // away, so that `first` then means the next one.
  for (const name of ['deed.pdf', 'id.pdf'])
    await upload(page, page.getByRole('button', { name: 'UPLOAD PHOTO' }).first(), name)
}

test('an owner enrols', async ({ page, backEnd }) => {
  await fillEnrolment(page)
  await press(page, 'Submit')
  await read(page, 'We will check your title deed')
  await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeVisible()
  expect(backEnd.sent('ownerenroll')).toMatchObject([{ id_unit_owner: '1214', ownerName: 'Nora Berg' }])
})

test('a tenant moves in after an inspection, and finds the request in the list', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await openService(page, 'Move In')

  await fillHousehold(page)
  await open(page, 'Primary Contact')
  await finishResident(page)
  await open(page, 'Occupancy Details')
  await open(page, 'Inspection Date')
  await book(page, 1, '09:00 - 11:00')
  await open(page, 'Move-in Date & Time')
  await book(page, 2, '14:00 - 16:00')
  await submitSheet(page)

  const number = await file(page)
  await page.getByRole('tab', { name: 'My Service Requests' }).click()
  await page.getByText(`#${number}`).click()
  await expect(page.getByText('Lucia Rossi')).toBeVisible()
})

test('a tenant moves within the community', async ({ page, backEnd }) => {
  await page.goto('/')
  await signIn(page, 'Daniel')
  await press(page, 'Renew Later')
  await openService(page, 'Move In for Tenant')

  // The card bears the name of the present home, and opening it lets the tenant choose the new
  // one.
  await open(page, 'Tower A - A-0811')
  await findFlat(page)
  await fillHousehold(page)
  await open(page, 'Resident Details 1')
  await finishResident(page)
  await open(page, 'Occupancy Details')
  await fillTenancy(page)
  await submitSheet(page)
  // In this form the day to move in has a card of its own, outside the occupancy sheet, so the
  // sheet has to be gone before that card is opened.
  await expect(page.getByRole('dialog')).toBeHidden()
  await open(page, 'Move-in Date & Time')
  await book(page, 6, '17:30 - 18:00')

  await expect(page.getByText(`#${await file(page)}`)).toBeVisible()
  expect(backEnd.sent('moveincommunity')).toMatchObject([{ id_unit: '1214', time: '17:30 - 18:00_34' }])
})

test('a resident without a unit adds one, and finds the request in the list', async ({ page, backEnd }) => {
  // No prompt is to lie over the dashboard.
  backEnd.town.residents.find(({ first_name }) => first_name === 'Priya')!.todo.tnc = 1
  await page.goto('/')
  await signIn(page, 'Priya')
  await openService(page, 'Add Unit')
  await page.getByRole('radio', { name: 'I am a Tenant' }).click()
  await press(page, 'Next')

  await open(page, 'Select Community')
  await findUnit(page, 'Tarfa Grove', 'Garden Row', 'Villa 17')
  await open(page, 'Resident Details 1')
  await finishResident(page)
  await open(page, 'Occupancy Details')
  await fillTenancy(page)
  await submitSheet(page)

  const number = await file(page)
  await page.getByRole('tab', { name: 'My Service Requests' }).click()
  await page.getByText(`#${number}`).click()
  await expect(page.getByText('Villa 17')).toBeVisible()
})

test('on a small phone a refused Submit leads to the first card that is missing', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 })
  await register(page, 'I am a Tenant')
  const unit = page.getByRole('button', { name: 'Select Community' })
  // Scrolls down until the first card is out of sight. Otherwise it would be in view already, and
  // the last check would say nothing about Submit.
  await page.getByRole('button', { name: 'Occupancy Details' }).scrollIntoViewIfNeeded()
  await expect(unit).not.toBeInViewport()
  await press(page, 'Submit')
  await expect(unit).toBeInViewport({ ratio: 1 })
})

test('on a small phone an address that proves taken after Submit comes into sight', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 })
  await fillEnrolment(page)
  const verdict = Promise.withResolvers<void>()
  // Holds back the answer about the second address until Submit has been pressed, so that the
  // refusal comes after it. The route is set only after `fillEnrolment`, whose own calls therefore
  // pass without delay.
  await page.route('**/checkuserloginemailid', (route) => verdict.promise.then(() => route.continue()))
  await page.getByRole('textbox', { name: 'Email ID' }).fill('mariam@example.com')
  // Moves the address field out of sight, so that the form itself has to bring the message back
  // into view.
  await page.getByText('id.pdf').scrollIntoViewIfNeeded()
  await press(page, 'Submit')
  verdict.resolve()
  await expect(page.getByText('Email Already Registered')).toBeInViewport({ ratio: 1 })
})

test('a double tap on Submit keeps the captcha', async ({ page }) => {
  await fillRegistration(page)
  await press(page, 'NO')
  await submitSheet(page)
  await expect(page.getByRole('dialog')).toBeHidden()

  // The service takes its time, as a real one does.
  const verdict = Promise.withResolvers<void>()
  // While this answer is held back the captcha cannot be finished, so both taps fall while it is
  // open.
  await page.route('**/siteverify', (route) => verdict.promise.then(() => route.continue()))
  await page.getByRole('button', { name: 'Submit' }).evaluate(async (submit: HTMLElement) => {
    // Measured before the first tap, since the second is to land on the same spot.
    const { x, y } = submit.getBoundingClientRect()
    const drawn = new Promise<HTMLElement>((resolve) =>
      new MutationObserver(() => {
        // Waits for the cross inside the page, so that the second tap can follow as soon as the
        // sheet is in the document, sooner than a call from the test could.
        const cross = document.querySelector<HTMLElement>('[aria-label="Captcha"] [aria-label="Close"]')
        if (cross) resolve(cross)
      }).observe(document.body, { childList: true, subtree: true }),
    )
    submit.click()
    // The second tap meets the ground or the cross, depending on how far the sheet has risen.
    for (const met of [await drawn, document.elementFromPoint(x, y) as HTMLElement]) met.click()
  })
  verdict.resolve()
  await press(page, 'I AGREE')
  await read(page, 'Thank you for registering')
})

test('a move-in for the second unit outlasts news of another home, and stands in its list', async ({
  page,
  backEnd,
}) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')
  await openService(page, 'Move In')
  await open(page, 'Select Community')
  await page.getByRole('radio', { name: 'Tower B - B-0702' }).click()
  await press(page, 'Done')
  await fillHousehold(page)
  await open(page, 'Resident Details 1')
  await finishResident(page)
  await open(page, 'Occupancy Details')
  await open(page, 'Inspection Date')
  await book(page, 1, '09:00 - 11:00')

  // News of unit 2712 arrives while the form for B-0702 is half filled. The test then goes back
  // and finishes it; the request must still name unit 1222, and the list must show it.
  await push(page, { type: 'inbox', id: 1, id_unit: 2712 })
  await expect(page.getByRole('heading', { name: 'Inbox' })).toBeVisible()
  await press(page, 'Back')
  await open(page, 'Move-in Date & Time')
  await book(page, 2, '14:00 - 16:00')
  await submitSheet(page)

  const number = await file(page)
  expect(backEnd.sent('addmovein')).toMatchObject([{ id_community: '12', id_unit: '1222' }])
  await page.getByRole('tab', { name: 'My Service Requests' }).click()
  await expect(page.getByText(`#${number}`)).toBeVisible()
})
