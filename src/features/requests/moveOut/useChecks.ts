import { sameId, type UnitRecord, type UserRecord } from '@/core/records'
import { amount, asIs, mapped, part, read, record, rows, text, within } from '@/core/shapes'
import {
  checkUnits,
  checkUserMovein,
  getAdditinalDaysAmount,
  getAvailableSlots,
  getAvailableSlotsMove,
  getMoveInTimeSlot,
  getMoveoutExpiry,
  isAmtPending,
  moveInStatus,
  moveoutDisabled,
  moveoutDisabledWeekNumber,
} from '@/server/actions/moving'
import { reloadAll, restartAll, useLoad } from '@/ui/hooks/useLoad'
import { LiftChoices, MoveWindow, type Entries } from './rules'

/** The weekdays on which a building is closed. */
const ClosedWeekdays = mapped(rows(within('days', amount)), (all) =>
  all.flatMap((days) => (days === undefined ? [] : [{ days }])),
)

const Overstay = record({
  additional_fee: amount,
  confirm_msg: text,
  msg: part({ title_msg: text, note_msg: text, confirm_msg: text }),
})

/** All that the server says about moving out of this unit on these days. Nothing of it outlasts its unit or its day. */
export function useChecks(user: UserRecord, unit: UnitRecord | undefined, { furnitureDate, date }: Entries) {
  const { id_user, id_role } = user
  const { id_property: id_unit, id_precinct } = unit ?? {}

  useLoad(checkUserMovein, { id_user })
  // The blank belongs to the field's name.
  const expiry = useLoad(getMoveoutExpiry, unit ? { id_unit, 'id_role ': id_role } : null, MoveWindow)
  const occupancy = useLoad(checkUnits, unit ? { srv_id_unit: id_unit, requestor: id_user } : null)
  const building = useLoad(moveoutDisabled, unit ? { id_unit } : null, asIs)
  const status = useLoad(moveInStatus, unit ? { id_unit, id_user } : null)

  const mayOwe = occupancy.reply && !sameId(occupancy.reply.data, 0)
  const debt = useLoad(isAmtPending, mayOwe ? { id_unit, requestor: id_user, moveout: 'Y' } : null, amount)
  const weekdays = useLoad(
    moveoutDisabledWeekNumber,
    building.data ? { id_building: building.data } : null,
    ClosedWeekdays,
  )

  // An answer that never came leaves the ordinary form, for today.
  const window = expiry.reply && (expiry.data ?? read(MoveWindow, {}))
  const slotsOn = (chosen: string) =>
    chosen ? { id_precinct, date: chosen, id_unit, is_pm: window?.pm === 'Y' ? 1 : 0 } : null
  const furnitureDay = useLoad(getMoveInTimeSlot, furnitureDate ? { id_unit, date: furnitureDate } : null)
  const furnitureSlots = useLoad(getAvailableSlots, slotsOn(furnitureDate), LiftChoices)
  const day = useLoad(getMoveInTimeSlot, date ? { id_unit, date } : null)
  const slots = useLoad(getAvailableSlotsMove, slotsOn(date), LiftChoices)
  const overstay = useLoad(
    getAdditinalDaysAmount,
    date ? { id_precinct, date, id_user, id_unit } : null,
    Overstay,
  )

  const opening = [expiry, building, weekdays]
  const lost = opening.filter((load) => load.lost && !load.loading)
  return {
    window,
    /** It is not known yet which days can be chosen. */
    isOpening: opening.some(({ loading }) => loading),
    /** There while something about the unit did not arrive. */
    askAgain: lost.length ? () => reloadAll(lost) : undefined,
    /** What each choice asks, also when it is made again. */
    askAbout: {
      unit: () => restartAll([status, occupancy]),
      furnitureDate: () => restartAll([furnitureDay, furnitureSlots]),
      date: () => restartAll([day, slots, overstay]),
    },
    /** "0" is the server's word for an account that is not settled. */
    owes: debt.data === 0,
    closedWeekdays: weekdays.data,
    furnitureSlots,
    slots,
    overstay,
  }
}
