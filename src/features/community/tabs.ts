/*
 * Holds the tabs of a community's home and decides which of them a community shows. Two entries
 * carry the name of a flag in the community's info, and tabsOf reads that flag to hide them; the
 * others are shown in every case.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import CalendarPlus from 'lucide-react-native/icons/calendar-plus'
import FolderOpen from 'lucide-react-native/icons/folder-open'
import GraduationCap from 'lucide-react-native/icons/graduation-cap'
import Images from 'lucide-react-native/icons/images'
import Megaphone from 'lucide-react-native/icons/megaphone'
import PartyPopper from 'lucide-react-native/icons/party-popper'
import Users from 'lucide-react-native/icons/users'
import Warehouse from 'lucide-react-native/icons/warehouse'
import { CommunityTab } from '@/core/communityTabs'
import type { CommunityInfo } from './info'

/** In the order of the menu. */
export const tabs = [
  { id: CommunityTab.description, title: 'Description', Icon: Users },
  { id: CommunityTab.events, title: 'Events', Icon: PartyPopper },
  { id: CommunityTab.amenities, title: 'Amenity Booking', Icon: CalendarPlus, flag: 'Amenity_Booking' },
  { id: CommunityTab.classes, title: 'Classes and Offerings', Icon: GraduationCap, flag: 'Classes_Booking' },
  { id: CommunityTab.storage, title: 'Storage Booking', Icon: Warehouse },
  { id: CommunityTab.calendar, title: 'Calendar', Icon: CalendarDays },
  { id: CommunityTab.gallery, title: 'Gallery', Icon: Images },
  { id: CommunityTab.wall, title: 'Community Wall', Icon: Megaphone },
  { id: CommunityTab.documents, title: 'Documents', Icon: FolderOpen },
] as const

export type BookingFlags = Pick<CommunityInfo, 'Amenity_Booking' | 'Classes_Booking'>

/** A community has all tabs until it has said of both kinds of booking whether it offers them. */
export function tabsOf(flags?: BookingFlags) {
  // Missing flags, or one that is neither Y nor N, leave this falsy, so 'N' beside '' hides
  // nothing.
  const hasSaid = flags && [flags.Amenity_Booking, flags.Classes_Booking].every((flag) => /^[YN]$/.test(flag))
  // Tabs without a flag pass at once. The const assertion on the list lets the 'flag' test narrow
  // the type, so that the lookup in flags compiles.
  return tabs.filter((tab) => !(hasSaid && 'flag' in tab && flags[tab.flag] === 'N'))
}
