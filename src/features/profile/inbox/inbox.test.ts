/*
 * Checks with tables of examples how inbox data becomes destinations, sender names and attachment
 * addresses.
 */
import { settings } from '@/core/settings'
import { read } from '@/core/shapes'
import { destinationOf } from './destinationOf'
import { attachmentAddress, attachmentLabel, InboxEmail } from './emails'

// The 7 of the course address stands third from the end, hence the place -3 in its reading. An
// address that matches a sign but lacks its id falls back to 'outside', unless it holds
// 'redirect_to', which leads nowhere.
test.each([
  ['communitywall/index/27/?id=34', ['CommunityDetails', { community: '27', selectedId: 6, eventId: '34' }]],
  ['service/srvDetails/5', ['ServiceRequest', { request_id: '5', selected: 1, community: 12 }]],
  ['booking/bookingDetails/6', ['MyBookings', { request_id: '6', community: 12, service_req_category: 20 }]],
  [
    'course/courseDetails/7/a/b',
    ['MyBookings', { request_id: '7', community: 12, service_req_category: 21 }],
  ],
  ['communitywall/index/27', 'outside'],
  ['service/srvDetails/', 'outside'],
  ['login?redirect_to=communitywall', undefined],
  ['login?redirect_to=bills', 'outside'],
])('a link to %s leads to %j', (path, destination) => {
  expect(destinationOf(`https://portal.example.com/${path}`, 12)).toEqual(destination)
})

// Number('') is 0, so an empty sender counts as sender 0, while a missing one ends as an empty
// text.
test.each([
  [0, settings.noReplySender],
  ['', settings.noReplySender],
  [31, '31'],
  ['events@example.com', 'events@example.com'],
  [undefined, ''],
])('the sender %p reads %p', (from_id, from) => {
  expect(read(InboxEmail, { id: 1, from_id })?.from).toBe(from)
})

// An undefined address means that the attachment is expected back unchanged.
test.each([
  [
    'https://files.example.com/a/the-annual-budget-of-the-tower.v2.png',
    'the-annual-budget-of.pdf',
    undefined,
  ],
  ['https-guide.pdf', 'Attachement', `${settings.server}/theme/vorn/uploads/https-guide.pdf`],
])('the attachment %s is called %s', (attachment, label, address) => {
  expect(attachmentLabel(attachment)).toBe(label)
  expect(attachmentAddress(attachment)).toBe(address ?? attachment)
})
