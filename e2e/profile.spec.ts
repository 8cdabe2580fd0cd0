/*
 * Drives the profile, digital ID and inbox in a browser as one signed-in resident, against a back
 * end that each test can change and question. The tests share a few helpers that sign her in, open
 * the "More" tab and work the sheets. Messages and faults are put into the back end before the
 * step that loads them, because the page sees them only when it asks. After that the tests check
 * both what is on screen and which requests were sent, since a needless or wrong request may leave
 * no trace on the page.
 */
import type { Page } from '@playwright/test'
import { choose, expect, pickDay, press, push, read, signIn, test, upload } from './test.ts'

async function openMore(page: Page) {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await page.getByText('Remind me later').click()
  await page.getByRole('tab', { name: 'More' }).click()
}

/**
 * `exact` matters: by default Playwright accepts part of a name, so "Name" could match other
 * fields as well.
 */
const fill = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).fill(text)

/**
 * Sheets lie on top of one another, each with its own "Close", so the button is sought within the
 * named one.
 */
const close = (page: Page, sheet: string) =>
  page.getByRole('dialog', { name: sheet }).getByRole('button', { name: 'Close' }).click()

test('an owner adds a member and a document for her second community, and shows her digital ID', async ({
  page,
  backEnd,
}) => {
  await openMore(page)
  await page.getByText('Update profile').click()
  for (const button of ['Residence Details', 'Member List', 'Add Member']) await press(page, button)
  await fill(page, 'Name', 'Hind Ali')
  await fill(page, 'Email', 'hind@example.com')
  await fill(page, 'Mobile', '501112233')
  await choose(page, 'Gender', 'Female')
  await choose(page, 'Relationship', 'Sister')
  await press(page, 'Submit')
  await read(page, 'Member added')
  await expect(page.getByRole('button', { name: /^Hind Ali/ })).toBeVisible()
  // The sheets are closed in the reverse order of their opening, the uppermost first.
  await close(page, 'Member List')
  await close(page, 'Residence Details')

  await press(page, 'My Documents')
  await press(page, 'Add Document')
  await choose(page, 'Unit Number', 'Villa 14')
  await page.getByRole('radio', { name: 'ID Proof' }).click()
  await fill(page, 'Document Title', 'Residence visa')
  await pickDay(page, 'Expiry Date', 20)
  await upload(page, page.getByRole('button', { name: 'id proof' }))
  await press(page, 'Submit')
  await read(page, 'Document uploaded')
  await expect(page.getByRole('dialog', { name: 'My Documents' })).toContainText('Residence visa')
  // An array in `toMatchObject` must match in length too, so exactly one upload was sent. It
  // carries the ids for the chosen Villa 14, and the file's content as base64.
  expect(backEnd.sent('adddocuments')).toMatchObject([
    { id_precinct: '271', id_unit: '2712', id_document_category: '1', id_proof: [btoa('%PDF-1.4')] },
  ])
  await close(page, 'My Documents')

  await press(page, 'Digital ID')
  await page.getByRole('radio', { name: 'Villa 14' }).click()
  await press(page, 'Apply')
  await expect(page.getByRole('dialog', { name: 'Digital ID' })).toContainText('Garden Row')
  await expect(page.getByRole('img', { name: 'QR code' })).toBeVisible()

  // The notification names another unit, 1213, than the one on show. Going back must still reveal
  // the card of Villa 14.
  await push(page, { type: 'inbox', id: 1, id_unit: 1213 })
  await press(page, 'Back')
  await expect(page.getByRole('dialog', { name: 'Digital ID' })).toContainText('Garden Row')
  // One request in all, for 2712: neither the notification nor the way back has loaded the card
  // again.
  expect(backEnd.sent('getuserProfileDetails')).toMatchObject([{ id_unit: '2712' }])
})

test('she reads, pages and searches her inbox, and follows a link', async ({ page, backEnd }) => {
  // Either piece of markup would set `window.ran` if the page ran it. That is checked below, once
  // the message is on screen.
  backEnd.town.messages[0]!.message += '<script>window.ran = 1</script><img src="x" onerror="window.ran = 1">'
  await openMore(page)
  const entry = page.getByRole('button', { name: /^My Inbox/ })
  await expect(entry).toContainText('1')
  // Queued in order before the inbox opens: the first load takes the empty entry and goes through,
  // the second takes the 500. So the failure falls on the page that scrolling asks for.
  backEnd.faults.next('Inbox/message', {})
  backEnd.faults.next('Inbox/message', { status: 500 })
  await entry.click()

  await page.getByRole('button', { name: /^Unread, Your service charge/ }).click()
  await read(page, 'can now be paid')
  expect(await page.evaluate(() => 'ran' in window)).toBe(false)

  await page.getByText('notice 29').scrollIntoViewIfNeeded()
  await press(page, 'Try again')
  // Attached, not visible: the row may well lie below the edge of the list once its page has
  // loaded.
  await expect(page.getByText('notice 28')).toBeAttached()

  await fill(page, 'Search', 'your month')
  await expect(page.getByText('notice 28')).toBeHidden()
  await page.getByText('Your month at Lumira Heights').click()
  await page.getByText('Your access card request').click()
  await read(page, 'Vehicle sticker')
  await press(page, 'Back')
  await read(page, 'community-newsletter.pdf')
  await press(page, 'Back')
  // The entry began at 1, and reading the one unread message has brought it to 0.
  await expect(entry).toContainText('0')
})

test('a notification leads from the digital ID to a letter that was laid out for a desk', async ({
  page,
  backEnd,
}) => {
  // Laid out 600 pixels wide, with an inner block that insists on 560, for a window of 320. The
  // text can be wholly in view only if the letter is made to fit.
  const message = `<table style="width:600px"><tr><td><div style="width:560px;min-width:560px">
    <center><p>Your card is ready at the management office on the <font color="red">ground floor</font>.</p></center>
    <a href="https://portal.example.com/service/srvDetails/30417"><button>View request</button></a>
  </div></td></tr></table>`
  const emails = Array.from({ length: 10 }, (_, id) => ({ id, subject: `Letter ${id}`, message }))
  // The first load gives ten letters, 0 to 9, and the second a refusal with "No data". That
  // refusal has to pass for the end of the list, so no "Try again" may appear below.
  backEnd.faults.next('Inbox/message', { body: { data: { emails } } })
  backEnd.faults.next('Inbox/message', { body: { status: 'fail', message: 'No data' } })
  await page.setViewportSize({ width: 320, height: 568 })
  await openMore(page)
  await page.getByText('Update profile').click()
  await press(page, 'Digital ID')
  await close(page, 'Filter')
  await expect(page.getByRole('img', { name: 'QR code' })).toBeInViewport({ ratio: 1 })

  await push(page, { type: 'inbox', id: 7 })
  await expect(page.getByRole('dialog', { name: 'Digital ID' })).toBeHidden()
  await page.getByText('Letter 9').scrollIntoViewIfNeeded()
  // Scrolling to the last letter sets off the second load. Waiting for it here makes sure that the
  // refusal belongs to what is checked afterwards.
  await expect.poll(() => backEnd.sent('Inbox/message')).toHaveLength(2)
  await page.getByText('Letter 9').click()
  await expect(page.getByText(/ready at .* ground floor/)).toBeInViewport({ ratio: 1 })
  await expect(page.getByText('Try again')).toBeHidden()
  await page.getByText('View request').click()
  await read(page, 'Vehicle sticker')
})

test('the inbox keeps its list and place when a link narrows the selection', async ({ page, backEnd }) => {
  const notice = backEnd.town.messages.find(({ subject }) => subject.endsWith('notice 20'))!
  notice.message = '<a href="https://portal.example.com/service/srvDetails/30417">View request</a>'
  await openMore(page)
  await page.getByRole('button', { name: /^My Inbox/ }).click()
  await page.getByText('notice 29').scrollIntoViewIfNeeded()
  await page.getByText('notice 20').click()
  await page.getByText('View request').click()
  await read(page, 'Vehicle sticker')
  await press(page, 'Back')
  await read(page, 'View request')
  // In view without any scrolling after "Back", so the list has kept its place and was not drawn
  // anew from the top.
  await expect(page.getByText('notice 20')).toBeInViewport()
  // The link leads to a request in one community, yet each load of the inbox still asked for both.
  for (const asked of backEnd.sent('Inbox/message')) expect(asked.id_community_arr).toEqual(['12', '27'])
})

test('an inbox left open in its tab follows her own filter at its next load', async ({ page, backEnd }) => {
  await openMore(page)
  await page.getByRole('button', { name: /^My Inbox/ }).click()
  await expect(page.getByText('Your month at Lumira Heights')).toBeVisible()
  await page.getByRole('tab').first().click()
  await page.getByRole('button', { name: 'All Community' }).first().click()
  // Both communities start out selected, so this click takes Lumira Heights out and leaves only
  // 27, as the request below shows.
  await page.getByRole('dialog').getByText('Lumira Heights').first().click()
  await press(page, 'Apply')
  await page.getByRole('tab', { name: 'More' }).click()

  // Coming back to the tab loads nothing by itself; scrolling to the end does. That load uses the
  // new filter and starts again at page 1, so the very row scrolled to disappears.
  await page.getByText('notice 29').scrollIntoViewIfNeeded()
  await expect(page.getByText('notice 29')).toBeHidden()
  await expect(page.getByText('Welcome to Tarfa Grove')).toBeVisible()
  expect(backEnd.sent('Inbox/message')).toContainEqual(
    expect.objectContaining({ id_community_arr: ['27'], page: 1 }),
  )
})

// The inbox is covered by no layer, by one, or by two when the message is announced.
for (const { over, clicks } of [
  { over: 'it', clicks: [] },
  { over: 'a message', clicks: ['Your month at Lumira Heights'] },
  { over: 'where a link has led', clicks: ['Your month at Lumira Heights', 'Your access card request'] },
])
  test(`an inbox left open in its tab shows a message announced over ${over}`, async ({ page, backEnd }) => {
    await openMore(page)
    await page.getByRole('button', { name: /^My Inbox/ }).click()
    await expect(page.getByText('Your month at Lumira Heights')).toBeVisible()
    for (const words of clicks) await page.getByText(words).click()

    const { messages } = backEnd.town
    // The message has to be in the back end before the push, or the load that follows could not
    // find it. Its id is the text "9" here and the number 9 in the push.
    messages.push({ ...messages[0]!, id: '9', subject: 'A parcel', created_on: new Date().toISOString() })
    await push(page, { type: 'inbox', id: 9 })
    // Nobody presses "Back" first, so the announcement itself must have cleared whatever lay over
    // the list.
    await page.getByRole('button', { name: /^Unread, A parcel/ }).click()
  })
