/*
 * Loads the wall for the chosen communities and precincts through useWidget and hands the load
 * down by context, so that useWall gives its readers the same data and state without another
 * request.
 */
import { createContext, useContext, type ReactNode } from 'react'
import { community_wall } from '@/server/actions/community'
import type { Load } from '@/ui/hooks/useLoad'
import { Posts, type Post } from './posts'
import { useWidget } from './useWidget'

const WallContext = createContext<Load<Post[]> | null>(null)

/** The wall is loaded once, for the events and for the posts. */
export function Wall({ children }: { children: ReactNode }) {
  const load = useWidget(
    community_wall,
    ({ communities, precincts, user }) => ({
      view_type: 'dashboard',
      type: 'precinct',
      discuss_status: 1,
      is_deleted: 'N',
      community_arr: communities,
      precinct_arr: precincts,
      id_user_type: user.id_user_type,
    }),
    Posts,
  )
  return <WallContext value={load}>{children}</WallContext>
}

/**
 * Call it only below Wall: elsewhere the context is null, which the `!` hides from the type
 * checker.
 */
export const useWall = () => useContext(WallContext)!
