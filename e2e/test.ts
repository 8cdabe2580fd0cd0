import { test as base, expect } from '@playwright/test'
import type { Page } from '@playwright/test'
import { createBackEnd } from '../demo/backEnd.ts'
import { signIns } from '../demo/residents.ts'
import { serve } from '../demo/serve.ts'

interface Town {
  /** The server behind this journey alone: new, and open to questions, faults and delays. */
  backEnd: ReturnType<typeof createBackEnd>
}

const marks = ['mor', 'sr', 'customize1', 'feedback2']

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

export { expect }
