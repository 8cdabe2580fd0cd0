import { getTodaysDate, yearDayMonth } from '@/core/dates'
import { sameId, type UnitRecord } from '@/core/records'
import type { Announcement, Contracts, Lateness, Managed } from './answers'

type Steps = Record<string, unknown>

/** What decides over the prompts. An answer that is still on its way is undefined. */
export interface Facts {
  /** The steps that the sign-in told of: 0 is still to be done. */
  steps: Steps
  /** The chosen ones. */
  units: UnitRecord[]
  managed?: Managed
  /** Whether it is known who rents them: a tenant renews in another place than the owner. */
  isOccupancyKnown: boolean
  lateMoveOut?: Lateness
  /** The question about a late move-out got an empty answer. */
  isLatenessBlank?: boolean
  announcements?: Announcement[]
  contracts?: Contracts
}

/** Everything there is to ask about, or undefined while that is not known. */
type Condition<About> = (facts: Facts) => About[] | undefined

/** The steps are a text in the user's record, and it may be missing or broken. */
export function stepsOf(update_profile: unknown): Steps {
  try {
    const steps: unknown = typeof update_profile === 'string' ? JSON.parse(update_profile) : update_profile
    return typeof steps === 'object' ? { ...steps } : {}
  } catch {
    return {}
  }
}

const once = (isDue: boolean) => (isDue ? [{}] : [])

/** Whoever still has to choose a new password is asked little else. */
const mustSetPassword = ({ steps }: Facts) => steps.password === 0

const wanted = ({ managed }: Facts, unit: UnitRecord) => managed?.get(String(unit.id_property))

export const termsToAccept: Condition<object> = ({ steps }) => once(!('tnc' in steps) || steps.tnc === 0)

/** One unit at most: the last that asks. */
export const unitToRenew: Condition<UnitRecord> = (facts) => {
  if (mustSetPassword(facts)) return []
  if (!facts.managed) return undefined
  const due = facts.units.filter((unit) => wanted(facts, unit)?.show_renewal_popup).slice(-1)
  return due.length && !facts.isOccupancyKnown ? undefined : due
}

export const moveInToComplete: Condition<object> = (facts) => {
  const { steps, units, managed } = facts
  if (steps.do_movein === 0) return once(true)
  if (mustSetPassword(facts)) return []
  const asks = (unit: UnitRecord) =>
    wanted(facts, unit)?.disable_moveout && !wanted(facts, unit)?.show_renewal_popup
  return managed && once(units.some(asks))
}

const isLate = 57

export const lateMoveOut: Condition<Lateness> = ({ lateMoveOut: late }) =>
  late && (sameId(late.status, isLate) ? [late] : [])

export const blankLateness: Condition<object> = ({ isLatenessBlank = false }) => once(isLatenessBlank)

/** Whatever was answered today waits until tomorrow. */
export const newAnnouncements: Condition<Announcement> = (facts) =>
  mustSetPassword(facts)
    ? []
    : facts.announcements?.filter((one) => yearDayMonth(one.last_clicked_date_time) !== getTodaysDate())

/** A unit whose tenancy runs out, and the days until then: below 0 it has. */
export interface EndingTenancy {
  unit: UnitRecord
  days?: number
}

export const endingTenancies: Condition<EndingTenancy> = ({ contracts, units }) => {
  if (!contracts) return undefined
  const { status, data, unit_data, tenantexpirydays: days } = contracts
  if (status !== 'success' || !data.tenantexpiry) return []
  const ending = unit_data.filter(({ tenantexpiry }) => tenantexpiry)
  return units
    .filter(({ id_property }) => ending.some(({ id_unit }) => sameId(id_unit, id_property)))
    .map((unit) => ({ unit, days }))
}
