import { dayjs, yearDayMonth } from '@/core/dates'
import { sameId } from '@/core/records'
import type { Id } from '@/core/shapes'
import type { UnitChoice } from '@/flows/place/UnitDetailsModal'
import type { UploadItem } from '@/ui/uploads/UploadItem'

/** What the wizard is there for. Only somebody who is not signed in registers. */
export type Mode = 'register' | 'moveIn' | 'within' | 'addUnit'

export type MoveInUserType = 'representative' | 'tenant' | 'owner' | 'occupant'

/** A wizard that was opened without any parameters runs for `true`, one opened with others only for null. */
export type WizardUserType = MoveInUserType | true | null

export interface Contact {
  name: string
  email: string
  phone: string
}

export interface Resident extends Contact {
  nationality: string
  occupation: string
}

export interface People {
  adult: number
  children: number
  senior: number
  determination: number
}

export interface Receipts {
  electricityReceipt: UploadItem | null
  districtReceipt: UploadItem | null
  ejariReceipt: UploadItem | null
}

export interface Slot {
  value: string
  id: Id
  label: string
}

/** A day, and the slot on that day once one is chosen. */
export interface Appointment {
  day: string
  slot?: Slot
}

/** All that was entered. Days are texts such as 2024-03-05, and "" while none is chosen. */
export interface Draft {
  unit: UnitChoice | null
  representative: (Contact & { company: string }) | null
  people: People | null
  resident: (Resident & { residentialStatus: string; pobox: string }) | null
  resident2: (Resident & { isPrimaryContact: boolean }) | null
  vehicles: string[]
  emergency: (Contact & { residence: string }) | null
  documents: Receipts | null
  wantsMoveIn: boolean | null
  startDate: string
  endDate: string
  inspection: Appointment | null
  moveIn: Appointment | null
  sharesSlot: boolean
  proofs: UploadItem[]
  contracts: UploadItem[]
}

export const emptyDraft: Draft = {
  unit: null,
  representative: null,
  people: null,
  resident: null,
  resident2: null,
  vehicles: [],
  emergency: null,
  documents: null,
  wantsMoveIn: null,
  startDate: '',
  endDate: '',
  inspection: null,
  moveIn: null,
  sharesSlot: true,
  proofs: [],
  contracts: [],
}

/** What decides, beside the draft, what is asked for. */
export interface Situation {
  mode: Mode
  userType: WizardUserType
  /** The property manager inspects the unit before the move. */
  isManaged?: boolean
  isOwner?: boolean
  /** A tenant in Dubai has to show the registered contract. */
  needsContract?: boolean
  hasOneUnit?: boolean
}

/** Slots belong to their unit. */
export const withUnit = (draft: Draft, unit: UnitChoice): Partial<Draft> =>
  sameId(draft.unit?.id_unit, unit.id_unit)
    ? { unit }
    : { unit, wantsMoveIn: null, moveIn: null, inspection: null }

/** What is left of the end and of the move once the tenancy runs from this start to this end. */
export function withPeriod({ moveIn }: Draft, startDate: string, end: string): Partial<Draft> {
  const endDate = startDate > end ? '' : end
  const holdsMove = moveIn && moveIn.day >= startDate && (!endDate || moveIn.day <= endDate)
  return { startDate, endDate, moveIn: holdsMove ? moveIn : null }
}

interface Days {
  minDate: string
  maxDate?: string
}

const after = (day: string, count: number, unit: 'day' | 'year') => yearDayMonth(dayjs(day).add(count, unit))

/** The days that each calendar offers. `daysLeft` is how long the unit's contract still runs, today included. */
export function daysOf(draft: Draft, mode: Mode, today: string, daysLeft = 0) {
  const { startDate, endDate, inspection } = draft
  const firstEnd = startDate || today
  const lastDay = after(today, (daysLeft || 1) - 1, 'day')
  const isWithin = mode === 'within'
  return {
    start: { minDate: isWithin ? today : after(after(today, -1, 'year'), 1, 'day') },
    end: { minDate: firstEnd, maxDate: isWithin ? undefined : after(firstEnd, 1, 'year') },
    inspection: { minDate: today, maxDate: daysLeft > 0 ? lastDay : today },
    moveIn:
      mode === 'moveIn'
        ? { minDate: inspection?.day ?? today, maxDate: lastDay }
        : { minDate: startDate > today ? startDate : today, maxDate: endDate || undefined },
  } satisfies Record<string, Days>
}

/** A signed-in user shows an ID only as the owner of a unit that nobody inspects. */
export const asksForProofs = ({ mode, isOwner, isManaged }: Situation) =>
  mode !== 'moveIn' || Boolean(isOwner && !isManaged)

/** What the occupancy details still lack, in the words that stand under each field. */
export function occupancyFaults(draft: Draft, situation: Situation) {
  const { mode, isManaged } = situation
  const hasTenancy = mode !== 'moveIn'
  const needsSlot = mode === 'moveIn' || draft.moveIn || (mode === 'within' && draft.wantsMoveIn)
  return {
    startDate: hasTenancy && !draft.startDate && 'Please Enter Start Date',
    endDate: hasTenancy && !draft.endDate && 'Please Enter End Date',
    inspection: Boolean(isManaged) && !draft.inspection?.slot && 'Please Enter Inspection Date',
    moveIn: Boolean(needsSlot) && !draft.moveIn?.slot && 'Please Enter Selected Date',
    proofs: asksForProofs(situation) && draft.proofs.length === 0 && 'Please upload ID Proof.',
    contracts: hasTenancy && draft.contracts.length === 0 && 'Please upload tenancy contract.',
  }
}
