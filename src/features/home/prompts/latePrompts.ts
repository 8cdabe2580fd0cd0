import { later } from '@/ui/later'

// These bring a calendar or the reader of markup with them, and on most days none of them is due.
export const AcceptTerms = later(() => import('./AcceptTerms'))
export const PopUpEventNotificationModal = later(() => import('./PopUpEventNotificationModal'))
export const TenancyContractModal = later(() => import('./TenancyContractModal'))
