/*
 * Books a time for a delivery or disposal under one of two schemes: slots of the lift, or plain
 * half hours. The unit and date together load the times of that day, and the answer decides which
 * of the two rows appears; if neither applies, the form is not ready to send. The body builder
 * chooses its scheme from the ticked slots, not from the loaded answer. Changing the unit or the
 * date therefore has to clear both time fields, or a slot of another day could be sent.
 */
import { dayjs, getTodaysDate, yearDayMonth } from '@/core/dates'
import { sameId, type ServerReply, type UnitRecord, type UserRecord } from '@/core/records'
import { amount, mapped, record, requiredId, rows, text } from '@/core/shapes'
import { useUnitChoice } from '@/flows/place/useUnitChoice'
import { RequestForm } from '@/flows/request/RequestForm'
import { getTimeSlotD, myServiceRequestAction } from '@/server/actions/services'
import { isFailure } from '@/server/request'
import { isRefusal, objectionOf } from '@/server/words'
import { CustomText } from '@/ui/CustomText'
import { mobileRow, mustGive, optionsOf } from '@/ui/forms/commonRows'
import { ErrorText } from '@/ui/forms/ErrorText'
import { useForm, type FormValues } from '@/ui/hooks/useForm'
import { useLoad } from '@/ui/hooks/useLoad'
import { Loaded } from '@/ui/Loaded'
import { Loader } from '@/ui/Loader'
import { askerOf, clock } from './fields'
import { LiftSlotPicker } from './LiftSlotPicker'
import { noTicks } from './TickList'

/**
 * Gives a slot the form that the tick list works with. A slot from '09:00' to '10:00' is titled
 * "09:00 - 10:00", and the server's partial message travels along as its warning.
 */
const LiftSlot = mapped(
  record({ id_lift_schedule: requiredId, slot_from: text, slot_end: text, partial_message: text }),
  (slot) => ({
    id: slot.id_lift_schedule,
    title: `${slot.slot_from} - ${slot.slot_end}`,
    warning: slot.partial_message,
  }),
)
/** 1 where the day is booked by the lift's slots, 0 where any half hour will do. */
const Times = record({ time_slot_bit: amount, slots: rows(LiftSlot) })

/** One community takes deliveries during office hours only. */
export function halfHoursOf(unit?: UnitRecord) {
  // The pair is in whole hours, with the second one being the end of the last half hour: [9, 18]
  // makes 18 entries and [1, 24] makes 46.
  const [opens, closes] = sameId(unit?.id_community, 34) ? [9, 18] : [1, 24]
  return Array.from({ length: (closes - opens) * 2 }, (_, i) => {
    // Counts in minutes from midnight: with an opening at 9, entry 1 starts at 9 * 60 + 30 = 570
    // and ends at 600.
    const start = opens * 60 + i * 30
    // The hyphen is also the mark at which `deliveryBody` splits the chosen text into start and
    // end, so the separator here and the split there have to change together.
    return `${clock(start)} - ${clock(start + 30)}`
  })
}

/**
 * The counter starts at 1, which is also the lowest value its row allows. The unit is left out
 * because its starting value comes from a hook.
 */
const blank = {
  name: {},
  mobile: {},
  type: {},
  items: { value: 1 },
  date: {},
  slots: noTicks,
  halfHour: {},
  description: {},
}

/**
 * Expects at most one scheme to be filled in. If slots and a half hour were both present, the
 * slots would win and the half hour would be dropped.
 */
export function deliveryBody(delivery: FormValues<typeof blank>, unit: UnitRecord, user: UserRecord) {
  const byLift = delivery.slots.length > 0
  // The server is used to the blanks around the hyphen.
  const [start_time, end_time] = delivery.halfHour.split('-')
  // `id_lift_booking` and the start and end times never go out together, and `time_slot_bit`
  // follows the same test, so the flag and the fields agree.
  return {
    ...askerOf(unit, user),
    req_type: 'delivery_request',
    move_type: delivery.type,
    name1: delivery.name,
    contact1: delivery.mobile,
    comments: delivery.description,
    time_slot_bit: byLift ? 1 : 0,
    disposal_date: delivery.date,
    number_of_items: delivery.items,
    ...(byLift ? { id_lift_booking: delivery.slots } : { start_time, end_time }),
  }
}

/** A no without a reason is about the slot; a server that broke down has said nothing of it. */
const refused = (reply: ServerReply) => ({
  message: objectionOf(reply) ?? (isRefusal(reply) && !isFailure(reply) ? 'Slot already booked!' : undefined),
})

/**
 * Empties the fields of both schemes at once, because a new day may be booked under the other one.
 */
const noTime = { slots: [], halfHour: '' }
const noSlots = (
  <ErrorText style={{ marginBottom: 12 }}>
    No timeslots available for selected date, please select another date
  </ErrorText>
)

/** Books the time at which something is brought into a unit, or taken out of it. */
export default function DeliveryDisposalRequest() {
  const units = useUnitChoice()
  const form = useForm({ unit: units.start, ...blank })
  const { date } = form.values
  const unit = units.find(form.values.unit)
  // Asks only once both unit and date are known. The `id_unit` sent here is the unit's
  // `id_property`.
  const times = useLoad(
    getTimeSlotD,
    unit && date ? { id_unit: unit.id_property, date, type: 'deliverydisposal' } : null,
    Times,
  )
  // While there is no answer the flag is undefined and the slots are an empty list, so neither
  // scheme applies and both time rows stay hidden.
  const { time_slot_bit, slots = [] } = times.data ?? {}
  // A day booked by the lift also needs at least one slot. A flag of 1 with an empty list makes
  // `byLift` and `byClock` both false, which shows the message about another date and keeps the
  // form from being ready.
  const byLift = time_slot_bit === 1 && slots.length > 0
  const byClock = time_slot_bit === 0

  return (
    <RequestForm
      title="Delivery/Disposal Request"
      form={form}
      fields={{
        unit: { ...units.row, movesOn: true, also: () => ({ date: '', ...noTime }) },
        name: {
          kind: 'text',
          label: 'Contact Person Name',
          rules: { isRequired: true, isName: true, minLengthLetter: 3 },
        },
        mobile: mobileRow('Contact Person Number'),
        type: {
          kind: 'radio',
          label: 'Type of Request',
          inRow: true,
          options: [
            { value: 'DELIVERY', title: 'Delivery' },
            { value: 'DISPOSAL', title: 'Disposal' },
          ],
          ...mustGive,
        },
        items: {
          kind: 'counter',
          label: 'Number of Items',
          asterisk: true,
          min: 1,
          below: (
            <CustomText look="subTitle" style={{ marginTop: -24, marginBottom: 12, alignSelf: 'flex-start' }}>
              (minimum quantity 1)
            </CustomText>
          ),
        },
        date: {
          kind: 'date',
          label: 'Delivery/Disposal Date',
          ...mustGive,
          disabled: !unit,
          minDate: getTodaysDate(),
          maxDate: yearDayMonth(dayjs().add(6, 'month')),
          // A new date clears the chosen times only, whereas a new unit clears the date as well.
          also: () => noTime,
          onChoice: times.restart,
          below: (
            <Loaded load={times} waiting={<Loader height={66} />} refused={noSlots}>
              {() => !byLift && !byClock && noSlots}
            </Loaded>
          ),
        },
        slots: byLift && {
          ...mustGive,
          // Offers the same slots that `byLift` was decided on, so the list is never empty when
          // this row is shown.
          show: (given) => <LiftSlotPicker {...given} label="Time Slot" asterisk options={slots} />,
        },
        halfHour: byClock && {
          kind: 'choice',
          label: 'Preferred Time Slot for Booking',
          options: optionsOf(halfHoursOf(unit)),
          ...mustGive,
        },
        description: { kind: 'text', label: 'Items Description (Max. 2000 Character)', multiline: true },
      }}
      isReady={byLift || byClock}
      sendsFrom="description"
      send={myServiceRequestAction}
      body={(delivery, _, user) => deliveryBody(delivery, unit!, user)}
      accepted="Service request is submitted"
      refused={refused}
    />
  )
}
