import { useState } from 'react'
import type { Id } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { getStorageList } from '@/server/actions/storage'
import { useLoad } from '@/ui/hooks/useLoad'
import { useReturn } from '@/ui/hooks/useReturn'
import { StorageList } from './storageList'

type Criteria = Record<string, string>

/** The storage units of a community, as the filter narrows them. */
export function useStorage(id_community: Id, isShown: boolean) {
  const { id_user } = useAppState(({ user }) => user.data)
  const [criteria, setCriteria] = useState<Criteria>({})
  const load = useLoad(
    getStorageList,
    isShown ? { id_community, accessCommunityIds: [id_community], id_user, ...criteria } : null,
    StorageList,
  )
  const [lastList, setLastList] = useState<StorageList>()
  if (load.data && load.data !== lastList) setLastList(load.data)
  // The user may have booked or renewed meanwhile.
  useReturn(load.reload)
  return {
    load,
    /** What the filter offers. It outlasts a search that is refused or still under way. */
    choices: lastList,
    isFiltered: Object.keys(criteria).length > 0,
    showAll: () => setCriteria({}),
    filter: (fields: Criteria) => {
      setCriteria(Object.fromEntries(Object.entries(fields).filter(([, value]) => value)))
      load.reload()
    },
  }
}

export type Storage = ReturnType<typeof useStorage>
