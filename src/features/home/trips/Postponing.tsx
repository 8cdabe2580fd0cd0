/*
 * Shows either a trip's present days or the steps to new ones, depending on whether
 * `postponement.step` is set. It keeps no state: each change goes to the owner as a whole new
 * postponement. "Edit" sets the first step, and leaving the steps clears it, which leads back to
 * the present days.
 */
import { CalendarHolidayComponent } from './CalendarHolidayComponent'
import { planOf } from './plan'
import { endFigure, startFigure, StepCard } from './StepCard'
import { TripSteps } from './TripSteps'
import type { Postponement } from './usePostponement'

interface PostponingProps {
  postponement: Postponement
  onChange: (postponement: Postponement) => void
  onLeave: () => void
  onDone: () => void
}

/** A trip's days as they stand, and then the steps to new ones. */
export function Postponing({ postponement, onChange, onLeave, onDone }: PostponingProps) {
  const { trip, plan, step } = postponement
  const change = (news: Partial<Postponement>) => onChange({ ...postponement, ...news })
  if (step)
    return (
      <TripSteps
        trip="postponed"
        {...{ plan, step, onDone }}
        onChange={(next) => change({ plan: next })}
        onStep={(next) => change({ step: next })}
        onLeave={() => change({ step: undefined })}
      />
    )

  // Read from the trip and not from `plan`, so the old days are shown even after new ones were
  // picked in the steps.
  const { startDay, endDay } = planOf(trip)
  // The start day comes last in `days` because the calendar opens on the month of the last one.
  return (
    <StepCard
      figures={[startFigure(startDay), endFigure(endDay)]}
      left={{ title: 'Edit', testID: 'tripPostpone-Edit btn', onPress: () => change({ step: 'startDay' }) }}
      right={{ title: 'Cancel', testID: 'tripPostpone-Cancel btn', onPress: onLeave }}
    >
      <CalendarHolidayComponent days={[endDay, startDay]} />
    </StepCard>
  )
}
