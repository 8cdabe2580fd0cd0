/*
 * Follows residents in and out of the app: by password and code, by a new password, by a link
 * opened too early, and by UAE PASS. Each test starts signed out in a fresh browser context, and
 * isIn and isOut tell the state by what is on the screen. Reloads show what the browser has kept.
 */
import type { Page } from '@playwright/test'
import { expect, openFromMore, press, signIn, test } from './test.ts'

const isIn = (page: Page) => expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible()
const isOut = (page: Page) => expect(page.getByRole('button', { name: 'Login' })).toBeVisible()

test('who has signed in stays in, with or without a connection, until they sign out', async ({ page }) => {
  await page.goto('/')
  await expect(page).toHaveTitle('Keldra')
  await signIn(page, 'Omar')
  // No button follows either code, so filling in the sixth digit is what sends it. The wrong one
  // must leave the field usable for the right one.
  await page.getByLabel('Enter OTP').fill('111111')
  await expect(page.getByText('Please provide valid OTP')).toBeVisible()
  await page.getByLabel('Enter OTP').fill('246810')
  await expect(page.getByText('B-1109')).toBeVisible()

  // From here on each call to the server fails, so after the reload the home has to come from what
  // the browser kept. This lasts to the end of the test, so signing out has to work without a
  // connection too.
  await page.route('**/api/**', (call) => call.abort())
  await page.reload()
  await expect(page.getByText('B-1109')).toBeVisible()

  await openFromMore(page, 'Log Out')
  await press(page, 'logout')
  await isOut(page)
  // A second load shows that signing out also removed what was kept, and did not merely change the
  // screen.
  await page.reload()
  await isOut(page)
})

test('a forgotten password is replaced by way of the letter', async ({ page, backEnd }) => {
  await page.goto('/')
  await page.getByText('Forgot your password?').click()
  await expect(page.getByRole('heading', { name: 'Recover Password' })).toBeVisible()
  // The label can also match the sign-in form's own field; last() takes the one that comes later
  // in the page.
  await page.getByLabel('Email').last().fill('daniel@example.com')
  await press(page, 'Submit')
  await expect(page.getByRole('dialog', { name: 'Success' })).toContainText('You will receive a link')
  await press(page, 'Close')

  // Takes the link from the newest letter in the town's mail, and opens it behind the '#', as the
  // next test does with its own link.
  await page.goto(`/#${backEnd.town.mail.at(-1)?.link}`)
  const letter = page.frameLocator('iframe')
  await letter.getByPlaceholder('New password').fill('marina22')
  await letter.getByRole('button', { name: 'Save' }).click()

  await page.getByLabel('Email').fill('daniel@example.com')
  await page.getByLabel('Password', { exact: true }).fill('marina22')
  await press(page, 'Login')
  await isIn(page)
})

test('a link that was opened before the sign-in arrives after it, once', async ({ page }) => {
  // Nobody is signed in yet, so the link has to wait. Its 30417 comes back in the title of the
  // dialog, '#SR-30417'.
  await page.goto('/#keldra://app/service_request/12/30417/6')
  await signIn(page, 'Mariam')
  await expect(page.getByRole('dialog', { name: '#SR-30417' })).toBeVisible()
  await page.reload()
  await isIn(page)
})

test('UAE PASS lets in whoever links an account to it', async ({ page }) => {
  await page.goto('/')
  await press(page, 'Sign in with UAE PASS')
  await page.frameLocator('iframe').getByText('Approve as Mariam').click()
  // Names are matched to the letter here: the asterisk is part of the button's label and not a
  // pattern.
  await press(page, 'Yes*')
  await page.getByLabel('Email').fill('mariam@example.com')
  await page.getByLabel('Password', { exact: true }).fill('marina1')
  await press(page, 'Link above acount with UAE PASS')
  await isIn(page)
})
