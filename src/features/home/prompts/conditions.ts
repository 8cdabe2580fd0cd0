import { getTodaysDate, yearDayMonth } from '@/core/dates'
import { isPresent, rowsOf, sameId, type Fields, type UnitRecord, type Value } from '@/core/records'

/** What decides over the prompts. An answer that is still on its way is undefined. */
export interface Facts {
  /** The steps that the sign-in told of: 0 is still to be done. */
  steps: Fields
  /** The chosen ones. */
  units: UnitRecord[]
  /** What the property managers ask for, by unit. */
  managed?: Fields
  lateMoveOut?: Fields
  announcements?: Value[]
  contracts?: Fields
}

/** Everything there is to ask about, or undefined while that is not known. */
type Condition<About> = (facts: Facts) => About[] | undefined

/** The steps are a text in the user's record, and it may be missing or broken. */
export function stepsOf(update_profile?: string | null): Fields {
  try {
    return { ...JSON.parse(update_profile || '{}') }
  } catch {
    return {}
  }
}

const once = (isDue: boolean) => (isDue ? [{}] : [])

/** Whoever still has to choose a new password is asked little else. */
const mustSetPassword = ({ steps }: Facts) => steps.password === 0

const wants = (managed: Fields, unit: UnitRecord, what: string) => managed[unit.id_property]?.[what] === 'Y'

export const termsToAccept: Condition<object> = ({ steps }) => once(!('tnc' in steps) || steps.tnc === 0)

/** One unit at most: the last that asks. */
export const unitToRenew: Condition<UnitRecord> = (facts) =>
  mustSetPassword(facts)
    ? []
    : facts.managed &&
      facts.units.filter((unit) => wants(facts.managed!, unit, 'show_renewal_popup')).slice(-1)

export const moveInToComplete: Condition<object> = (facts) => {
  const { steps, units, managed } = facts
  if (steps.do_movein === 0) return once(true)
  if (mustSetPassword(facts)) return []
  const asks = (unit: UnitRecord) =>
    wants(managed!, unit, 'disable_moveout') && !wants(managed!, unit, 'show_renewal_popup')
  return managed && once(units.some(asks))
}

const isLate = 57

export const lateMoveOut: Condition<Fields> = ({ lateMoveOut: late }) =>
  late && (sameId(late.status, isLate) ? [late] : [])

/** Whatever was answered today waits until tomorrow. */
export const newAnnouncements: Condition<Value> = (facts) =>
  mustSetPassword(facts)
    ? []
    : facts.announcements?.filter((one) => yearDayMonth(one.last_clicked_date_time) !== getTodaysDate())

/** A unit whose tenancy runs out, and the days until then: below 0 it has. */
export interface EndingTenancy {
  unit: UnitRecord
  days?: Value
}

export const endingTenancies: Condition<EndingTenancy> = ({ contracts, units }) => {
  if (!contracts) return undefined
  const { status, data, unit_data, tenantexpirydays: days } = contracts
  if (status !== 'success' || !isPresent(data?.tenantexpiry)) return []
  const ending = rowsOf(unit_data).filter(({ tenantexpiry }) => isPresent(tenantexpiry))
  return units
    .filter(({ id_property }) => ending.some(({ id_unit }) => sameId(id_unit, id_property)))
    .map((unit) => ({ unit, days }))
}
