import { asIs, part, readAnswer, text, type Read } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import { getPaymentAvailability } from '@/server/actions/profile'
import { isFailure, isOffline } from '@/server/request'

/** The precinct's account at the card gateway. Its keys go to our own server and nowhere else. */
export const GatewayData = part({
  payment_geteway_type: text,
  /** An empty key means something else than a missing one. */
  api_key: asIs,
  apple_pay: text,
  account_mid: text,
  api_public_key: asIs,
  api_secret_key: asIs,
})
export type GatewayData = Read<typeof GatewayData>

/** Where a transfer for the precinct goes. */
export const BankDetails = part({
  bank_account_name: text,
  bank_name: text,
  bank_account_number: text,
  bank_branch_name: text,
  bank_iban: text,
  bank_swfit_code: text,
})
export type BankDetails = Read<typeof BankDetails>

export interface Availability {
  /** Whether the precinct takes bills by card now. Only the server's yes opens it. */
  online: 'open' | 'closed' | 'lost'
  gateway: GatewayData
  bankDetails: BankDetails
}

/** How a precinct can be paid. */
export const askAvailability =
  (id_precinct?: number): Thunk<Promise<Availability>> =>
  async (dispatch) => {
    const reply = id_precinct ? (await dispatch(getPaymentAvailability({ id_precinct }))).reply : undefined
    const isOpen = !isFailure(reply) && reply?.status === 'success'
    return {
      online: isOpen ? 'open' : isOffline(reply) ? 'lost' : 'closed',
      gateway: readAnswer(GatewayData, reply),
      bankDetails: readAnswer(BankDetails, reply),
    }
  }
