import type { Id } from '@/core/shapes'
import type { Load } from '@/ui/hooks/useLoad'
import type { CommunityInfo } from '../info'

/** What the home gives each of its tabs. */
export interface TabProps {
  communityId: Id
  info: Load<CommunityInfo>
}
