/*
 * Lets the user choose a day and then a time slot, for the move or for the inspection. Two thin
 * pickers supply the days, the slot sheet and the way to write the draft; `AppointmentPicker` runs
 * the two steps for both. The chosen day is written to the draft at once and comes back through
 * `value`, which the slot step needs before it can show. The picker itself remembers only which
 * step it is on.
 */
import { useState, type ComponentType } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { getTodaysDate } from '@/core/dates'
import { sameId } from '@/core/records'
import { getInpectionTimeSlot, getMoveInTimeSlot } from '@/server/actions/moving'
import type { UnitChoice } from '@/flows/place/UnitDetailsModal'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { DateSheet } from '@/ui/calendar/DateSheet'
import type { MarkedCalendarProps } from '@/ui/calendar/MarkedCalendar'
import { NoData } from '@/ui/cards/NoData'
import { showAlert } from '@/ui/dialogs/showAlert'
import { RadioRow } from '@/ui/forms/RadioRow'
import { useLoad } from '@/ui/hooks/useLoad'
import { Loader } from '@/ui/Loader'
import { Sheet } from '@/ui/sheets/Sheet'
import { TryAgain } from '@/ui/TryAgain'
import { daysOf, type Appointment, type Draft, type Situation, type Slot } from '../draft'
import { fixedSlots, InspectionSlots, isInMovingHours, LiftSlots, noSlot, type OfferedSlot } from '../slots'

/** What days and slots are chosen in. */
export interface Schedule {
  /**
   * The pickers keep no copy of the draft. They read it here and hand back only the changed parts
   * through `change`.
   */
  draft: Draft
  change: (news: Partial<Draft>) => void
  situation: Situation
  /**
   * How long the contract still runs, today included: with 10 days left on 2024-03-05, the last
   * inspection day is 2024-03-14. Left out, it counts as 0 in `daysOf`, but does not set the
   * calendar's `hideStartDateIfMaxDateEmpty`.
   */
  daysLeft?: number
  holidays?: string[]
}

export type PickerProps = Schedule & { onClose: () => void }

const outsideHours = {
  title: 'Invalid Time Slot Selected',
  message: 'Please select time slot between\n10:00 - 18:00',
}

/**
 * Writing any day also sets `wantsMoveIn`, so the draft cannot hold a chosen move together with an
 * earlier "no".
 */
export function MoveInPicker({ draft, change, situation: { mode }, daysLeft, onClose }: PickerProps) {
  const accepts = (slot: Slot) => {
    // A move within the community may take any slot; the other modes are held to the moving hours.
    const isFine = mode === 'within' || isInMovingHours(slot)
    if (!isFine) void showAlert(outsideHours)
    return isFine
  }
  return (
    <AppointmentPicker
      unit={draft.unit}
      value={draft.moveIn}
      onChange={(moveIn) => change({ moveIn, wantsMoveIn: true })}
      days={daysOf(draft, mode, getTodaysDate(), daysLeft).moveIn}
      Slots={MoveInTime}
      accepts={accepts}
      onClose={onClose}
    />
  )
}

/**
 * Another inspection day clears the move, since the inspection may then fall after it. Choosing a
 * slot on the day already held leaves the move alone. The mode given to `daysOf` is fixed because
 * the inspection days do not depend on it.
 */
export function InspectionPicker({ draft, change, daysLeft, holidays, onClose }: PickerProps) {
  return (
    <AppointmentPicker
      unit={draft.unit}
      value={draft.inspection}
      // The move follows on the inspection.
      onChange={(inspection) =>
        change({ inspection, ...(inspection.day !== draft.inspection?.day && { moveIn: null }) })
      }
      days={{
        ...daysOf(draft, 'moveIn', getTodaysDate(), daysLeft).inspection,
        blocked: holidays,
        hideStartDateIfMaxDateEmpty: daysLeft !== undefined && daysLeft <= 0,
      }}
      Slots={InspectedTimeSlot}
      onClose={onClose}
    />
  )
}

/**
 * Extends `Appointment` so that the picker can spread its value straight into the sheet. The unit
 * cannot be null here, as the slot step is not reached without one.
 */
interface SlotsProps extends Appointment {
  unit: UnitChoice
  onSelectTime: (slot: Slot) => void
  onOtherDay: () => void
  onClose: () => void
}

interface AppointmentPickerProps {
  unit: UnitChoice | null
  value: Appointment | null
  onChange: (appointment: Appointment) => void
  days: MarkedCalendarProps
  Slots: ComponentType<SlotsProps>
  /**
   * May refuse a slot before it is written. Without it every slot is taken.
   */
  accepts?: (slot: Slot) => boolean
  onClose: () => void
}

/** Asks for a day, then for a slot on it. */
function AppointmentPicker({ unit, value, onChange, days, Slots, accepts, onClose }: AppointmentPickerProps) {
  // Opens on the calendar even when an appointment exists, so the day can be changed as well as
  // the slot.
  const [asking, setAsking] = useState<'day' | 'slot'>('day')

  const pickDay = (day: string) => {
    // Slots are loaded for a unit, so without one the picker closes and nothing is written.
    if (!unit) {
      onClose()
      return void showAlert({ title: 'Unit is not selected', message: 'Please select unit to continue' })
    }
    // A new day is written without a slot, which drops the one from the old day. Tapping the same
    // day again writes nothing and so keeps its slot.
    if (day !== value?.day) onChange({ day })
    setAsking('slot')
  }
  // Besides the step, this checks that there is a unit and a value, which the code below relies
  // on.
  if (asking === 'day' || !unit || !value)
    return (
      <DateSheet
        {...days}
        isVisible
        title="Select Date"
        calenderStartDate={value?.day ?? days.minDate}
        onPick={pickDay}
        onClose={onClose}
      />
    )

  const pickSlot = (slot: Slot) => {
    // A refused slot leaves both the draft and the sheet as they are, so another can be tapped.
    if (accepts && !accepts(slot)) return
    onChange({ day: value.day, slot })
    onClose()
  }
  return (
    <Slots
      {...value}
      unit={unit}
      onSelectTime={pickSlot}
      onOtherDay={() => setAsking('day')}
      onClose={onClose}
    />
  )
}

/**
 * An empty list falls back to the fixed slots under the title "Select Preferred Time". A load that
 * brings no data ends there too, so this sheet has no retry button.
 */
function MoveInTime({ unit, day, onClose, ...list }: SlotsProps) {
  const { data = [], loading } = useLoad(getMoveInTimeSlot, { ...unit, date: day }, LiftSlots)
  const isListed = data.length > 0
  return (
    <Sheet open onClose={onClose} title={isListed ? 'Select Move In Time' : 'Select Preferred Time'} firm>
      {loading ? <Waiting /> : <SlotList {...list} slots={isListed ? data : fixedSlots} />}
    </Sheet>
  )
}

/**
 * There are no fixed slots to fall back on here. A lost load offers a retry, while an empty list
 * goes on to `SlotList`, which says that the day has none.
 */
function InspectedTimeSlot({ unit, day, onClose, ...list }: SlotsProps) {
  const { id_precinct, id_unit } = unit
  const slots = useLoad(
    getInpectionTimeSlot,
    { id_precinct, date: day, type: 'movein', id_unit },
    InspectionSlots,
  )
  return (
    <Sheet open onClose={onClose} title="Select Inspection Time" firm>
      {slots.loading ? (
        <Waiting />
      ) : slots.lost ? (
        <TryAgain onPress={slots.reload} />
      ) : (
        <SlotList {...list} slots={slots.data ?? []} />
      )}
    </Sheet>
  )
}

/**
 * `styles` is declared further down, which works because it is read only when this renders.
 */
const Waiting = () => <Loader height={styles.waiting} />

type SlotListProps = Pick<SlotsProps, 'slot' | 'onSelectTime' | 'onOtherDay'> & { slots: OfferedSlot[] }

function SlotList({ slots, slot: chosen, onSelectTime, onOtherDay }: SlotListProps) {
  // `every` is true for an empty list, so a day without slots also gets the "Choose another day"
  // button. With 3 of 3 booked, that button and the "not Available" row appear; with 2 of 3
  // booked, neither does. That row sends `noSlot` through the same `onSelectTime` as a real slot,
  // so `accepts` applies to it too.
  const isFull = slots.every(({ isBooked }) => isBooked)
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {slots.map(({ isBooked, ...slot }) => (
        <RadioRow
          key={slot.id}
          label={slot.label}
          value={sameId(slot.id, chosen?.id)}
          disabled={isBooked}
          onPress={() => onSelectTime(slot)}
          style={isBooked && styles.booked}
        />
      ))}
      {slots.length === 0 ? (
        <NoData message="There are no slots on this day." height={220} />
      ) : (
        isFull && (
          <RadioRow
            label="My Time Slot not Available"
            value={chosen?.value === noSlot.value}
            onPress={() => onSelectTime(noSlot)}
          />
        )
      )}
      {isFull && <KeldButton title="Choose another day" onPress={onOtherDay} />}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  waiting: { flexGrow: 0, flexBasis: 200 },
  list: { padding: 20, gap: 8 },
  booked: { opacity: 0.35 },
})
