/*
 * Follows requests for certificates and contracts through the browser, including the payments they
 * depend on. An owner settles a debt before the form opens up, and a tenancy contract passes from
 * tenant to owner and back. Each person signs in within the same browser, while the back end keeps
 * the request between them. Some tests read or change the town directly where the screen cannot
 * help.
 */
import type { Page } from '@playwright/test'
import {
  atGateway,
  choose,
  expect,
  openForm,
  openFromMore,
  press,
  read,
  signIn,
  test,
  upload,
} from './test.ts'

// An announcement would come up over whatever is pressed first.
test.beforeEach(({ backEnd }) => void backEnd.town.announcements.splice(0))

async function openServices(page: Page, resident: string) {
  await page.goto('/')
  await signIn(page, resident)
  // This tenancy has 40 days left, which is within the 60 days in which the app offers a renewal,
  // so that question comes up first.
  if (resident === 'Daniel') await press(page, 'Renew Later')
  await openFromMore(page, 'My Services')
}

/** The browser forgets who was signed in. */
async function handOver(page: Page, resident: string) {
  // Stored data belongs to the site, so one of its pages must be open to clear it. The app is
  // loaded again afterwards and finds nobody signed in.
  await page.goto('/demo/mail')
  await page.evaluate(() => localStorage.clear())
  await openServices(page, resident)
}

async function uploadFiles(page: Page, count: number) {
  // Takes the first button each time and relies on a button losing this name once it has its file,
  // so the uploads must go one after another.
  for (let i = 0; i < count; i++)
    await upload(page, page.getByRole('button', { name: 'UPLOAD FILE' }).first())
}

test('an owner pays what the unit owes, and then for its NOC, at the second try', async ({
  page,
  backEnd,
}) => {
  await openServices(page, 'Mariam')
  await openForm(page, 'NOC for Utilities')
  await choose(page, 'Community', 'Tarfa Grove')
  await choose(page, 'Unit', 'Villa 14')
  // Drops the four characters before the number. A sum of 2640.75 is then looked for on the card
  // page as 2,640.75; the text must hold no comma itself, or the conversion would fail.
  const debt = (await page.getByText(/^ADE /).innerText()).slice(4)
  await press(page, 'Pay Now')
  await atGateway(page, Number(debt).toLocaleString('en', { minimumFractionDigits: 2 }))
  await read(page, 'Paymet Successful!')

  await uploadFiles(page, 4)
  await press(page, 'Submit')
  await atGateway(page, '157.50', 'Let the bank decline')
  await read(page, 'Your bank said')
  await press(page, 'Submit')
  await atGateway(page, '157.50')
  await read(page, 'Request added successfully!')
  await expect(page.getByRole('tab', { name: 'My Service Requests' })).toHaveAttribute(
    'aria-selected',
    'true',
  )
  // A list of one entry also shows that the declined try sent no request. The charge goes out as
  // 150, although the card page asked for 157.50.
  expect(backEnd.sent('nocUtilityServiceRequest')).toMatchObject([
    { id_community: '27', id_precinct: '271', id_unit: '2712', noc_utilities_charge: '150' },
  ])
})

test('a debt that was charged is not asked for again, though the way back from the bank was lost', async ({
  page,
  backEnd,
}) => {
  await openServices(page, 'Mariam')
  await openForm(page, 'NOC for Utilities')
  await choose(page, 'Community', 'Tarfa Grove')
  await choose(page, 'Unit', 'Villa 14')
  await press(page, 'Pay Now')
  // The frame must have loaded before its address is of use.
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Pay', exact: true })).toBeVisible()
  const address = await page.locator('iframe').getAttribute('src')
  // Pays at the back end without touching the frame, so the app is not told and has to ask when
  // the resident goes back.
  await backEnd.fetch(new Request(address!, { method: 'POST', body: JSON.stringify({ answer: 'pay' }) }))
  // Whoever leaves sooner than this has not paid, and the app knows it.
  await page.waitForTimeout(1_000)
  await press(page, 'Back')
  await read(page, 'Not confirmed yet')

  // The upload buttons appear only for a unit without debts, so they prove that the payment was
  // found.
  await expect(page.getByRole('button', { name: 'UPLOAD FILE' }).first()).toBeVisible()
  await expect(page.getByRole('button', { name: 'Pay Now' })).toBeHidden()
})

test('a tenant asks for the contract, the owner approves, and the tenant pays and mends a document', async ({
  page,
  backEnd,
}) => {
  // Three sign-ins and many uploads need more than the usual time; this triples the limit.
  test.slow()
  // Khalid's first unit is then the one that Daniel rents.
  backEnd.town.tenures = backEnd.town.tenures.filter(({ id_property }) => id_property !== '1223')
  await openServices(page, 'Daniel')
  await openForm(page, 'Tawtheeq Contract')
  await choose(page, 'Community', 'Lumira Heights')
  await choose(page, 'Unit Number', 'A-0811')
  await press(page, 'Yes')
  await uploadFiles(page, 9)
  await press(page, 'Submit')
  await press(page, 'I AGREE')
  await read(page, 'has been received')
  // Read from the town, where the newest request is the last one. The next resident finds it in
  // the list by this number.
  const number = `#${backEnd.town.requests.at(-1)!.request_number}`

  await handOver(page, 'Khalid')
  await page.getByText(number).click()
  await uploadFiles(page, 1)
  // Without this the tenant would not get the step of paying that comes next.
  await page.getByRole('checkbox', { name: 'Request the tenant to pay' }).click()
  await press(page, 'Submit')
  await read(page, 'Request completed successfully!')

  await handOver(page, 'Daniel')
  await page.getByText(number).click()
  await press(page, 'Pay amount')
  await atGateway(page, '525.00')
  await read(page, 'Request completed successfully!')
  // The order matters: each step is submitted and confirmed before the next one is filled in.
  for (const step of ['ADDC Bill', 'Upload signed Tawtheeq Registration form']) {
    await upload(page, page.getByRole('group', { name: step }).getByRole('button'))
    await press(page, 'Submit')
    await read(page, 'Request completed successfully!')
  }
  await expect(page.getByRole('dialog').getByText('Approved')).toBeVisible()
})
