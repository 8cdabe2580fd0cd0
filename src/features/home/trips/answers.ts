import { id, mapped, part, record, requiredId, rows, text, type Read } from '@/core/shapes'

/** An Emirates ID is written in groups, and kept without what stands between them. */
export const bareId = (written: string) => written.replace(/\W/g, '')
const emiratesId = mapped(text, bareId)

const Trip = record({ id: requiredId, start_date: text, end_date: text, status: text })
export type Trip = Read<typeof Trip>
export const Trips = rows(Trip)

export const tripStatus = { open: '57', cancelled: '67' }

const details = {
  id,
  id_unit: id,
  id_precinct: id,
  id_community: id,
  unit_name: text,
  start_date: text,
  start_time: text,
  end_date: text,
  end_time: text,
  emergency_name: text,
  emergency_email: text,
  emergency_mobile: text,
  emergency_emirate_id: emiratesId,
  comments: text,
}
export const TripDetails = record(details)
export type TripDetails = Read<typeof TripDetails>

/** What the sheet hands to the screen that sends a new trip, and to the one that sends a postponed one. */
export const PlannedTrip = part({
  visitor_expected_date: text,
  visitor_expected_time: text,
  visitor_expected_last_date: text,
  visitor_end_time: text,
})
export const PostponedTrip = part({ ...details, postponeStartDate: text, postponeEndDate: text })

/** Whom the user named last time. */
export const StoredContact = mapped(
  record({ emg_name: text, emg_email: text, emg_mobile: text, emg_emirate_id: emiratesId }),
  (held) => ({
    name: held.emg_name,
    email: held.emg_email,
    mobile: held.emg_mobile,
    emirite: held.emg_emirate_id,
  }),
)
