import { page } from '../page.ts'
import type { Routes } from '../route.ts'

/** What a resident's guest is sent. */
export const visitors = (): Routes => ({
  'GET qrcodegen/:pass': () =>
    page('Welcome to Lumira Heights')`
      <img src="/pictures/visitor-code.svg" alt="Gate pass" width="100%" />
      <p>Please show this code at the gate. It is good for today.</p>`,
})
