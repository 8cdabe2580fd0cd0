import { useId, useRef } from 'react'
import { isSameBody, type Fields } from '@/core/records'
import { useResume } from '../details/useResume'
import type { Payment } from './payment'
import { showPaymentResult } from './showPaymentResult'
import { usePayment } from './usePayment'

/** For what can be had or answered only once, though a notification may open a second form for it. */
export interface Subject {
  /** Names it. Once the other form has sent something about it, this one's transaction is not paid any more. */
  about?: string
  /**
   * Reads its record anew when the user is back from another screen. Not while a transaction waits here:
   * the record may show that very request as made, and leave no way to pay for it.
   */
  onResume?: () => void
}

const lastSenders = new Map<string, string>()

/**
 * A request or booking that the server has taken waits for its payment until it is paid or the server refuses it.
 * As long as it does, sending the same again would make a second one.
 */
export function useUnpaid<Answer>({ about, onResume }: Subject) {
  const { pay } = usePayment()
  const sender = useId()
  const unpaid = useRef<{ body: Fields; answer: Answer; about?: string }[]>([])
  const waiting = () => unpaid.current.filter((one) => !one.about || lastSenders.get(one.about) === sender)
  useResume(() => {
    if (waiting().length === 0) onResume?.()
  })
  return {
    /** What the server has answered to this very body, if that still waits. */
    answerTo: (body: Fields) => waiting().find((one) => isSameBody(one.body, body))?.answer,

    /** The server has a new body from this form, or may have. */
    noteSent(place: 'beside the others' | 'in their place') {
      unpaid.current = place === 'in their place' ? [] : waiting()
      if (about) lastSenders.set(about, sender)
    },

    /** Takes the payment that the answer asks for, tells of a failure, and says whether it is paid. */
    async settle(body: Fields, answer: Answer, payment: Payment, failure: string) {
      const result = await pay(payment)
      const others = unpaid.current.filter((one) => one.answer !== answer)
      unpaid.current =
        result.status === 'success' || result.isVoid ? others : [...others, { body, answer, about }]
      await showPaymentResult(result, { failure })
      return result.status === 'success'
    },
  }
}
