import { settings } from '@/core/settings'
import type { PaymentResult } from './payment'

/** Pages that nobody comes to but after giving up. */
const waysOut = [`${settings.portal}/dashboard/index`, `${settings.cardGateway.pages}/canceled`]

/** The gateway's own words travel in the address, as Base64 of UTF-8. */
function wordsIn(address: string) {
  try {
    const code = /[?&]msgCode=([^&]*)/.exec(decodeURIComponent(address))?.[1] ?? ''
    const bytes = Uint8Array.from(atob(code), (letter) => letter.charCodeAt(0))
    return new TextDecoder().decode(bytes) || undefined
  } catch {
    return undefined
  }
}

const isWayOut = (address: string) => waysOut.some((page) => address.includes(page))

/** Whether a page that is still on its way ends the payment. The server's own ends have to arrive first. */
export const givesUp = (address: string) => isWayOut(address) && !/(success|cancel)Payment/.test(address)

/** What an address of the gateway's tells about the payment; most tell nothing. Online rent knows two ends only. */
export function verdictOf(address: string, isRent = false): PaymentResult | undefined {
  if (address.includes('successPayment')) return { status: 'success' }
  if (isRent) return address.includes('cancelPaymentMsg') ? { status: 'declined' } : undefined
  if (address.includes('cancelPayment')) return { status: 'declined', message: wordsIn(address) }
  return isWayOut(address) ? { status: 'declined' } : undefined
}

/**
 * Follows the addresses of one payment; the first that tells anything decides. iOS names an address before it asks
 * for it, and the server learns of the payment by that very request: so a verdict is known before it is due.
 */
export function followAddresses(isRent: boolean) {
  let verdict: PaymentResult | undefined
  let pageBefore: string | undefined
  const pass = (address: string) => {
    verdict ??= verdictOf(address, isRent)
    if (!verdict) pageBefore = address
  }
  return {
    pass,
    verdict: () => verdict,
    /** Whether a load that ended here makes the verdict due. The page that led to it may finish late. */
    isOverAt(address: string) {
      pass(address)
      return address !== pageBefore
    },
  }
}
