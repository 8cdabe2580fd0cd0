import type { Payment, PaymentResult } from './payment'

/** One way to take money, for every screen. */
export function usePayment() {
  const pay = async (_payment: Payment): Promise<PaymentResult> => ({ status: 'dismissed' })
  return { pay }
}
