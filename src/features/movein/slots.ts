import { asIs, mapped, ofReply, record, requiredId, rows, text, type Id } from '@/core/shapes'
import type { Slot } from './draft'

export interface OfferedSlot extends Slot {
  isBooked?: boolean
}

const times = { slot_from: text, slot_end: text, booked_schedules: asIs }

function offer(
  slot: { slot_from: string; slot_end: string; booked_schedules: unknown },
  id: Id,
  valueOf: (from: string, to: string) => string,
): OfferedSlot {
  const [from, to] = [slot.slot_from.slice(0, 5), slot.slot_end.slice(0, 5)]
  return { id, value: valueOf(from, to), label: `${from} - ${to}`, isBooked: slot.booked_schedules != null }
}

export const LiftSlots = rows(
  mapped(record({ ...times, id_lift_schedule: requiredId }), (slot) =>
    offer(slot, slot.id_lift_schedule, (from, to) => `${from}_${to}`),
  ),
)

export const InspectionSlots = ofReply(
  rows(
    mapped(record({ ...times, id_ins_schedule: requiredId }), (slot) =>
      offer(slot, slot.id_ins_schedule, (from, to) => `${from}_${slot.id_ins_schedule}_${to}`),
    ),
  ),
)

/** For a day on which every slot is booked. */
export const noSlot: Slot = { value: 'N', id: '', label: 'No Time Slot' }

/** The half hours from 10:00 to 18:00, for a day of which the server lists none. It knows them as 19 to 34. */
export const fixedSlots = Array.from({ length: 16 }, (_, i): OfferedSlot => {
  const hour = 10 + Math.floor(i / 2)
  const label = i % 2 ? `${hour}:30 - ${i === 15 ? '18:00' : `${hour}:59`}` : `${hour}:00 - ${hour}:29`
  return { id: `${19 + i}`, value: label, label }
})

/** Nobody begins to move in before 10:00, or at 18:00 and later. */
export function isInMovingHours({ value }: Slot) {
  const hour = parseInt(value, 10)
  return value === noSlot.value || (hour >= 10 && hour <= 17)
}
