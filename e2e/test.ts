import { test as base, expect } from '@playwright/test'
import type { Locator, Page } from '@playwright/test'
import dayjs from 'dayjs'
import { createBackEnd } from '../demo/backEnd.ts'
import { signIns } from '../demo/residents.ts'
import { serve } from '../demo/serve.ts'

interface Town {
  /** The server behind this journey alone: new, and open to questions, faults and delays. */
  backEnd: ReturnType<typeof createBackEnd>
}

const marks = ['class', 'mor', 'sr', 'customize1', 'feedback2', 'paybills']

export const test = base.extend<Town>({
  // eslint-disable-next-line no-empty-pattern
  backEnd: async ({}, use) => use(createBackEnd()),
  baseURL: async ({ backEnd }, use) => {
    const { address, server } = await serve(0, backEnd)
    await use(address)
    server.close()
  },
  page: async ({ page }, use) => {
    const errors: Error[] = []
    page.on('pageerror', (error) => errors.push(error))
    // Nobody is new here: the marks that explain a screen would lie over what is pressed next.
    await page.addInitScript((names) => {
      // A page within the app may have no storage.
      if (window === top) localStorage.setItem('@coachMark', JSON.stringify(names))
    }, marks)
    // The development server would reload the page under the journey's hands.
    if (process.env.DEV_SERVER) await page.routeWebSocket(/./, () => undefined)
    await use(page)
    expect(errors).toEqual([])
  },
})

export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

/** Signs one of the sample residents in, by first name, from wherever the sign-in form is shown. */
export async function signIn(page: Page, resident: string) {
  const { email, password } = signIns.find(({ name }) => name.startsWith(resident))!
  await page.getByLabel('Email').fill(email)
  await page.getByLabel('Password', { exact: true }).fill(password)
  await press(page, 'Login')
}

/** Presses a row of the More tab. */
export async function openFromMore(page: Page, row: string) {
  await page.getByRole('tab', { name: 'More' }).click()
  await press(page, row)
}

/** A notification with this payload is tapped, or merely arrives. */
export const push = (page: Page, data: object, tapped = true) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('push', { detail })), { tapped, data })

/** Signs Mariam in, and opens the wall of Lumira Heights. */
export async function openWall(page: Page) {
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')
  await page.getByRole('tab', { name: /Community/ }).click()
  // The next card covers all but the top of it.
  await page.getByRole('button', { name: /Two towers/ }).click({ position: { x: 40, y: 40 } })
  await press(page, 'Community Wall')
}

/** Opens a service of the catalogue, from My Services. */
export async function openForm(page: Page, service: string) {
  await page.getByRole('tab', { name: 'New Service Request' }).click()
  await press(page, service)
}

/** Waits until the card page asks for this amount, and presses one of its buttons. */
export async function atGateway(page: Page, amount: string, answer = 'Pay') {
  const gateway = page.frameLocator('iframe')
  await expect(gateway.getByText(`AED ${amount}`)).toBeVisible()
  await gateway.getByRole('button', { name: answer, exact: true }).click()
}

/** Waits for the pop-up that says this, closes it, and gives all that it said. */
export async function read(page: Page, words: string) {
  const said = page.getByRole('dialog').filter({ hasText: words })
  const text = await said.innerText()
  await said.getByRole('button', { name: 'Close' }).click()
  return text
}

/** Picks an option of the drop-down with this label. */
export async function choose(page: Page, label: string, option: string) {
  await page.getByRole('combobox', { name: label, exact: true }).click()
  await page.getByRole('radio', { name: option, exact: true }).click()
}

/** Picks the day so many days from today in the date field with this label, in whichever month it lies. */
export async function pickDay(page: Page, field: string, days: number) {
  await page.getByLabel(field).click()
  await turnToDay(page, days)
}

/** The same in a calendar that is open already. */
export async function turnToDay(page: Page, days: number) {
  const day = dayjs().add(days, 'day')
  const wanted = page.getByRole('button', { name: day.format('dddd, D MMMM YYYY'), exact: true })
  const middle = page.getByRole('button', { name: /^\w+day, 15 / })
  for (;;) {
    const shown = dayjs((await middle.getAttribute('aria-label'))!.split(', ')[1])
    if (shown.isSame(day, 'month')) return wanted.click()
    await press(page, shown.isBefore(day) ? 'Next month' : 'Previous month')
  }
}

/** Hands a small PDF to the field that this button belongs to. */
export async function upload(page: Page, button: Locator, name = 'paper.pdf') {
  const chooser = page.waitForEvent('filechooser')
  await button.click()
  await page.getByText('Upload a File').click()
  await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') })
  await expect(page.getByText('Upload a File')).toBeHidden()
}

export { expect }
