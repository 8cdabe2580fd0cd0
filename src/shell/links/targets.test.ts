/*
 * Checks which screen, params and unit come out of notifications and links. Most cases are tables
 * with one payload or link per row, given to notifiedTarget or linkedTarget. Both end in the same
 * list of screens, so the link rows mainly prove that the parts of an address land in the right
 * fields.
 */
import { linkedTarget, notifiedTarget, payloadOf } from './targets'

/**
 * One payload serves the whole table, so a row shows what its type picks and renames: id 5 is
 * request_id for a service and eventId for an offer.
 */
const payload = { id: 5, id_community: 2, service_req_category: 21, serv_status: 'Open' }
/**
 * Has to be the origin of a server in ALL_AVAILABLE_URLS_LIST, or the two page links below would
 * open nothing.
 */
const own = 'https://homedesk.invalid'

test.each([
  [
    'service',
    'ServiceRequest',
    { request_id: 5, selected: 1, community: 2, id_service_category: 21, serv_status: 'Open' },
  ],
  [
    'move_in_request',
    'ServiceRequest',
    { request_id: 5, community: 2, service_req_category: 21, id_service_category: 21 },
  ],
  ['issue', 'ReportAnIssue', { request_id: 5, selected: 1, community: 2 }],
  ['inbox', 'Inbox', { id: 5 }],
  ['community_offers', 'CommunityDetails', { selectedId: 6, eventId: 5, id_community: 2 }],
  [
    'booking',
    'MyBookings',
    { request_id: 5, community: 2, service_req_category: 21, fromNotification: true },
  ],
])('a notification of type %s opens %s', (type, name, params) => {
  // The payload has no id_unit, so this exact comparison also proves that no unit is made up.
  expect(notifiedTarget({ ...payload, type })).toEqual({ name, params })
})

test('a notification speaks of a unit unless its id is 0, and some open nothing', () => {
  const unitOf = (id_unit: unknown) => notifiedTarget({ type: 'inbox', id_unit })?.unit
  // A unit id is passed on as it came, number or text; 0 means no unit in both forms.
  expect([12, '12', 0, '0', null, undefined].map(unitOf)).toEqual([
    12,
    '12',
    undefined,
    undefined,
    undefined,
    undefined,
  ])
  // A plain object used as a lookup table would find 'constructor' on its prototype; the search
  // through lists of types does not.
  for (const type of ['default', 'constructor', undefined]) expect(notifiedTarget({ type })).toBeUndefined()
})

test('of an odd notification only texts are shown, and only ids are passed on', () => {
  const odd = { type: 'inbox', title: { en: 'Hello' }, body: 7, id: [5], id_unit: {} }
  expect(payloadOf(odd)).toMatchObject({ title: '', body: '7' })
  expect(notifiedTarget(odd)).toEqual({ name: 'Inbox', params: {} })
})

/**
 * Ids cut out of a link stay texts, unlike the numbers in the payload above.
 */
const booking = { request_id: '5', community: '2', service_req_category: '21', fromNotification: true }
// Behind '://' the first booking link splits into app, booking, view, 5, 2, 21, which gives id 5,
// community 2 and category 21. An issue link has no 'view' and names the community first: app,
// issue, 2, 5.
test.each([
  ['keldra://app/booking/view/5/2/21', 'MyBookings', booking],
  ['https://anywhere.example/course/view/5/2/21', 'MyBookings', booking],
  [
    'keldra://app/communitywall/view/2/?id=5',
    'CommunityDetails',
    { selectedId: 6, eventId: '5', id_community: '2' },
  ],
  ['keldra://app/issue/2/5', 'ReportAnIssue', { request_id: '5', selected: 1, community: '2' }],
  [
    'keldra://app/service/2/5/9',
    'ServiceRequest',
    { request_id: '5', selected: 1, community: '2', id_service_category: '9' },
  ],
  [`${own}/qrcodegen/abc?x=1`, 'VisitorQrCode', { url: `${own}/qrcodegen/abc?x=1` }],
  [`${own}/resetPassword/abc`, 'ForgotPasswordUpdate', { url: `${own}/resetPassword/abc` }],
])('the link %s opens %s', (link, name, params) => {
  expect(linkedTarget(link)).toMatchObject({ name, params })
})

// An origin covers the scheme and the whole host: what stands before an @ is only user
// information, and a host that merely begins like ours is another one.
test.each([
  'nothing/issue/2/5',
  'keldra://app/unheard/2/5',
  'http://homedesk.invalid/resetPassword/abc',
  'https://elsewhere.example/resetPassword/abc',
  'https://homedesk.invalid@elsewhere.example/qrcodegen/abc',
  'https://homedesk.invalid.elsewhere.example/qrcodegen/abc',
  'keldra://homedesk.invalid/qrcodegen/abc',
  'javascript://homedesk.invalid/resetPassword/%0aalert(1)',
])('the link %s opens nothing', (link) => {
  expect(linkedTarget(link)).toBeUndefined()
})
