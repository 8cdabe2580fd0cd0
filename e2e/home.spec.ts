/*
 * Checks that the app keeps its place when something interrupts it. A new dashboard order has to
 * survive a reload, the browser's Back has to close a dialog before it leaves a screen, and a
 * half-filled prompt has to outlast a notification opened over it.
 */
import { expect, openFromMore, pickDay, press, push, read, signIn, test } from './test.ts'

test('a resident changes the order of the dashboard, and finds it so after a restart', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')
  await openFromMore(page, 'Customize Dashboard')

  // Right after it came up, the list lets nothing be dragged yet.
  await expect(async () => {
    await page.getByTestId('CustomDasboard-7').hover()
    await page.mouse.down()
    // A long press lifts the row.
    await page.waitForTimeout(500)
    // Moving in many small steps lets the list follow the drag; a single jump might not be taken
    // for one.
    await page.mouse.move(200, 90, { steps: 30 })
    await page.mouse.up()
    // The short timeout ends a failed attempt quickly, so that `toPass` can repeat the whole drag.
    await expect(page.getByTestId('CustomDasboard-0')).toHaveText('Community Documents', { timeout: 1000 })
  }).toPass()
  await press(page, 'Done')

  await page.reload()
  // `nth` counts from zero, so this is the second heading on the page.
  await expect(page.getByRole('heading').nth(1)).toHaveText('Community Documents')
})

test("the browser's Back closes what is on top, and only then the screen under it", async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await expect(page.getByRole('dialog')).toContainText('annual assembly')
  await page.goBack()
  await expect(page.getByRole('dialog')).toBeHidden()

  await press(page, 'Services')
  await expect(page.getByRole('tab', { name: 'My Service Requests' })).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('heading', { name: 'Overview' })).toBeVisible()
})

test('the move-out prompt keeps its entries beneath a notification', async ({ page, backEnd }) => {
  await page.goto('/')
  await signIn(page, 'Sofia')
  await press(page, 'Cancel')
  await press(page, 'No')
  await pickDay(page, 'Move Out Date', 1)
  await page.getByLabel('Reason for leaving').fill('A new job')

  await push(page, { type: 'inbox', id: 1 })
  // The prompt must not cover the inbox, yet it has to come back after it with date and reason
  // still filled in.
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.goBack()
  await page.getByLabel("Location you're moving to").fill('Milan')
  await press(page, 'Submit')
  await read(page, 'Success')
  // The reason was entered before the detour and the destination after it; a single request has to
  // carry both.
  expect(backEnd.sent('/moveOutDetails')).toMatchObject([
    { id_unit: '1224', reasons_for_leaving: 'A new job', moving_out_to: 'Milan' },
  ])
})
