import type { ComponentProps } from 'react'
import { getTimeSlots } from '@/core/dates'
import { mustGive } from '@/ui/forms/commonRows'
import type { DateField } from '@/ui/forms/DateField'
import { ErrorText } from '@/ui/forms/ErrorText'
import type { Load } from '@/ui/hooks/useLoad'
import { Loaded } from '@/ui/Loaded'
import { Loader } from '@/ui/Loader'
import type { LiftChoice } from './rules'

interface DateAndTime extends Pick<
  ComponentProps<typeof DateField>,
  'label' | 'minDate' | 'maxDate' | 'disabledWeekends' | 'disabled'
> {
  /** What the time is called where it is a turn in the lift. */
  liftLabel: string
  required?: boolean
  /** The lift's slots on the day chosen. */
  slots: Load<LiftChoice[]>
  /** Those of them that are offered, if not all. */
  offered?: LiftChoice[]
}

const preferredTimes = getTimeSlots(10, 18)
const noSlot = <ErrorText style={{ marginBottom: 12 }}>No Timeslot Available</ErrorText>

/** The rows of a day and of its time, which is there once the server has said whether a lift has to be booked. */
export function dateAndTime({ liftLabel, required, slots, offered = slots.data ?? [], ...day }: DateAndTime) {
  const byLift = offered.length > 0
  const demand = required ? mustGive : {}
  return {
    byLift,
    date: {
      kind: 'date' as const,
      ...day,
      ...demand,
      below: (
        <Loaded load={slots} waiting={<Loader height={66} />} refused={noSlot}>
          {() => null}
        </Loaded>
      ),
    },
    time: slots.data && {
      kind: 'choice' as const,
      label: byLift ? liftLabel : 'Preferred time',
      options: byLift ? offered : preferredTimes,
      ...demand,
      below: byLift && offered.every(({ disabled }) => disabled) && noSlot,
    },
  }
}
