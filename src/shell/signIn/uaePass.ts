import { settings } from '@/core/settings'

const { origin, clientId, redirectUri, returnOrigin } = settings.uaePass

/** How UAE PASS makes sure of the person: in its own app, or on its page. */
const inApp = 'urn:digitalid:authentication:flow:mobileondevice'
const onPage = 'urn:safelayer:tws:policies:authentication:level:low'

/** The page on which the person signs in. UAE PASS takes the values as they stand, unencoded. */
export function authorizeUrl(state: string, hasApp: boolean) {
  const fields = {
    response_type: 'code',
    client_id: clientId,
    scope: 'urn:uae:digitalid:profile:general',
    state,
    redirect_uri: redirectUri,
    acr_values: hasApp ? inApp : onPage,
    ui_locales: 'en',
  }
  const query = Object.entries(fields).map(([name, value]) => `${name}=${value}`)
  return `${origin}/idshub/authorize?${query.join('&')}`
}

/** The values stay encoded; of two with the same name the later one counts. */
export const getParamsFromUrl = (address: string): { [name: string]: string | undefined } =>
  Object.fromEntries([...address.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, name, value]) => [name, value]))

/** Sets one parameter, which then stands last. */
export function updateURLParameter(address: string, name: string, value: string) {
  const [base, query] = address.split('?')
  const others = query ? query.split('&').filter((pair) => pair.split('=')[0] !== name) : []
  return `${base}?${[...others, `${name}=${value}`].join('&')}`
}

export type Verdict = { code: string } | 'cancelled' | 'failed'

const cancellations = ['invalid_request', 'access_denied', 'cancelledOnApp']

/** How the attempt has ended, by an address that its page comes to; nothing while it goes on. */
export function verdictOf(address: string, state: string): Verdict | undefined {
  const { code, state: returned, error, canGoForward } = getParamsFromUrl(address)
  // A code that another attempt asked for, or nobody, is worth nothing.
  if (code) return returned === state ? { code } : 'failed'
  if (cancellations.includes(error ?? '') || (canGoForward !== undefined && Number(canGoForward) === 0))
    return 'cancelled'
  return error || canGoForward !== undefined ? 'failed' : undefined
}

/** The page opens only where it is safe, or where the identity service itself lies. */
export const mayOpen = (address: string) =>
  ['https', 'uaepassappupdateme', origin].some((start) => address.startsWith(start))

export const isAppLink = (address: string) => address.startsWith('uaepass')

/** A link into the UAE PASS app that leads back here, and the page to go on with afterwards. */
export function handOver(address: string) {
  const link = updateURLParameter(address, 'successurl', `${returnOrigin}://success`)
  return {
    link: updateURLParameter(link, 'failureurl', `${returnOrigin}://failure`),
    next: decodeURIComponent(getParamsFromUrl(address).successurl ?? ''),
  }
}

/** What the UAE PASS app says with the link by which it comes back. */
export const answerIn = (link: string) =>
  link.includes(returnOrigin)
    ? (['success', 'failure'] as const).find((word) => link.includes(word))
    : undefined
