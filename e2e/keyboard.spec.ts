/*
 * Works through two forms without a mouse. `tabTo` walks the focus to a control by its name, and
 * the local `press` adds Enter. Since the names are compared in full, the labels written here must
 * match exactly what the focused element carries.
 */
import type { Page } from '@playwright/test'
import dayjs from 'dayjs'
import { expect, signIn, test } from './test.ts'

/** Moves the focus on until it has reached the control of this name. */
async function tabTo(page: Page, name: string) {
  const named = page.getByLabel(name, { exact: true }).or(page.getByText(name, { exact: true }))
  await named.filter({ visible: true }).first().waitFor()
  // Starts empty, so Tab is pressed at least once, even if the control already has the focus. The
  // names also serve as the failure message.
  const passed: string[] = []
  while (passed.at(-1) !== name) {
    // Stops the walk after forty steps, which would otherwise go round for ever if the focus never
    // reached the control.
    expect(passed.length, passed.join(', ')).toBeLessThan(40)
    await page.keyboard.press('Tab')
    passed.push(
      await page.evaluate(() => document.activeElement!.ariaLabel ?? document.activeElement!.textContent),
    )
  }
}
async function press(page: Page, name: string) {
  await tabTo(page, name)
  await page.keyboard.press('Enter')
}

test('feedback is sent with nothing but the keyboard', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await page.getByRole('dialog').waitFor()
  await page.keyboard.press('Escape')
  await press(page, 'More')
  await press(page, 'App Feedback')
  await press(page, 'Category')
  await press(page, 'Performance Issue')
  await tabTo(page, 'Title')
  await page.keyboard.type('Bills')
  await tabTo(page, 'Description')
  await page.keyboard.type('They open slowly')
  await press(page, 'Submit')
  await expect(page.getByRole('dialog')).toContainText('Thanks for sparing')
  await press(page, 'Close')
  await expect(page.getByRole('button', { name: 'App Feedback' })).toBeVisible()
})

test('so is a long form with every sort of field, which leads back to its first fault', async ({
  page,
  backEnd,
}) => {
  // Triples the time limit, as every field is reached by single Tab presses.
  test.slow()
  const choose = async (field: string, option: string) => {
    await press(page, field)
    await press(page, option)
  }
  // On so small a screen the form is far longer than the view. Finding Community in view after
  // Submit shows that the page went back to the first fault.
  await page.setViewportSize({ width: 320, height: 568 })
  await page.goto('/')
  await signIn(page, 'Mariam')
  await page.getByRole('dialog').waitFor()
  await page.keyboard.press('Escape')
  // The last name submits the form while it is still empty, to bring up its faults.
  for (const name of ['More', 'My Services', 'New Service Request', 'Guest Registration', 'Submit'])
    await press(page, name)
  await expect(page.getByRole('combobox', { name: 'Community' })).toBeInViewport()

  await choose('Community', 'Lumira Heights')
  await choose('Precinct', 'Tower A')
  await choose('Unit Number', 'A-1204')
  await tabTo(page, 'Visitor Mobile Number')
  // The line break is typed as Enter and moves on to the next field, so the name that follows
  // lands in `visitor_name`.
  await page.keyboard.type('509998877\nNora Berg')
  const chooser = page.waitForEvent('filechooser')
  await choose('UPLOAD FILE', 'Choose from Gallery')
  await (await chooser).setFiles('demo/pictures/tenant.png')
  await expect(page.getByRole('dialog')).toBeHidden()
  const today = dayjs().format('dddd, D MMMM YYYY')
  // After the empty submit the error has become part of the field's name, so it has to be spelled
  // out here.
  await choose('Check In Date This field is required.', today)
  await choose('Check In Time', '01:00')
  await choose('Check Out Date This field is required.', today)
  await choose('Check Out Time', '02:00')
  await tabTo(page, 'Yes')
  await page.keyboard.press('Space')
  await press(page, 'Submit')
  await expect(page.getByRole('dialog')).toContainText('Success')
  // A single entry shows that the empty submit was stopped in the form. The number was typed
  // without its country code and is sent with +971 in front.
  expect(backEnd.sent('getallservicerequest')).toMatchObject([
    {
      visitor_name: 'Nora Berg',
      visitor_mobile_no: '+971509998877',
      frequent_visitor: 'N',
      attachment: expect.stringMatching(/^data:image/),
    },
  ])
})
