import { mapped, read, record, requiredId, rows, text, type Id } from '@/core/shapes'
import { useAppState, type Thunk } from '@/core/store'
import { getRelations, nationalityAction } from '@/server/actions/profile'
import type { Outcome } from '@/server/call'
import { mustGive } from '@/ui/forms/commonRows'
import { useLoad } from '@/ui/hooks/useLoad'
import { TryAgain } from '@/ui/TryAgain'

const Relations = rows(record({ id: requiredId, name: text }))
const Nationalities = rows(
  mapped(record({ id_nationality: requiredId, country: text }), ({ id_nationality, country }) => ({
    id: id_nationality,
    name: country,
  })),
)

/** A required drop-down over a list that the More menu has fetched. If that one never came, it is asked for again. */
function useOptions(list: { id: Id; name: string }[], creator: () => Thunk<Promise<Outcome>>) {
  const { loading, failed, reload } = useLoad(creator, list.length ? null : undefined)
  return {
    list,
    /** The id as the server wrote it; a form keeps it as a text. */
    idOf: (value: string) => list.find(({ id }) => String(id) === value)?.id ?? value,
    row: {
      kind: 'choice' as const,
      ...mustGive,
      options: list.map(({ id, name }) => ({ value: String(id), title: name })),
      loading,
      below: failed && !loading && <TryAgain onPress={reload} />,
    },
  }
}

export function useRelations() {
  const relations = useAppState(({ profile }) => profile.relations)
  return useOptions(read(Relations, relations), getRelations)
}

export function useNationalities() {
  const nationalities = useAppState(({ nationality }) => nationality.data)
  return useOptions(read(Nationalities, nationalities), nationalityAction)
}
