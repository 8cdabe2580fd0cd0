/*
 * Charges an open payment through the phone's wallet and turns the server's reply into a result.
 * The sheet yields a token, the token goes to the server with the payment, and the verdict goes
 * back to the sheet before the caller hears it.
 */
import type { Thunk } from '@/core/store'
import { askWallet, type Wallet } from '@/platform/wallet'
import { applePaymentupdate } from '@/server/actions/payments'
import { isFailure } from '@/server/request'
import { isGranted, isRefused, objectionOf } from '@/server/words'
import type { Place } from '../place/place'
import type { GatewayData } from './availability'
import type { OpenPayment, PaymentResult } from './payment'
import { merchantOf, walletBody, walletTotal } from './walletBody'

/** Pays with the phone's wallet, whose sheet shows the server's verdict. No result: nothing was tried. */
export const payByWallet =
  (
    wallet: Wallet,
    payment: OpenPayment,
    place: Place,
    gateway: GatewayData,
  ): Thunk<Promise<PaymentResult | undefined>> =>
  async (dispatch, getState) => {
    const given = await askWallet({
      account: gateway.account_mid,
      merchant: merchantOf(wallet, gateway.account_mid),
      total: walletTotal(payment.choice),
    })
    if (!given) return undefined
    const user = getState().user.data
    const { reply } = await dispatch(
      applePaymentupdate(walletBody({ wallet, token: given.text, payment, gateway, user, ...place })),
    )
    const isPaid = !isFailure(reply) && isGranted(reply)
    // Comes before both returns, so that the sheet also hears of a refusal or a lost reply.
    given.complete(isPaid)
    if (isPaid) return { status: 'success' }
    // A pending or lost reply is no refusal: money may have moved, so the end stays unknown.
    return isRefused(reply) ? { status: 'failed', message: objectionOf(reply) } : { status: 'unknown' }
  }
