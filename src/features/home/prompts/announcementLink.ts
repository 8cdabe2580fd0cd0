import type { Value } from '@/core/records'
import { settings } from '@/core/settings'

/** Pages of the residents' portal that the app has itself: tabs of the community's home. */
const tabs = [
  ['classes', 3],
  ['events', 1],
] as const

const portalHost = settings.portal.split('/')[2]!

/** Where an announcement leads: to a tab inside the app, to an address outside, or nowhere. */
export function announcementLink({ link, announcement_link }: Value): { tab?: number; address?: string } {
  const links: string[] = [link, announcement_link].filter(Boolean)
  const mentions = (text: string) => links.some((one) => one.includes(text))
  const tab = mentions(portalHost) && tabs.find(([page]) => mentions(page))
  if (tab) return { tab: tab[1] }
  const [address] = links
  return { address: address && !/https?:\/\//.test(address) ? `http://${address}` : address }
}
