/*
 * Describes the delivery form: what it needs, when it refuses, what it records and what happens
 * once it is filed. Its parts share the lifts passed in: refuses asks whether the chosen slots are
 * free, record turns their ids into times, filed books them, and the route offers what is left.
 */
import type { Form } from '../form.ts'
import type { Lifts } from '../lifts.ts'
import { residentOf } from '../town.ts'
import type { Town } from '../town.ts'

/** Deliveries and disposals: by the lift's slots in a tower, at any half hour at a villa. */
export const deliveryForm = (town: Town, lifts: Lifts): Form => ({
  service: '32',
  needs: ['move_type', 'name1', 'contact1', 'disposal_date', 'number_of_items'],
  // Gives the first message that applies, or false. Either a lift slot or a start time will do.
  refuses: ({ text, list }) =>
    (!list('id_lift_booking').length && !text('start_time') && 'Please select a time slot') ||
    (!lifts.areFree(text('id_unit'), text('disposal_date'), list('id_lift_booking')) &&
      'Slot already booked!'),
  record: ({ move_type, number_of_items, disposal_date }, { text, list }) => {
    // With an unknown resident the fallback leaves the three fields undefined instead of failing.
    const { first_name, phone, email } = residentOf(town, text('id_user')) ?? {}
    return {
      first_name,
      phone,
      email,
      move_type_name: move_type,
      DeterminationCount: number_of_items,
      confirm_move_in_date: disposal_date,
      lift_time: lifts
        .slotsOf(text('id_unit'), text('disposal_date'))
        .filter((slot) => list('id_lift_booking').includes(slot.id_lift_schedule))
        .map((slot) => `${slot.slot_from} - ${slot.slot_end}`)
        .join(', '),
    }
  },
  filed: (_, { text, list }) => void lifts.book(text('disposal_date'), list('id_lift_booking')),

  routes: {
    '/ServiceRequest/getAvailableSlots': ({ text }) => {
      const slots = lifts.slotsOf(text('id_unit'), text('date'))
      // The flag looks at all slots, before the booked ones are dropped. A day with slots that are
      // all taken gives 1 with an empty list, while a unit without slots gives 0.
      return {
        time_slot_bit: slots.length ? 1 : 0,
        slots: slots
          .filter((slot) => !slot.booked_schedules)
          .map((slot) => ({
            ...slot,
            lift: 'Goods lift',
            partial_message: slot.slot_from.startsWith('16')
              ? 'Shared with a neighbour for the first 30 minutes'
              : '',
          })),
      }
    },
  },
})
