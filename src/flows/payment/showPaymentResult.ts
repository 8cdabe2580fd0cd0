import { showResult } from '@/ui/dialogs/showResult'
import type { PaymentResult } from './payment'

interface PaymentWords {
  /** Without it a success is left to the caller. */
  success?: string
  /** What to say when the gateway does not say why. */
  failure: string
}

/** Tells the user how a payment ended. Where nothing was tried there is nothing to tell. */
export async function showPaymentResult({ status, message }: PaymentResult, words: PaymentWords) {
  if (status === 'failed')
    await showResult({ icon: 'error', title: 'Error', message: message || words.failure })
  if (status === 'success' && words.success) await showResult({ title: 'Success', message: words.success })
}
