/*
 * Opens the wallet's sheet for the choice's total, sends the token it gives to the server, and
 * closes the sheet with the server's verdict. The caller gets that same verdict, so the sheet and
 * the app agree.
 */
import type { Fields, Selection } from '@/core/records'
import type { Thunk } from '@/core/store'
import { askWallet, type Wallet } from '@/platform/wallet'
import { applePaymentupdate } from '@/server/actions/payments'
import type { Payment, PaymentChoice, PaymentResult } from './payment'
import { merchantOf, walletBody, walletTotal } from './walletBody'

/** Pays with the phone's wallet, whose sheet shows the server's verdict. No result: nothing was tried. */
export const payByWallet =
  (
    wallet: Wallet,
    payment: Payment & { choice: PaymentChoice },
    gateway: Fields,
  ): Thunk<Promise<PaymentResult | undefined>> =>
  async (dispatch, getState) => {
    const { sessions, user } = getState()
    const { communities = [], units = [] }: Partial<Selection> = sessions.filteredData
    const given = await askWallet({
      account: gateway.account_mid,
      merchant: merchantOf(wallet, gateway.account_mid),
      total: walletTotal(payment.choice),
    })
    // Leaves before the dispatch, so the server hears nothing of it.
    if (!given) return undefined
    const body = { wallet, token: given.text, payment, gateway, user: user.data }
    const { reply } = await dispatch(
      applePaymentupdate(walletBody({ ...body, community: communities[0], unit: units[0] })),
    )
    // Any status but 'success', a missing one too, counts as failed.
    const isPaid = reply.status === 'success'
    given.complete(isPaid)
    return { status: isPaid ? 'success' : 'failed' }
  }
