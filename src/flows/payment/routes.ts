import type { ComponentType } from 'react'
import type { RouteName } from '@/core/routes'
import { later } from '@/ui/later'

/** In a browser the screen's code comes over the network. */
export const loadScreen = () => import('./PaymentScreen')

const Payment = later(loadScreen)

/** One screen takes every card payment, whatever name it is opened by. */
export const screens = {
  GenrelPayment: Payment,
  GenrelPaymentSide: Payment,
  Payment,
  FABPayment: Payment,
  ApplePaycomponent: Payment,
} satisfies { [Name in RouteName]?: ComponentType }
