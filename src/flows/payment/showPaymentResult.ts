import { showResult } from '@/ui/dialogs/showResult'
import type { PaymentResult } from './payment'

interface PaymentWords {
  /** Without it a success is left to the caller. */
  success?: string
  /** What to say when the gateway does not say why. */
  failure: string
  /** Where the user sees whether a payment has arrived, if not among all of them. */
  list?: string
}

/** Tells the user how a payment ended. Where none was tried, or the office has just been told of one, that is known. */
export async function showPaymentResult(
  { status, message }: PaymentResult,
  { success, failure, list = 'Payment History' }: PaymentWords,
) {
  if (status === 'dismissed' || status === 'reported') return
  if (status === 'success') {
    if (success) await showResult({ title: 'Success', message: success })
  } else if (status === 'unknown')
    await showResult({
      icon: 'warning',
      title: 'Not confirmed yet',
      message: `We have not heard how this payment ended. Please look at ${list} before you pay again.`,
    })
  else await showResult({ icon: 'error', title: 'Error', message: message || failure })
}
