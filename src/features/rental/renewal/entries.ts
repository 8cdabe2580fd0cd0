import { isSameBody } from '@/core/records'
import { validation } from '@/core/validation'
import type { Pickup } from '@/flows/courier/pickup'
import { requiredText } from '@/ui/forms/commonRows'
import { isComplete } from '@/ui/forms/FormFields'
import type { UploadItem } from '@/ui/uploads/UploadItem'
import { bandAround, installmentRules } from '../band'
import { chequePickup } from './courier'
import type { Offer } from './offer'
import type { Path, Plan } from './plan'
import { guaranteeOf, scheduleOf, type Installment } from './schedule'

/** What is known of one cheque. A field is missing until it is touched, and null once it was emptied. */
export interface ChequeEntry {
  bank?: string | null
  photo?: UploadItem | null
  /** What the cheque was for when it was saved. */
  savedFor?: Installment
}

/** An offer that is read anew may have other instalments, for which a cheque is no good. */
export const isSavedFor = (installment: Installment, cheque?: ChequeEntry) =>
  isSameBody(cheque?.savedFor, installment)

/** The cheque that stands in for card payments, as its form accepted it. */
export interface Guarantee {
  /** What the cheque is for. */
  amount?: number
  bank: string
  photo: UploadItem
  pickup?: Pickup
}

export const isGuaranteed = (offer: Offer, guarantee: Guarantee | null) =>
  guarantee !== null && guarantee.amount === guaranteeOf(offer)

/** All that the tenant types and picks. It is kept across paths, and each path sends only its own. */
export interface Entries extends Pickup {
  /** By the instalment's position. */
  cheques: Partial<Record<number, ChequeEntry>>
  shipping: boolean
  remittance: UploadItem | null
  adminRemittance: UploadItem | null
  loi: UploadItem | null
  loiAmount: string
  guarantee: Guarantee | null
  changeAmount: boolean
  expectedAmount: string
  changeInstallment: boolean
  expectedInstallments: string
  changeTime: boolean
  /** The last day of a short period. */
  endDate: string
  reason: string
}

export const entriesFor = ({ userDetails, unit_address }: Offer): Entries => ({
  cheques: {},
  shipping: false,
  pickupDate: '',
  pickupAddress: unit_address,
  pickupCity: '',
  remittance: null,
  adminRemittance: null,
  loi: null,
  loiAmount: '',
  guarantee: null,
  changeAmount: false,
  expectedAmount: `${userDetails.current_rent ?? ''}`,
  changeInstallment: false,
  expectedInstallments: `${userDetails.current_installments ?? ''}`,
  changeTime: false,
  endDate: '',
  reason: '',
})

export const rentBand = ({ userDetails }: Offer) => bandAround(userDetails.current_rent, 5, 5)

/** Whether the tenant, or the office for them, asks for less than a year. It can be asked for once. */
export const asksShortPeriod = (offer: Offer, { shortPeriodSet }: Plan, { changeTime }: Entries) =>
  offer.shortTermRequested !== 1 && (changeTime || shortPeriodSet)

/** What is wrong, by where it shows. */
export type Faults = Partial<Record<keyof Entries | 'answer' | 'settlement' | 'method' | 'terms', string>>

const unless = (isThere: unknown, fault = requiredText) => (isThere ? undefined : fault)

type Check = (offer: Offer, plan: Plan, entries: Entries) => Faults

function pickupFaults(entries: Entries): Faults {
  const rows = Object.entries(chequePickup())
  return Object.fromEntries(rows.map(([name, row]) => [name, unless(isComplete({ [name]: row }, entries))]))
}

const termsFaults: Check = (offer, plan, entries) => {
  const { changeAmount, changeInstallment } = entries
  const isShort = asksShortPeriod(offer, plan, entries)
  const faults = {
    expectedAmount: changeAmount
      ? validation(entries.expectedAmount, { isRequired: true, ...rentBand(offer) }).errorMessage
      : '',
    expectedInstallments: changeInstallment
      ? validation(entries.expectedInstallments, installmentRules).errorMessage
      : '',
    endDate: unless(!isShort || entries.endDate),
  }
  const isSound = (changeAmount || changeInstallment || isShort) && !Object.values(faults).some(Boolean)
  return { ...faults, terms: unless(isSound, `${requiredText}(Please select any one of the above)`) }
}

const checks: Record<Path, Check> = {
  agree: () => ({}),
  terms: termsFaults,
  decline: (_offer, _plan, { reason }) => ({ reason: unless(reason) }),
  online: (offer, { needsGuarantee }, { guarantee }) => ({
    guarantee: unless(!needsGuarantee || isGuaranteed(offer, guarantee)),
  }),
  wire: (_offer, _plan, { remittance, adminRemittance }) => ({
    remittance: unless(remittance),
    adminRemittance: unless(adminRemittance),
  }),
  letter: ({ userDetails: { current_rent = NaN } }, _, { loi, loiAmount }) => ({
    loi: unless(loi),
    loiAmount:
      unless(loiAmount) ??
      unless(Number(loiAmount) <= current_rent, 'Amount Should not exceed more then the rent amount.'),
  }),
  cheques: (offer, _, entries) => ({
    cheques: unless(scheduleOf(offer).every((installment, i) => isSavedFor(installment, entries.cheques[i]))),
    ...(entries.shipping && pickupFaults(entries)),
  }),
}

/** What keeps the answer from being sent; empty when nothing does. Without a path it is the next choice. */
export function faultsOf(offer: Offer, plan: Plan, entries: Entries): Faults {
  const { path, hasReplied, asksMethod, isGrouped } = plan
  if (!path)
    return { [!hasReplied ? 'answer' : asksMethod && isGrouped ? 'method' : 'settlement']: requiredText }
  return Object.fromEntries(Object.entries(checks[path](offer, plan, entries)).filter(([, fault]) => fault))
}
