import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

/** What is owed and what was paid, and the ways to pay that need no card. */
export const screens = {
  Finance: later(() => import('./MyFinance')),
  Service: later(() => import('./charges/ServiceCharges')),
  Bills: later(() => import('./bills/PayBills')),
  Outstanding: later(() => import('./bills/PreviousOutstanding')),
  Statements: later(() => import('./statement/ViewStatement')),
  PaymentHistory: later(() => import('./history/PaymentHistory')),
  OtherPaymentMode: later(() => import('./other/OtherPaymentMode')),
} satisfies Screens
