/*
 * Plays the provider's side of an OAuth sign-in with authorization codes. The authorize page
 * offers links that carry a code, the token call swaps that code for an access token, and the
 * userinfo call swaps the token for a person. Codes and tokens live in two maps in memory, so a
 * restart forgets them.
 */
import { randomUUID } from 'node:crypto'
import { Refusal } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import { page } from '../page.ts'

/** Whom the stand-in identity service knows. No account is linked to her at first. */
const resident = {
  sub: 'UAEPASS/0d1f2a52-7c4e-4b0e-9a57-3f2f1f6f8a10',
  uuid: '0d1f2a52-7c4e-4b0e-9a57-3f2f1f6f8a10',
  userType: 'SOP3',
  fullnameEN: 'Mariam Al Suwaidi',
  firstnameEN: 'Mariam',
  lastnameEN: 'Al Suwaidi',
  email: 'mariam@example.com',
  mobile: '971501234567',
  nationalityEN: 'ARE',
  gender: 'Female',
}

/** An identity that was never upgraded: no resident can be told by it. */
const visitor = {
  sub: 'UAEPASS/5b1c0a64-2f0d-4c53-8d0a-9b7c1f2e3d41',
  uuid: '5b1c0a64-2f0d-4c53-8d0a-9b7c1f2e3d41',
  userType: 'SOP1',
  fullnameEN: 'Alex Morgan',
  email: 'alex@example.com',
}

type Person = typeof resident | typeof visitor

const oauthError = (status: number, error: string) => Response.json({ error }, { status })

/**
 * Builds the address that sends the browser back. Only http and https pass, which keeps schemes
 * such as `javascript:` out of the page's links. Setting search parameters escapes the values and
 * keeps other parameters already there.
 */
function returnAddress(redirect: string, values: Record<string, string>) {
  const address = URL.canParse(redirect) ? new URL(redirect) : undefined
  if (!address || !/^https?:$/.test(address.protocol)) throw new Refusal('redirect_uri is not valid')
  for (const [name, value] of Object.entries(values)) address.searchParams.set(name, value)
  return address.href
}

/** The national identity service, as far as an OAuth sign-in needs it. */
export function identity(): Routes {
  // The redirect address is stored with the code because the token call must repeat it.
  const codes = new Map<string, { redirect: string; person: Person }>()
  const tokens = new Map<string, Person>()

  function authorize({ text }: Call) {
    const [redirect, state] = [text('redirect_uri'), text('state')]
    if (!text('client_id') || text('response_type') !== 'code') throw new Refusal('invalid_request')
    // Runs while the page is being built, once for each person, so every view issues two codes.
    // The link that is followed decides which one comes back.
    const approvedBy = (person: Person) => {
      const code = randomUUID()
      codes.set(code, { redirect, person })
      return returnAddress(redirect, { code, state })
    }
    return page('Sign in with UAE PASS')`
      <p>Do you allow the Morlen app to see your name, e-mail and phone number?</p>
      <a class="button first" href="${approvedBy(resident)}">Approve as ${resident.fullnameEN}</a>
      <a class="button" href="${approvedBy(visitor)}">Approve as a visitor</a>
      <a class="button" href="${returnAddress(redirect, { error: 'access_denied', state })}">Cancel</a>`
  }

  return {
    'GET idshub/authorize': authorize,
    'POST idshub/token': ({ text }) => {
      const asked = codes.get(text('code'))
      // Removed before any check, so a code works once and a failed attempt uses it up as well.
      codes.delete(text('code'))
      if (text('grant_type') !== 'authorization_code' || !asked || asked.redirect !== text('redirect_uri'))
        return oauthError(400, 'invalid_grant')
      const access_token = randomUUID()
      tokens.set(access_token, asked.person)
      // A Response made from a string is sent as plain text, whereas `Response.json` would label
      // it JSON.
      return new Response(JSON.stringify({ access_token, token_type: 'Bearer', expires_in: 3600 }))
    },
    'POST idshub/userinfo': ({ request }) => {
      // Without the header the lookup uses "", finds nobody and ends in the 401 below.
      const token = request.headers.get('authorization')?.replace('Bearer ', '')
      const person = tokens.get(token ?? '')
      return person ? Response.json(person) : oauthError(401, 'invalid_token')
    },
    // Where the portal receives the browser again; the app reads the code from this address.
    'GET oauth/uaepass': () => page('Back to the app')`<p>One moment…</p>`,
  }
}
