import type { UserRecord } from '@/core/records'
import { amount, mapped, ofReply, part, rows, text, within } from '@/core/shapes'
import {
  documentValid,
  getExpiryDate,
  getPropUser,
  isPropertyOccupited,
  moveInData,
  moveinExists,
} from '@/server/actions/moving'
import type { UnitChoice } from '@/flows/place/UnitDetailsModal'
import { reloadAll, restartAll, useLoad } from '@/ui/hooks/useLoad'
import type { Contact } from './draft'

const Check = part({ manage_pm: text, is_tenant: text, is_occupant: text, holidays: rows(text) })

/** A user's record as the resident whom a form names. */
export const AsContact = mapped(
  part({ first_name: text, username: text, phone: text }),
  ({ first_name, username, phone }): Contact => ({ name: first_name, email: username, phone }),
)

/** What the server knows of a signed-in user and the unit chosen. Without a unit nothing is asked. */
export function useUnitChecks({ id_user, id_role }: UserRecord, unit: UnitChoice | null) {
  const { id_unit, id_community } = unit ?? {}
  const check = useLoad(moveInData, unit && { id_user, id_role, id_community }, Check)
  const occupied = useLoad(isPropertyOccupited, unit && { id_unit })
  const expiry = useLoad(getExpiryDate, unit && { id_unit }, within('days', amount))
  const existing = useLoad(
    moveinExists,
    unit && { id_user, id_unit, id_community },
    ofReply(within('status', text)),
  )
  const receipts = useLoad(documentValid, unit && { community_id: id_community }, ofReply(within('rc', text)))
  const holder = useLoad(getPropUser, occupied.reply ? { id_unit, id_user } : null, AsContact)

  const { manage_pm, is_tenant, is_occupant, holidays } = check.data ?? {}
  const lost = [check, expiry].filter(({ lost, loading }) => lost && !loading)
  return {
    manage_pm,
    isManaged: manage_pm === 'Y' && (is_tenant === 'Y' || (is_tenant === 'N' && is_occupant === 'N')),
    holidays,
    daysLeft: expiry.data,
    hasRequest: existing.data === 'fail',
    hasCooling: receipts.data === '1',
    /** The person whom the unit is held for, where the server names one. */
    holder: holder.data?.name ? holder.data : undefined,
    /** Until then it is not known whether an inspection is needed. */
    isChecking: check.loading,
    /** A unit that is chosen again is asked about again. */
    restart: () => restartAll([check, occupied, expiry, existing, receipts]),
    /** There when an answer that decides the days and the inspection has not come. */
    retry: lost.length > 0 ? () => reloadAll(lost) : undefined,
  }
}
