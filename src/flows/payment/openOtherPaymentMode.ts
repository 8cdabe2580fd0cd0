import type { UnitRecord } from '@/core/records'
import type { Id } from '@/core/shapes'
import { go } from '@/ui/navigation/go'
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
}

/** Opens the page on which a unit is paid for by transfer, deposit or cheque. */
export const openOtherPaymentMode = (unit: UnitRecord | undefined, bankDetails: BankDetails) =>
  go('OtherPaymentMode', {
    id_community: unit?.id_community,
    id_precinct: unit && Number(unit.id_precinct),
    id_unit: unit ? [unit] : [],
    bankDetails,
    from: 'overview',
  } satisfies OtherPaymentParams)
