import { CommunityTab, type CommunityTabId } from '@/core/communityTabs'
import { settings } from '@/core/settings'
import type { Id } from '@/core/shapes'
import { go } from '@/ui/navigation/go'
import { openLink } from '@/ui/openLink'

/** Pages of the residents' portal that the app has itself: tabs of the community's home. */
const tabs = [
  ['classes', CommunityTab.classes],
  ['events', CommunityTab.events],
] as const

const portalHost = settings.portal.split('/')[2]!

interface Linked {
  link?: string | null
  announcement_link?: string | null
}

/** Where an announcement leads: to a tab inside the app, to an address outside, or nowhere. */
export function announcementLink({ link, announcement_link }: Linked): {
  tab?: CommunityTabId
  address?: string
} {
  const links = [link, announcement_link].flatMap((one) => one || [])
  const mentions = (text: string) => links.some((one) => one.includes(text))
  const tab = mentions(portalHost) && tabs.find(([page]) => mentions(page))
  if (tab) return { tab: tab[1] }
  const [address] = links
  return { address: address && !/https?:\/\//.test(address) ? `http://${address}` : address }
}

/** Goes where it leads, and tells whether that is another screen of the app. */
export function followAnnouncement(announcement: Linked, community: Id | undefined) {
  const { tab, address } = announcementLink(announcement)
  if (tab) go('CommunityDetails', { community, selectedId: tab })
  else if (address) void openLink(address)
  return Boolean(tab)
}
