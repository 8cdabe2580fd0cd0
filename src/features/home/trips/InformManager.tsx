/*
 * Joins what a new trip's notice needs, namely the planned times, the units on offer and the
 * stored contact, and leaves the form and the sending to `NoticeForm`. The contact may arrive
 * after the form is drawn.
 */
import type { UnitRecord } from '@/core/records'
import { read } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { useHomes } from '@/flows/place/place'
import { addHoliday, getEmgDetails } from '@/server/actions/home'
import { useLoad } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { useParams } from '@/ui/navigation/useParams'
import { PlannedTrip, StoredContact } from './answers'
import { unitsBeside } from './notice'
import { NoticeForm } from './NoticeForm'

/** Sends a new trip, with the contact of the last one unless the user names another. */
export default function InformManager() {
  const selection = useKeptSelection()
  // The sheet passes the units it was opened with; the kept selection serves only when the screen
  // is opened without them.
  const { data, units = selection.units } = useParams<{ data: unknown; units: UnitRecord[] }>()
  const id_user = useAppState(({ user }) => user.data.id_user)
  const homes = useHomes()
  const { data: stored } = useLoad(getEmgDetails, { id_user }, StoredContact)
  // A contact whose values are all empty is dropped. `NoticeForm` shows faults for each name found
  // in `known`, so blanks passed on would mark fields that nobody has touched.
  const contact = stored && Object.values(stored).some(Boolean) ? stored : undefined
  return (
    <NoticeForm
      trip="new"
      times={read(PlannedTrip, data)}
      units={unitsBeside(units, homes.units)}
      known={{ ...contact, unitId: units.length === 1 ? String(units[0]!.id_property) : '' }}
      send={addHoliday}
    />
  )
}
