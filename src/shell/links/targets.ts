import { CommunityTab } from '@/core/communityTabs'
import { ALL_AVAILABLE_URLS_LIST } from '@/core/config'
import { isPresent, sameId, type Fields } from '@/core/records'
import type { RouteName } from '@/core/routes'
import { id, part, read, text, type Id, type Read } from '@/core/shapes'
import { appOrigin } from '@/platform/appOrigin'

/** What a notification carries. A link is read into the same fields. */
const PushPayload = part({
  type: text,
  id,
  id_community: id,
  service_req_category: id,
  serv_status: text,
  id_unit: id,
  title: text,
  body: text,
})
export type PushPayload = Read<typeof PushPayload>

export const payloadOf = (data: unknown) => read(PushPayload, data)

/** A screen that something outside the app asks for. */
export interface Target {
  name: RouteName
  params: Fields
  /** The unit it speaks of, when that is known. */
  unit?: Id
  /** Opens for everybody, signed in or not. */
  isPublic?: true
}

const requests = [
  'move_in_request',
  'move_out_request',
  'access_pass_request',
  'tenancy_extension',
  'noc_for_unit_sale',
  'noc_for_utilities',
  'tawtheeq_noc',
  'tawtheeq_requests',
  'delivery_disposal_request',
  'noc_for_unit_alteration_request',
]
const wall = ['communitywall', 'community_announcements', 'community_events', 'community_offers']

type Row = readonly [types: readonly string[], name: RouteName, params: (payload: PushPayload) => Fields]

// A link's first word is one of these types: app.config.ts tells Android which words lead here.
const screens: readonly Row[] = [
  [
    ['service_request', 'service'],
    'ServiceRequest',
    ({ id, id_community, service_req_category, serv_status }) => ({
      request_id: id,
      selected: 1,
      community: id_community,
      id_service_category: service_req_category,
      serv_status: serv_status || undefined,
    }),
  ],
  [
    requests,
    'ServiceRequest',
    ({ id, id_community, service_req_category }) => ({
      request_id: id,
      community: id_community,
      service_req_category,
      id_service_category: service_req_category,
    }),
  ],
  [
    ['issue'],
    'ReportAnIssue',
    ({ id, id_community }) => ({ request_id: id, selected: 1, community: id_community }),
  ],
  [['inbox'], 'Inbox', ({ id }) => ({ id })],
  [
    wall,
    'CommunityDetails',
    ({ id, id_community }) => ({ selectedId: CommunityTab.wall, eventId: id, id_community }),
  ],
  [
    ['booking'],
    'MyBookings',
    ({ id, id_community, service_req_category }) => ({
      request_id: id,
      community: id_community,
      service_req_category,
      fromNotification: true,
    }),
  ],
]

/** The screen that a notification is about; some are there only to be read. */
export function notifiedTarget(data: unknown): Target | undefined {
  const payload = payloadOf(data)
  const row = screens.find(([types]) => types.includes(payload.type))
  if (!row) return undefined
  const [, name, params] = row
  const hasUnit = isPresent(payload.id_unit) && !sameId(payload.id_unit, 0)
  return { name, params: params(payload), ...(hasUnit && { unit: payload.id_unit }) }
}

const pages = [
  ['qrcodegen', 'VisitorQrCode'],
  ['resetPassword', 'ForgotPasswordUpdate'],
] as const

/** Anybody can write a link, so a page opens inside the app only from our own servers, and encrypted. */
function ownPage(link: string) {
  if (!URL.canParse(link)) return undefined
  const { origin, protocol, href } = new URL(link)
  const isOurs = ALL_AVAILABLE_URLS_LIST.some((server) => server.startsWith(`${origin}/`))
  const isSafe = protocol === 'https:' || origin === appOrigin
  return isOurs && isSafe ? href : undefined
}

/** The screen that a link asks for. Each kind has its own order of parts, after the host and the type. */
export function linkedTarget(link: string): Target | undefined {
  const start = link.indexOf('://')
  if (start < 0) return undefined
  const parts = link.slice(start + 3).split('/')
  const [, type, second, third, fourth, fifth] = parts

  const page = pages.find(([word]) => parts.includes(word))
  if (page) {
    const url = ownPage(link)
    return url ? { name: page[1], params: { url }, isPublic: true } : undefined
  }
  if (parts.includes('booking') || parts.includes('course'))
    return notifiedTarget({ type: 'booking', id: third, id_community: fourth, service_req_category: fifth })
  if (parts.includes('communitywall'))
    return notifiedTarget({ type, id: fourth?.replace('?id=', ''), id_community: third })
  return notifiedTarget({ type, id: third, id_community: second, service_req_category: fourth })
}
