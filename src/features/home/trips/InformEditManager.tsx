import { read } from '@/core/shapes'
import { useHomes } from '@/flows/place/place'
import { updateHoliday } from '@/server/actions/home'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { useParams } from '@/ui/navigation/useParams'
import { PostponedTrip } from './answers'
import { unitOf, unitsBeside } from './notice'
import { NoticeForm } from './NoticeForm'

/** Sends the new days of a trip. It stays with its own unit, whichever is chosen on the dashboard. */
export default function InformEditManager() {
  const trip = read(PostponedTrip, useParams<{ data: unknown }>().data)
  const selection = useKeptSelection()
  const homes = useHomes()
  const own = unitOf(trip, homes.units)
  // Where the trip names no unit, nobody but the user knows which it was.
  const offered = own ? unitsBeside(selection.units, homes.units) : homes.units
  const preset = own ?? (offered.length === 1 ? offered[0] : undefined)
  return (
    <NoticeForm
      trip="postponed"
      times={{
        visitor_expected_date: trip.postponeStartDate,
        visitor_expected_time: trip.start_time,
        visitor_expected_last_date: trip.postponeEndDate,
        visitor_end_time: trip.end_time,
      }}
      units={own && !offered.includes(own) ? [own, ...offered] : offered}
      known={{
        unitId: String(preset?.id_property ?? ''),
        name: trip.emergency_name,
        email: trip.emergency_email,
        mobile: trip.emergency_mobile,
        emirite: trip.emergency_emirate_id,
        notes: trip.comments,
      }}
      send={(body) => updateHoliday({ id_holiday: trip.id ?? '', ...body })}
    />
  )
}
