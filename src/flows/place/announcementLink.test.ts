/*
 * Checks by table that a portal link naming a known page gives a tab, and that otherwise the first
 * non-empty link becomes the address.
 */
import { settings } from '@/core/settings'
import { announcementLink } from './announcementLink'

const { portal } = settings

test.each([
  ['', '', {}],
  ['www.example.com/a', '', { address: 'http://www.example.com/a' }],
  ['https://example.com/events', 'https://example.org', { address: 'https://example.com/events' }],
  [undefined, 'http://example.org', { address: 'http://example.org' }],
  [`${portal}/events/12`, '', { tab: 1 }],
  [`${portal}/events`, `${portal}/classes`, { tab: 3 }],
  ['/classes', portal, { tab: 3 }],
  [`${portal}/handbook`, '', { address: `${portal}/handbook` }],
])('"%s" and "%s" lead to %j', (link, announcement_link, expected) => {
  // toEqual skips undefined keys, so the first row's { address: undefined } matches {}.
  expect(announcementLink({ link, announcement_link })).toEqual(expected)
})
