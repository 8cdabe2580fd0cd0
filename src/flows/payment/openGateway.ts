import { isPresent } from '@/core/records'
import { amount, read, readAnswer, text, within } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import { expressPay, makePayment, makePaymentFAB, transactionOf } from '@/server/actions/payments'
import { isUnheard, objectionOf } from '@/server/words'
import type { PaymentHandoff, PaymentResult } from './payment'

/** The address of the gateway's page for a payment, or why there is none. */
export type Opened = string | PaymentResult

const PageAddress = within('url', text)

const notBegun: PaymentResult = { status: 'failed' }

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
      if ((read(amount, paymentDetails.payable_amount) ?? 0) <= 0) return notBegun
      const bill = await dispatch(expressPay(paymentDetails))
      if (!bill.ok) return { ...notBegun, message: objectionOf(bill.reply) }
      transaction = { payment_trans_id: transactionOf(bill.reply), id_user: paymentDetails.id_user }
    }
    if (left.aborted || !isPresent(transaction.payment_trans_id)) return notBegun
    const page = await dispatch((isRent ? makePaymentFAB : makePayment)(transaction))
    const url = readAnswer(PageAddress, page.reply)
    if (page.ok && /^https?:/i.test(url)) return url
    const isVoid = paymentBookings && !isUnheard(page.reply)
    return { status: isVoid ? 'void' : 'failed', message: objectionOf(page.reply) }
  }
