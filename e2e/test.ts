import { test as base, expect } from '@playwright/test'
import { createBackEnd } from '../demo/backEnd.ts'
import { serve } from '../demo/serve.ts'

interface Town {
  /** The server behind this journey alone: new, and open to questions, faults and delays. */
  backEnd: ReturnType<typeof createBackEnd>
}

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
    await use(page)
    expect(errors).toEqual([])
  },
})

export { expect }
