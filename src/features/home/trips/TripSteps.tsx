/*
 * Leads the user through four cards, one at a time, that fill a plan: start day, start time, end
 * day, end time. The plan and the current step come in as props and changes go out through
 * onChange and onStep, so the parent has to hand them back for anything to move. The only state
 * held here is the step at which going on was refused, which switches on the error marks. Day
 * steps show a calendar and time steps two pickers, with the same pair of buttons under both.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { requiredText } from '@/ui/forms/commonRows'
import { ErrorText } from '@/ui/forms/ErrorText'
import { OptionPicker } from '@/ui/forms/OptionPicker'
import { CalendarHolidayComponent } from './CalendarHolidayComponent'
import { startingOn, type Plan } from './plan'
import { endFigure, startFigure, StepCard } from './StepCard'

/**
 * The order is that of the walk: move finds the neighbour of a step by its index in this list.
 */
const steps = ['startDay', 'startTime', 'endDay', 'endTime'] as const
export type Step = (typeof steps)[number]

/** What a step cannot be left without. */
const needs = {
  startDay: ['startDay'],
  startTime: ['startHour', 'startMinute'],
  endDay: ['endDay'],
  endTime: ['endHour', 'endMinute'],
} as const satisfies Record<Step, readonly (keyof Plan)[]>

/** How the test ids of each step's buttons begin, and those of its pickers where they differ. */
const testIDs: Record<'new' | 'postponed', Record<Step, [buttons: string, pickers?: string]>> = {
  new: {
    startDay: ['TripStartDate'],
    startTime: ['TripStartTime', 'TripStart'],
    endDay: ['TripEndDate'],
    endTime: ['TripEndTime', 'TripEnd'],
  },
  postponed: {
    startDay: ['tripPostponeStateDate'],
    startTime: ['tripPostponeStateTime'],
    endDay: ['tripPostponeEndDate'],
    endTime: ['tripPostponeEndTime'],
  },
}

/**
 * Builds options from multiples of the stride, so twoDigits(12, 5) runs from "00" and "05" to
 * "55". Value and title are the same text, which is why onSelect below can store the title and the
 * picker still finds it as its value.
 */
const twoDigits = (length: number, stride: number) =>
  Array.from({ length }, (_, i) => String(i * stride).padStart(2, '0')).map((value) => ({
    value,
    title: value,
  }))
const hours = twoDigits(24, 1)
const minutes = twoDigits(12, 5)

interface TripStepsProps {
  trip: 'new' | 'postponed'
  plan: Plan
  step: Step
  onChange: (plan: Plan) => void
  onStep: (step: Step) => void
  /** Back from the first step. */
  onLeave: () => void
  /** On from the last one. */
  onDone: () => void
}

/** The four steps in which the days and times of a trip are chosen. */
export function TripSteps({ trip, plan, step, onChange, onStep, onLeave, onDone }: TripStepsProps) {
  // Kept as a step and not as a flag, so the marks show only on the step that was refused, and go
  // as soon as the missing part is filled.
  const [refusedAt, setRefusedAt] = useState<Step>()
  const isMissing = (name: keyof Plan) => refusedAt === step && !plan[name]
  const asterisk = trip === 'new'
  // The pickers share the prefix of the buttons unless the table names another: for the start time
  // of a new trip it is TripStart beside TripStartTime.
  const [buttonID, pickerID = buttonID] = testIDs[trip][step]

  const move = (by: number, beyond: () => void) => {
    // An index outside the list gives undefined, which tells that the walk has ended: back from
    // startDay is 0 - 1 = -1 and calls onLeave, on from endTime is 3 + 1 = 4 and calls onDone.
    const next = steps[steps.indexOf(step) + by]
    setRefusedAt(undefined)
    if (next) onStep(next)
    else beyond()
  }
  const onward = trip === 'postponed' && step === 'endDay' ? 'Ok' : 'Next'
  const buttons = {
    left: { title: 'Cancel', testID: `${buttonID}-Cancel btn`, onPress: () => move(-1, onLeave) },
    right: {
      title: onward,
      testID: `${buttonID}-${onward} btn`,
      // Only an empty text counts as missing. "00" is a text with content, so midnight and the
      // full hour pass.
      onPress: () => (needs[step].every((name) => plan[name]) ? move(1, onDone) : setRefusedAt(step)),
    },
  }

  if (step === 'startDay' || step === 'endDay') {
    const start = startFigure(plan.startDay, asterisk)
    const isStart = step === 'startDay'
    return (
      <StepCard figures={isStart ? [start] : [start, endFigure(plan.endDay, asterisk)]} {...buttons}>
        <CalendarHolidayComponent
          days={isStart ? [plan.startDay] : [plan.startDay, plan.endDay]}
          minDate={isStart ? undefined : plan.startDay}
          dayClicked={(day) => onChange(isStart ? startingOn(plan, day) : { ...plan, endDay: day })}
        />
        {isMissing(step) && <ErrorText style={styles.error}>This field is required</ErrorText>}
      </StepCard>
    )
  }

  // Both day steps have returned by now, so the type of step is narrowed to the time steps and
  // needs gives a pair, hour first.
  const [hour, minute] = needs[step]
  const picker = (label: string, name: keyof Plan, options: typeof hours) => (
    <OptionPicker
      {...{ label, options, asterisk }}
      value={plan[name]}
      onSelect={({ title }) => onChange({ ...plan, [name]: title })}
      valid={!isMissing(name)}
      errorText={requiredText}
      testID={`${pickerID}-${label}`}
      style={styles.picker}
    />
  )
  return (
    <StepCard
      figures={[
        { label: step === 'startTime' ? 'Start Hour' : 'End Hour', value: plan[hour] },
        { label: 'Mins', value: plan[minute] },
      ]}
      {...buttons}
    >
      <View style={styles.pickers}>
        {picker('Hour', hour, hours)}
        {picker('Minutes', minute, minutes)}
      </View>
    </StepCard>
  )
}

const styles = StyleSheet.create({
  error: { paddingHorizontal: 20 },
  pickers: { flexDirection: 'row', gap: 12, paddingTop: 12, paddingHorizontal: 20 },
  picker: { flex: 1 },
})
