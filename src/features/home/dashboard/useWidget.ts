import { useEffect, useEffectEvent } from 'react'
import type { Fields } from '@/core/records'
import type { Shape } from '@/core/shapes'
import { useAppState, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { useLoad, type Load } from '@/ui/hooks/useLoad'
import { useSelection } from '@/ui/hooks/useSelection'

/** Of every widget on screen. */
const reloads = new Set<() => void>()

/** Asks everything on the dashboard anew. What is there stays until the answers come. */
export const refreshDashboard = () => reloads.forEach((reload) => reload())

/** What the widgets' calls are made of: the ids of the chosen homes, and who asks. */
export function useChosen() {
  const { communities, precincts, units } = useSelection()
  const { id_user, id_user_type, id_role, id_partners } = useAppState(({ user }) => user.data)
  return {
    communities: communities.map(({ id_community }) => id_community),
    precincts: precincts.map(({ id_precinct }) => id_precinct),
    units: units.map(({ id_property }) => id_property),
    user: { id_user, id_user_type, id_role, id_partners },
  }
}
type Chosen = ReturnType<typeof useChosen>

/**
 * Loads what a widget shows of the chosen homes, again for every other choice, and with the rest of the
 * dashboard. Without a home there is nothing to ask for.
 */
export function useWidget<Data = never>(
  creator: (body: Fields) => Thunk<Promise<Outcome>>,
  body: (chosen: Chosen) => Fields,
  shape?: Shape<Data>,
): Load<Data> {
  const chosen = useChosen()
  const load = useLoad(
    (asked: { body: Fields }) => creator(asked.body),
    chosen.communities.length ? { units: chosen.units, body: body(chosen) } : null,
    shape,
  )
  const reload = useEffectEvent(load.reload)
  useEffect(() => {
    const again = () => reload()
    reloads.add(again)
    return () => void reloads.delete(again)
  }, [])
  return load
}
