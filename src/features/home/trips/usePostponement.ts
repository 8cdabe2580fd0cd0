/*
 * Loads the details of a tapped trip and holds them with a plan that can be edited. Requests are
 * numbered by a counter in a ref, so an answer counts only if neither a later begin nor end came
 * in between.
 */
import { useRef, useState } from 'react'
import { readAnswer, type Id } from '@/core/shapes'
import { useAppDispatch } from '@/core/store'
import { holidayDetails } from '@/server/actions/home'
import { isRefusal } from '@/server/words'
import { showFailure } from '@/ui/hooks/useSubmit'
import { TripDetails } from './answers'
import { planOf, type Plan } from './plan'
import type { Step } from './TripSteps'

export interface Postponement {
  trip: TripDetails
  plan: Plan
  /** None while the trip is only looked at. */
  step?: Step
}

/** The trip that is being moved to other days: of all that were tapped, the last. */
export function usePostponement() {
  const dispatch = useAppDispatch()
  const [postponement, setPostponement] = useState<Postponement>()
  const [openingId, setOpeningId] = useState<Id>()
  const turn = useRef(0)

  const begin = async (id: Id) => {
    // A second tap on the trip that is still loading sends nothing.
    if (id === openingId) return
    const mine = ++turn.current
    setOpeningId(id)
    const { ok, reply } = await dispatch(holidayDetails({ id_holiday: id }))
    if (mine !== turn.current) return
    setOpeningId(undefined)
    const trip = ok && !isRefusal(reply) && readAnswer(TripDetails, reply)
    // No step is set, so the trip opens just to be looked at.
    if (trip) setPostponement({ trip: { ...trip, id: trip.id ?? id }, plan: planOf(trip) })
    else await showFailure(reply)
  }
  const end = () => {
    // Outdates an answer still on its way, which would otherwise open the trip again after
    // closing.
    turn.current++
    setOpeningId(undefined)
    setPostponement(undefined)
  }
  return { postponement, openingId, begin, change: setPostponement, end }
}
