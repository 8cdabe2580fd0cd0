import { useRef } from 'react'
import { isSameBody, type Fields } from '@/core/records'
import type { Payment } from './payment'
import { showPaymentResult } from './showPaymentResult'
import { usePayment } from './usePayment'

/**
 * A request or booking that the server has taken waits for its payment until it is paid or the server refuses it.
 * As long as it does, sending the same again would make a second one.
 */
export function useUnpaid<Answer>() {
  const { pay } = usePayment()
  const unpaid = useRef<{ body: Fields; answer: Answer }[]>([])
  return {
    /** What the server has answered to this very body, if that still waits. */
    answerTo: (body: Fields) => unpaid.current.find((one) => isSameBody(one.body, body))?.answer,

    /** None of them is to be paid any more. */
    drop() {
      unpaid.current = []
    },

    /** Takes the payment that the answer asks for, tells of a failure, and says whether it is paid. */
    async settle(body: Fields, answer: Answer, payment: Payment, failure: string) {
      const result = await pay(payment)
      const others = unpaid.current.filter((one) => one.answer !== answer)
      unpaid.current = result.status === 'success' || result.isVoid ? others : [...others, { body, answer }]
      await showPaymentResult(result, { failure })
      return result.status === 'success'
    },
  }
}
