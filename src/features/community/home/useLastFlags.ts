import { part, read, text } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { useSelection } from '@/ui/hooks/useSelection'
import type { BookingFlags } from '../tabs'

const LastAnswer = part({
  community_info: part({ reference_number: text }),
  Amenity_Booking: text,
  Classes_Booking: text,
})

/** Which bookings the current community offered when it was last asked, by its grid or on an earlier visit. */
export function useLastFlags(): BookingFlags | undefined {
  const { community } = useSelection()
  const answer = useAppState(({ communityContainer }) => communityContainer.communityInfo)
  const { community_info, ...flags } = read(LastAnswer, answer)
  return community_info.reference_number === community?.reference_number ? flags : undefined
}
