import { navigationRef } from '@/ui/navigation/go'

/** Whether the card page is on screen. */
export function isPaying() {
  const name = navigationRef.isReady() && navigationRef.getCurrentRoute()?.name
  return name === 'GenrelPayment' || name === 'FABPayment'
}
