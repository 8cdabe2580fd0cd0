import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

/** The end of a tenancy: its renewal, as tenant and as owner, and the deposit's way back. */
export const screens = {
  Rental: later(() => import('./renewal/Rental')),
  OwnerRental: later(() => import('./owner/OwnerRental')),
  FuturePayment: later(() => import('./FuturePayment')),
  SecurityDepositRefund: later(() => import('./deposit/SecurityDepositRefund')),
  SDExists: later(() => import('./deposit/SDExists')),
} satisfies Screens
