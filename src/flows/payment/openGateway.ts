import { toAmount } from '@/core/amounts'
import { isPresent, type Fields, type ServerReply } from '@/core/records'
import type { Thunk } from '@/core/store'
import { expressPay, makePayment, makePaymentFAB, transactionOf } from '@/server/actions/payments'
import { isFailure, isOffline } from '@/server/request'
import { noConnection, wordsOf } from '@/server/words'
import type { PaymentHandoff } from './payment'

/** The gateway's page for a payment, or why there is none. */
export interface Opened {
  url?: string
  message?: string
}

/** The server's reason, which may lie in the answer inside its answer. "Success" is no reason. */
function refusal(reply: ServerReply): Opened {
  if (isOffline(reply)) return { message: noConnection }
  const said = [reply, reply.data].find((answer) => isFailure(answer) || answer?.status === 'fail')
  return { message: said && wordsOf(said) }
}

/** A bill becomes a transaction first; a booking or request comes with one. The server then names the page for it. */
export const openGateway =
  ({ paymentDetails, paymentBookings }: PaymentHandoff, isRent: boolean): Thunk<Promise<Opened>> =>
  async (dispatch) => {
    let transaction: Fields = {
      payment_trans_id: paymentBookings?.transaction_id,
      id_user: paymentBookings?.id_user,
      payAmount: paymentBookings?.amount,
    }
    if (paymentDetails) {
      if (!(toAmount(paymentDetails.payable_amount) > 0)) return {}
      const { ok, reply } = await dispatch(expressPay(paymentDetails))
      if (!ok) return refusal(reply)
      transaction = { payment_trans_id: transactionOf(reply), id_user: paymentDetails.id_user }
    }
    if (!isPresent(transaction.payment_trans_id)) return {}
    const { ok, reply } = await dispatch((isRent ? makePaymentFAB : makePayment)(transaction))
    const url = reply.data?.url
    return ok && /^https?:/i.test(url) ? { url } : refusal(reply)
  }
