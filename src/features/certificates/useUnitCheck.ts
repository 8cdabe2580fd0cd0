import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { UnitRecord } from '@/core/records'
import { useAppDispatch, type Thunk } from '@/core/store'
import type { Place } from '@/flows/place/place'

/** How the check of a unit ended. Where it says nothing, nothing stands under the pickers. */
export interface Verdict<Form> {
  /** The form that may be filled in for it. */
  form?: Form
  /** Why there is none. */
  notice?: string
  /** The server did not say, or the user did not: it can be asked again. */
  unanswered?: 'server' | 'user'
}

/** What a form has to know of a unit before it shows. */
export interface UnitCheck<Found, Form> {
  /** Asks the server. Gives nothing where it did not say. */
  ask: (unit: UnitRecord) => Thunk<Promise<Found | undefined>>
  /** May tell or ask the user: it is only run for the unit on screen. */
  judge: (found: Found, unit: UnitRecord) => Thunk<Promise<Verdict<Form>>>
}

interface Options {
  start?: Place
  /** What was filled in belongs to the unit before. */
  onOtherUnit: () => void
}

/** The place that the pickers hold. Every choice of a unit is checked anew, and an overtaken answer is dropped. */
export function useUnitCheck<Found, Form>(
  check: UnitCheck<Found, Form>,
  { start = {}, onOtherUnit }: Options,
) {
  const dispatch = useAppDispatch()
  const [place, setPlace] = useState(start)
  const [ended, setEnded] = useState<{ place: Place; verdict: Verdict<Form> }>()
  const filledFor = useRef(start.unit?.id_property)

  const ask = useEffectEvent((unit: UnitRecord) => dispatch(check.ask(unit)))
  const judge = useEffectEvent((found: Found, unit: UnitRecord) => dispatch(check.judge(found, unit)))
  useEffect(() => {
    const { unit } = place
    if (!unit) return
    let isWanted = true
    const end = (verdict: Verdict<Form>) => isWanted && setEnded({ place, verdict })
    void ask(unit).then(async (found) => {
      if (!isWanted || found === undefined) return end({ unanswered: 'server' })
      // No wheel turns behind a question.
      end({})
      return end(await judge(found, unit))
    })
    return () => {
      isWanted = false
    }
  }, [place])

  const choose = (next: Place) => {
    setPlace(next)
    if (!next.unit || next.unit.id_property === filledFor.current) return
    filledFor.current = next.unit.id_property
    onOtherUnit()
  }
  return {
    place,
    choose,
    /** Missing while the server is being asked. */
    verdict: ended?.place === place ? ended.verdict : undefined,
    again: () => setPlace({ ...place }),
  }
}

export type CheckedUnit<Form = unknown> = ReturnType<typeof useUnitCheck<unknown, Form>>
