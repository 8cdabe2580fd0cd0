import { useAppDispatch } from '@/core/store'
import type { Payment } from './payment'
import { takePayment } from './takePayment'

/**
 * One way to take money, for every screen: `const { status, message } = await pay({ paymentBookings, title })`.
 * It always comes back, once, also when the screen that asked is gone.
 */
export function usePayment() {
  const dispatch = useAppDispatch()
  return { pay: (payment: Payment) => dispatch(takePayment(payment)) }
}
