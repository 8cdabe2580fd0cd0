import type { Value } from '@/core/records'
import { go } from '@/ui/navigation/go'

const wall = 6

/** Opens an offer or a post: the address of an offer says whether it is a class or an amenity. */
export function openItem(id: Value, kind: string | undefined, { id_community }: { id_community: Value }) {
  if (kind?.includes('enrollProgram')) go('ClassDetails', { id, communityId: id_community })
  else if (kind?.includes('assetbooking')) go('AmenityDetails', { id, communityId: id_community })
  else go('CommunityDetails', { eventId: id, selectedId: wall, community: id_community })
}
