import { sameId, type UnitRecord } from '@/core/records'
import type { Id, Read } from '@/core/shapes'
import { idsOf } from '@/flows/place/place'
import type { PlannedTrip, TripDetails } from './answers'

/** What the user tells the manager beside the days and times. */
export interface Notice {
  unitId: string
  name: string
  email: string
  mobile: string
  emirite: string
  notes: string
}

export const noNotice: Notice = { unitId: '', name: '', email: '', mobile: '', emirite: '', notes: '' }

/** The units that a trip can be told for: all the user's own in the precincts of those chosen now. */
export const unitsBeside = (chosen: readonly UnitRecord[], all: readonly UnitRecord[]) =>
  all.filter((unit) => chosen.some(({ id_precinct }) => sameId(id_precinct, unit.id_precinct)))

/** The unit that a trip names, also one that the user no longer holds. */
export function unitOf(trip: TripDetails, all: readonly UnitRecord[]): UnitRecord | undefined {
  const { id_unit, id_precinct = '', id_community = '', unit_name } = trip
  if (!id_unit || sameId(id_unit, 0)) return undefined
  return (
    all.find(({ id_property }) => sameId(id_property, id_unit)) ?? {
      id_property: id_unit,
      id_precinct,
      id_community,
      unit_name: unit_name || String(id_unit),
    }
  )
}

export const bodyOf = (
  id_user: Id | null,
  unit: UnitRecord | undefined,
  times: Read<typeof PlannedTrip>,
  notice: Notice,
) => ({
  id_user,
  ...idsOf(unit),
  ...times,
  emg_name: notice.name,
  emg_mobile: notice.mobile,
  emg_email: notice.email,
  emg_emirate_id: notice.emirite,
  comment: notice.notes,
})
