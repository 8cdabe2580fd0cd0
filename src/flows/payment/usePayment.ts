import { useAppDispatch } from '@/core/store'
import { takePayment } from './takePayment'

/**
 * One way to take money, for every screen: `const { status, message } = await pay({ paymentBookings, title })`.
 * It always comes back, once, also when the screen that asked is gone.
 */
export function usePayment() {
  const dispatch = useAppDispatch()
  return { pay: (...asked: Parameters<typeof takePayment>) => dispatch(takePayment(...asked)) }
}
