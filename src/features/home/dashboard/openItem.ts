import { CommunityTab } from '@/core/communityTabs'
import type { Id } from '@/core/shapes'
import { go } from '@/ui/navigation/go'

/** Opens an offer or a post: the address of an offer says whether it is a class or an amenity. */
export function openItem(
  id: Id | undefined,
  kind: string | undefined,
  { id_community }: { id_community?: Id },
) {
  if (kind?.includes('enrollProgram')) go('ClassDetails', { id, communityId: id_community })
  else if (kind?.includes('assetbooking')) go('AmenityDetails', { id, communityId: id_community })
  else go('CommunityDetails', { eventId: id, selectedId: CommunityTab.wall, community: id_community })
}
