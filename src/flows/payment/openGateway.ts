import { isPresent } from '@/core/records'
import { amount, read, readAnswer, text, within } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import { expressPay, makePayment, makePaymentFAB, transactionOf } from '@/server/actions/payments'
import type { Outcome } from '@/server/call'
import { isRefusal, reasonOf } from '@/server/words'
import type { PaymentHandoff } from './payment'

/** The gateway's page for a payment, or why there is none. */
export interface Opened {
  url?: string
  message?: string
}

const PageAddress = within('url', text)

/** The words of an answer that agreed do not explain why nothing came of it. */
const refusal = ({ ok, reply }: Outcome): Opened => ({
  message: ok && !isRefusal(reply) ? undefined : reasonOf(reply),
})

/**
 * A bill becomes a transaction first; a booking or request comes with one. The server then names the page for it,
 * unless the user has left meanwhile.
 */
export const openGateway =
  (
    { paymentDetails, paymentBookings }: PaymentHandoff,
    isRent: boolean,
    left: AbortSignal,
  ): Thunk<Promise<Opened>> =>
  async (dispatch) => {
    let transaction: Record<string, unknown> = {
      payment_trans_id: paymentBookings?.transaction_id,
      id_user: paymentBookings?.id_user,
      ...(!isRent && { payAmount: paymentBookings?.amount }),
    }
    if (paymentDetails) {
      if ((read(amount, paymentDetails.payable_amount) ?? 0) <= 0) return {}
      const bill = await dispatch(expressPay(paymentDetails))
      if (!bill.ok) return refusal(bill)
      transaction = { payment_trans_id: transactionOf(bill.reply), id_user: paymentDetails.id_user }
    }
    if (left.aborted || !isPresent(transaction.payment_trans_id)) return {}
    const page = await dispatch((isRent ? makePaymentFAB : makePayment)(transaction))
    const url = readAnswer(PageAddress, page.reply)
    return page.ok && /^https?:/i.test(url) ? { url } : refusal(page)
  }
