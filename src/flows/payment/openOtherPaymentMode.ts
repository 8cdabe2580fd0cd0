import type { NavigationState } from '@react-navigation/native'
import type { UnitRecord } from '@/core/records'
import type { Id } from '@/core/shapes'
import { go, navigationRef } from '@/ui/navigation/go'
import type { BankDetails } from './availability'

/** What the page with the other ways to pay is opened with. */
export interface OtherPaymentParams {
  id_community?: Id
  id_precinct?: number
  /** The first of them is paid for. It need not be the app's current unit. */
  id_unit?: UnitRecord[]
  bankDetails?: BankDetails
  from?: string
  title?: string
  /** The office has been told of a payment, or may have been. */
  onSent?: () => void
}

/** Opens the page on which a unit is paid for by transfer, deposit or cheque. */
export const openOtherPaymentMode = (
  unit: UnitRecord | undefined,
  bankDetails: BankDetails,
  onSent?: () => void,
) =>
  go('OtherPaymentMode', {
    id_community: unit?.id_community,
    id_precinct: unit && Number(unit.id_precinct),
    id_unit: unit ? [unit] : [],
    bankDetails,
    from: 'overview',
    onSent,
  } satisfies OtherPaymentParams)

const isOpen = (state: Partial<NavigationState> | undefined, key?: string): boolean =>
  Boolean(state?.routes?.some((route) => route.key === key || isOpen(route.state as NavigationState, key)))

/** Opens that page until it is left. "back": the user came straight back without having told the office anything. */
export const visitOtherPaymentMode = (unit: UnitRecord | undefined, bankDetails: BankDetails) =>
  new Promise<'reported' | 'back' | 'elsewhere'>((resolve) => {
    const front = () => navigationRef.getCurrentRoute()?.key
    const opener = front()
    openOtherPaymentMode(unit, bankDetails, () => resolve('reported'))
    const page = front()
    const stop = navigationRef.addListener('state', () => {
      if (isOpen(navigationRef.getRootState(), page)) return
      stop()
      resolve(front() === opener ? 'back' : 'elsewhere')
    })
  })
