import { randomUUID } from 'node:crypto'
import { Refusal } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import { page } from '../page.ts'

/** The one person whom the stand-in identity service knows. No account is linked to her at first. */
const person = {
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

const oauthError = (status: number, error: string) => Response.json({ error }, { status })

function returnAddress(redirect: string, values: Record<string, string>) {
  const address = URL.canParse(redirect) ? new URL(redirect) : undefined
  if (!address || !/^https?:$/.test(address.protocol)) throw new Refusal('redirect_uri is not valid')
  for (const [name, value] of Object.entries(values)) address.searchParams.set(name, value)
  return address.href
}

/** The national identity service, as far as an OAuth sign-in needs it. */
export function identity(): Routes {
  const codes = new Map<string, string>()
  const tokens = new Set<string>()

  function authorize({ text }: Call) {
    const [redirect, state, code] = [text('redirect_uri'), text('state'), randomUUID()]
    if (!text('client_id') || text('response_type') !== 'code') throw new Refusal('invalid_request')
    const approved = returnAddress(redirect, { code, state })
    const cancelled = returnAddress(redirect, { error: 'access_denied', state })
    codes.set(code, redirect)
    return page('Sign in with UAE PASS')`
      <p>${person.fullnameEN}, do you allow the Morlen app to see your name, e-mail and phone number?</p>
      <a class="button first" href="${approved}">Approve</a>
      <a class="button" href="${cancelled}">Cancel</a>`
  }

  return {
    'GET uaepass/authorize': authorize,
    'GET idshub/authorize': authorize,
    'POST idshub/token': ({ text }) => {
      const redirect = codes.get(text('code'))
      codes.delete(text('code'))
      if (text('grant_type') !== 'authorization_code' || !redirect || redirect !== text('redirect_uri'))
        return oauthError(400, 'invalid_grant')
      const access_token = randomUUID()
      tokens.add(access_token)
      return new Response(JSON.stringify({ access_token, token_type: 'Bearer', expires_in: 3600 }))
    },
    'POST idshub/userinfo': ({ request }) => {
      const token = request.headers.get('authorization')?.replace('Bearer ', '')
      return token && tokens.has(token) ? Response.json(person) : oauthError(401, 'invalid_token')
    },
    // Where the portal receives the browser again; the app reads the code from this address.
    'GET oauth/uaepass': () => page('Back to the app')`<p>One moment…</p>`,
  }
}
