/*
 * Offers the goods lift of a unit's tower in two-hour slots and remembers which are taken, for as
 * long as the object from `createLifts` lives. `book` checks nothing itself, so ask `areFree`
 * first.
 */
import type { Town } from './town.ts'

const hours = [8, 10, 12, 14, 16]
const clock = (hour: number) => `${`${hour}`.padStart(2, '0')}:00:00`

/** The goods lifts of the towers, which those who move out share with deliveries. Villas have none. */
export function createLifts(town: Town) {
  // Each key is the date, a space and the slot id, such as '128' for precinct 12 at 8 o'clock.
  // Dates must be spelt alike when booking and asking.
  const booked = new Set<string>()

  const slotsOf = (id_unit: string, date: string) => {
    const unit = town.units.find((one) => one.id_property === id_unit)
    const tower = town.precincts.find((one) => one.id_precinct === unit?.id_precinct && one.is_villa === 'N')
    if (!tower) return []
    return hours.map((hour) => {
      const id_lift_schedule = `${tower.id_precinct}${hour}`
      // At noon the cleaners have it.
      const isBooked = hour === 12 || booked.has(`${date} ${id_lift_schedule}`)
      return {
        id_lift_schedule,
        slot_from: clock(hour),
        slot_end: clock(hour + 2),
        booked_schedules: isBooked ? '1' : null,
      }
    })
  }

  return {
    slotsOf,
    // An empty list counts as free; an unknown id does not.
    areFree: (id_unit: string, date: string, ids: string[]) =>
      ids.every((id) =>
        slotsOf(id_unit, date).some((one) => one.id_lift_schedule === id && !one.booked_schedules),
      ),
    book: (date: string, ids: string[]) => ids.forEach((id) => booked.add(`${date} ${id}`)),
  }
}

export type Lifts = ReturnType<typeof createLifts>
