/*
 * Follows the ways into the app's screens in a browser: cards and rows, announcements, links,
 * notifications and the prompts after the sign-in. Each way is paired with a Sight, a function
 * from the page to a locator, so that tables can name what proves arrival before any page exists.
 * enter signs a resident in, see waits for a sight, and follow walks through a list of buttons,
 * returning to the start after each. Tests that need other data change the back end's town or
 * queue a fault before the sign-in.
 */
import type { Locator, Page } from '@playwright/test'
import { createAnnouncements } from '../demo/noticeboard.ts'
import { expect, press, push, signIn, test } from './test.ts'

/** Something that only the right screen shows. */
type Sight = (page: Page) => Locator

const heading =
  (name: string | RegExp): Sight =>
  (page) =>
    page.getByRole('heading', { name })
const tab =
  (name: string): Sight =>
  (page) =>
    page.getByRole('tab', { name, selected: true })
const sheet =
  (words: string): Sight =>
  (page) =>
    page.getByRole('dialog').filter({ hasText: words })
/**
 * Skips hidden matches, since a screen beneath the open one may still hold the same words.
 */
const words =
  (text: string): Sight =>
  (page) =>
    page.getByText(text).filter({ visible: true })

/**
 * The last iframe in the document is taken for the topmost, as a screen opened earlier may still
 * hold its own.
 */
const frameOnTop = (page: Page) => page.locator('iframe').last().contentFrame()
const framed =
  (text: string): Sight =>
  (page) =>
    frameOnTop(page).getByText(text)

const [requests, issues] = [tab('My Service Requests'), tab('My Reported Issues')]
const dashboard: Sight = (page) => page.getByRole('button', { name: 'Out of Home Mode' })

/**
 * A sight may match several elements, and Playwright's strict mode would then fail the check, so
 * the first match has to do.
 */
const see = (page: Page, sight: Sight) => expect(sight(page).first()).toBeVisible()

async function enter(page: Page, resident: string, link = '') {
  await page.goto(`/${link}`)
  await signIn(page, resident)
}

/** Presses each button in turn, and comes back from where it led: out of a sheet first, if it opened one. */
async function follow(page: Page, start: Sight, ways: [button: string | RegExp, sight: Sight][]) {
  for (const [name, sight] of ways)
    await test.step(String(name), async () => {
      // Playwright ignores `exact` for a regular expression, so 'Services' must be the whole name,
      // while /Total Services/ may match part of a card's.
      await page.getByRole('button', { name, exact: true }).first().click()
      await see(page, sight)
      // Goes back only while the start is hidden, then gives it 1.5 seconds before the next round.
      // A sheet may need one step back and the screen beneath it another, and a fixed number of
      // steps could leave the app.
      await expect(async () => {
        if (await start(page).isHidden()) await page.goBack()
        await expect(start(page)).toBeVisible({ timeout: 1500 })
      }).toPass()
    })
}

/** Presses something that hands an address to the browser, where the server must know it. */
async function opensOutside(page: Page, control: Locator, address: RegExp) {
  // Listens before the click, or a quick answer would be missed, and on the whole context, because
  // the address may open in a new tab.
  const answer = page.context().waitForEvent('response', (response) => address.test(response.url()))
  await control.click()
  expect((await answer).status()).toBe(200)
  await page.bringToFront()
}

// Empties the array itself, so whoever holds it sees the change. A test that wants announcements
// adds its own afterwards.
test.beforeEach(({ backEnd }) => {
  // They would lie over the dashboard.
  backEnd.town.announcements.length = 0
})

test('no call is made twice on the way to the dashboard, and its cards lead on', async ({
  page,
  backEnd,
}) => {
  await page.goto('/')
  // The sign-in fetches the handbooks for itself.
  await expect.poll(() => backEnd.sent('getAllCommunityHandbooks')).toHaveLength(1)
  // Forgets what was fetched before the sign-in, so that only calls from here on are compared.
  backEnd.calls.length = 0
  await signIn(page, 'Mariam')
  await see(page, words('Sunrise yoga'))
  await expect(page.getByLabel('Loading', { exact: true })).toHaveCount(0)
  // What comes twice would come late.
  await page.waitForTimeout(1000)
  // The whole record is compared as text, so two calls to one path with different contents are not
  // duplicates.
  const calls = backEnd.calls.filter(({ path }) => path.startsWith('/api')).map((one) => JSON.stringify(one))
  // Keeps each repeat after the first: of a, b, a the last has index 2 but indexOf 0, so a failure
  // prints that call.
  expect(calls.filter((call, i) => calls.indexOf(call) !== i)).toEqual([])

  await follow(page, dashboard, [
    [/Barbecue terrace/, heading('Barbecue terrace')],
    [/Sunrise yoga/, heading('Sunrise yoga')],
    [/Sunset market/, sheet('Sunset market')],
    [/Simsim/, sheet('Lost: a small grey cat')],
    [/Total Services/, requests],
    [/Issue Reported/, issues],
    ['Notifications', heading('Pop-up Notifications')],
    ['Services', requests],
    ['Classes & Offerings', tab('Classes and Offerings')],
    ['Event Gallery', heading('Event Gallery')],
    ['Pay Bills', words('Due Immediately')],
    ['Storage Booking', tab('Storage')],
    ['Report an Issue', issues],
  ])

  await opensOutside(page, page.getByRole('button', { name: /Pool and gym rules/ }), /pool-and-gym-rules/)
  await page.getByText('Total Payable').click()
  await see(page, tab('Finance'))
})

test('an announcement leads to a tab of the community, or to its document', async ({
  page,
  backEnd,
  baseURL,
}) => {
  const [assembly, pool] = createAnnouncements()
  // The second announcement gets a link to the app's own address, which must open a tab inside the
  // app rather than a document.
  backEnd.town.announcements.push(assembly!, { ...pool!, link: `${baseURL}/classes` })
  await enter(page, 'Mariam')
  await opensOutside(page, page.getByRole('link', { name: /annual assembly/ }), /assembly-agenda/)
  await press(page, 'Dismiss')

  await press(page, 'Notifications')
  await page.getByRole('button', { name: /The pool is open again/ }).click()
  await see(page, tab('Classes and Offerings'))
})

test('every row of More, and every link in a message', async ({ page }) => {
  await enter(page, 'Mariam')
  await page.getByRole('tab', { name: 'More' }).click()
  await follow(page, words('Update profile'), [
    [/Update profile/, heading('Profile')],
    ['Report An Issue', issues],
    ['Pop-up Notifications', heading('Pop-up Notifications')],
    ['My Services', requests],
    ['Tutorial Videos', heading('Tutorial Videos')],
    ['My Bookings', heading('My Bookings')],
    ['Customize Dashboard', heading('Customize Dashboard')],
    ['App Feedback', heading('App Feedback')],
  ])
  await page.getByTestId('More-My Inbox').click()
  for (const [link, record] of [
    ['News on the wall', 'Sunset market'],
    ['Your access card request', '#SR-30417'],
    ['Your amenity booking', '#BK-8110'],
    ['Your class', '#BK-8202'],
  ] as const) {
    await page.getByText('Your month at Lumira Heights').filter({ visible: true }).click()
    await page.getByRole('dialog').getByText(link, { exact: true }).click()
    await see(page, sheet(record))
    // Brings the inbox back for the next link, now that a record has been opened from it.
    await push(page, { type: 'inbox' })
  }
})

test('a notification finds its record, whatever is open and whichever unit is chosen', async ({ page }) => {
  await enter(page, 'Mariam')
  await see(page, dashboard)
  // Ids come as numbers and as strings, and some payloads lack the unit, community or category.
  // The record must be found all the same.
  const ways: [type: string, payload: object, sight: Sight][] = [
    ['service_request', { id: 30418, service_req_category: 10, id_unit: 1222 }, sheet('#SR-30418')],
    ['access_pass_request', { id: '30420', service_req_category: '6', id_unit: '2712' }, sheet('#SR-30420')],
    ['service', { id: 30417 }, sheet('#SR-30417')],
    ['service', { id: 30441, service_req_category: 0, id_unit: 1213 }, sheet('Tenant Name')],
    ['issue', { id: 41209, id_community: 27 }, sheet('#SR-41209')],
    ['issue', { id: '41208', id_community: '12', id_unit: '0' }, sheet('#SR-41208')],
    ['community_events', { id: 902, id_community: 27 }, sheet('Concert in the palm garden')],
    ['community_announcements', { id: '904', id_community: '12' }, sheet('Lift maintenance')],
    ['booking', { id: 8110, id_community: 12, service_req_category: 20 }, sheet('#BK-8110')],
    ['booking', { id: '8202', id_community: '12', service_req_category: '21' }, sheet('#BK-8202')],
    ['booking', { id: 8302, id_community: 12, service_req_category: 3 }, sheet('#BK-8302')],
    ['booking', {}, heading('My Bookings')],
    ['inbox', { id: 2002, id_unit: 2712 }, words('Welcome to Tarfa Grove')],
  ]
  for (const [type, payload, sight] of ways)
    await test.step(`${type} ${JSON.stringify(payload)}`, async () => {
      await push(page, { type, ...payload })
      await see(page, sight)
      // The same notification again, now that its record is open, must leave the record in sight.
      await push(page, { type, ...payload })
      await see(page, sight)
    })

  // With false here the notification does not lead on at once: its title is shown, and the press
  // on it opens the record.
  await push(page, { type: 'issue', id: 41208, id_community: 12, title: 'We are on our way' }, false)
  await page.getByText('We are on our way').click()
  await see(page, sheet('#SR-41208'))
})

test('a tenant is led to the record by a notification too', async ({ page }) => {
  await enter(page, 'Daniel')
  // Daniel is met by a prompt about his renewal, which has to be put away first.
  await press(page, 'Renew Later')
  for (const [payload, sight] of [
    [{ type: 'service_request', id: 30421, service_req_category: 10, id_unit: 1212 }, sheet('#SR-30421')],
    [{ type: 'issue', id: 41210, id_community: 12 }, sheet('#SR-41210')],
    [{ type: 'community_events', id: 901, id_community: 12 }, sheet('Sunset market')],
    [{ type: 'inbox', id: 2003 }, words('Lift maintenance on Tuesday')],
  ] as const)
    await test.step(payload.type, async () => {
      await push(page, payload)
      await see(page, sight)
      // Ends only this step, and the loop goes on to the next payload.
      if (payload.type === 'inbox' || payload.type === 'service_request') return
      // Closed, it opens again with the next word about it.
      await page.keyboard.press('Escape')
      await expect(sight(page)).toBeHidden()
      await push(page, payload)
      await see(page, sight)
    })
})

test("a guest's code and a new password need no sign-in", async ({ page, backEnd, baseURL }) => {
  await page.request.post('/api/Login/forgotpassword', { data: { email: 'mariam@example.com' } })
  for (const [link, title, sight] of [
    [`${baseURL}/qrcodegen/4711`, 'Visitor QR Code', framed('Please show this code at the gate')],
    [backEnd.town.mail.at(-1)!.link, 'Forgot Password', framed('Choose a new password')],
  ] as const) {
    await page.goto(`/#${link}`)
    await see(page, heading(title))
    await see(page, sight)
  }
  const form = frameOnTop(page)
  await form.getByPlaceholder('New password').fill('harbour7')
  await form.getByRole('button', { name: 'Save' }).click()
  await page.getByLabel('Email').fill('mariam@example.com')
  // Signing in with the password just saved shows that the form's change took effect.
  await page.getByLabel('Password', { exact: true }).fill('harbour7')
  await press(page, 'Login')
  await see(page, dashboard)
})

test('a link waits for the sign-in, starts the app, and is heard while it runs', async ({ page }) => {
  await enter(page, 'Mariam', '#keldra://app/issue/27/41209')
  await see(page, sheet('#SR-41209'))
  for (const [link, sight, isCold] of [
    ['communitywall/index/12/?id=901', sheet('Sunset market'), true],
    ['service/27/30420/6', sheet('#SR-30420'), true],
    ['booking/details/8110/12/20', sheet('#BK-8110'), false],
    ['course/details/8202/12/21', sheet('#BK-8202'), false],
    ['inbox/12/2001', heading('Inbox'), false],
  ] as const) {
    // Any other page, so that the app starts anew.
    if (isCold) await page.goto('/demo/calls')
    // After another page this loads the app afresh. Otherwise only the part behind # differs,
    // which reloads nothing, so the running app has to hear the new link itself.
    await page.goto(`/#keldra://app/${link}`)
    await see(page, sight)
  }
})

/**
 * A title is given where the form's heading differs from the button's name: 'Move Out' alone
 * expects the heading 'Move Out'.
 */
const catalogues: Record<string, [service: string, title?: string][]> = {
  Sofia: [
    ['Move In', 'Move-in Request'],
    ['Move Out'],
    ['Access Card'],
    ['Guest Registration'],
    ['Delivery and Disposal'],
    ['Domestic Help Registration'],
    ['Pet Registration'],
    ['Rent Renewal'],
    ['Tenancy Extension'],
    ['Security Deposit Refund'],
    ['Move In for Tenant', 'Move-in Within Community'],
  ],
  Mariam: [
    ['Rent Renewal'],
    ['Owner Cheques', 'Cheque Owner'],
    ['NOC for Unit Alteration'],
    ['NOC for Unit Sale'],
    ['NOC for Utilities', 'NOC Utility Request'],
    ['NOC for Traffic Police'],
    ['Tawtheeq NOC'],
    ['Tawtheeq Contract'],
    ['Add Unit'],
  ],
}
// Tests are declared while the module loads, one per resident, so a new key in catalogues is a new
// test.
for (const [resident, services] of Object.entries(catalogues))
  test(`${resident} reaches each form from the catalogue`, async ({ page }) => {
    await enter(page, resident, '#keldra://app/service')
    await page.getByRole('tab', { name: 'New Service Request' }).click()
    await follow(
      page,
      tab('New Service Request'),
      services.map(([name, title = name]) => [name, heading(title)]),
    )
  })

const prompts: [resident: string, buttons: string[], sight: Sight][] = [
  ['Priya', ['I AGREE', 'Add Unit'], words('I am a Tenant')],
  ['Sofia', ['Continue'], heading('Rent Renewal')],
  ['Daniel', ['Renew Now'], heading('Tenancy')],
  ['Khalid', ['Move-in'], heading('Move-in Request')],
  ['Mariam', ['Move-Out'], requests],
]
for (const [resident, buttons, sight] of prompts)
  test(`${resident} is led on by "${buttons.at(-1)}"`, async ({ page, backEnd }) => {
    backEnd.town.residents.find(({ first_name }) => first_name === 'Khalid')!.todo.do_movein = 0
    const late = { status: 'success', data: { status: '57', additional_days: 3, amount: 150 } }
    // Queued before the sign-in, so that the first question about a late move-out gets this
    // answer. Only Mariam's test sets it.
    if (resident === 'Mariam') backEnd.faults.next('lateMoveOutDetails', { body: late })
    await enter(page, resident)
    for (const button of buttons) await press(page, button)
    await see(page, sight)
  })

test('a screen whose code is slow to come can be left', async ({ page }) => {
  await enter(page, 'Mariam')
  await see(page, words('Sunrise yoga'))
  // A handler that neither answers nor continues leaves the request hanging, like code that never
  // comes. It is set only once the dashboard shows, or the app itself could not start. The word
  // boundary keeps .json files out.
  await page.route(/\.(js|bundle)\b/, () => undefined)
  await press(page, 'Event Gallery')
  await press(page, 'Back')
  await see(page, dashboard)
})
