import { sameId } from '@/core/records'
import { mustGive } from '@/ui/forms/commonRows'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { useHomes } from './place'

/**
 * The unit picker of a form: all of the user's units in the precincts that were chosen when it opened.
 * `useForm({ unit: units.start })` keeps it, `fields={{ unit: units.row }}` shows it, `units.find` reads it.
 */
export function useUnitChoice() {
  const chosen = useKeptSelection().units
  const offered = useHomes().units.filter((unit) =>
    chosen.some(({ id_precinct }) => sameId(id_precinct, unit.id_precinct)),
  )
  return {
    /** With one unit chosen in the app, the form begins with that one. */
    start: { value: chosen.length === 1 ? String(chosen[0]!.id_property) : '' },
    row: {
      kind: 'choice' as const,
      label: 'Unit Number',
      ...mustGive,
      options: offered.map(({ id_property, unit_name }) => ({
        value: String(id_property),
        title: unit_name,
      })),
    },
    find: (value: string) => offered.find(({ id_property }) => sameId(id_property, value)),
  }
}
