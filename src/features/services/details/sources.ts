import type { Fields } from '@/core/records'
import { asIs, mapped, part, read, readAnswer, reader, record, rows, text, within } from '@/core/shapes'
import type { RecordOf, Shape } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import { Activity } from '@/flows/details/Activities'
import { commented } from '@/flows/details/RequestComment'
import {
  addUnitDetails,
  getLateMoveOutDetails,
  getMoveInDetails,
  getSerDetails,
  ownerRenewalDetails,
} from '@/server/actions/services'
import type { Outcome } from '@/server/call'
import type { RequestRow } from '../hub/services'
import { texts, type Texts } from './texts'

/** Where the answer about a request comes from. Several kinds may share one. */
export interface Source {
  load: (body: Fields) => Thunk<Promise<Outcome>>
  body: (request: RequestRow) => Fields
  /** An answer that does not fit it is a failed load. */
  shape: Shape<Outline | undefined>
}

/** What the sheet needs of any request, whatever its kind. */
export interface Outline {
  /** The fields that rows name. */
  record: Texts
  number?: string
  /** Where the record says what kind of request it is. */
  category?: string
  /** The line above the rows. */
  progress?: { status?: string; date?: string }
  comments?: Activity[]
  /** Of a kind that takes comments: what one names of the request. */
  commentOn?: RecordOf<typeof commented>
}

const words: Record<string, string> = {
  57: 'Open',
  60: 'In progress',
  61: 'Closed',
  66: 'Approved',
  67: 'Reject',
}
const wordOf = (status = '') => words[status] ?? 'Cancelled'

/** For an answer of which one record says it all. */
export const outlineOf = (name: string, outline: (record: Texts) => Omit<Outline, 'record'>) =>
  mapped(record({ [name]: texts }), ({ [name]: own = {} }): Outline => ({ record: own, ...outline(own) }))

const ServiceAnswer = record({ servicesDetails: texts, servicesResponse: rows(Activity) })
/** What a comment sends back stays as it came. */
const Commented = within('servicesDetails', part(commented))

const service: Source = {
  load: getSerDetails,
  body: ({ request_id }) => ({ id_service_request: request_id }),
  shape: reader((data) => {
    const answer = read(ServiceAnswer, data)
    if (!answer) return undefined
    const request = answer.servicesDetails
    return {
      record: request,
      number: request.service_req_num,
      category: request.id_service_category,
      progress: { status: request.serv_status, date: request.created_at },
      comments: answer.servicesResponse,
      commentOn: read(Commented, data),
    }
  }),
}

const moveIn: Source = {
  load: getMoveInDetails,
  body: ({ request_id }) => ({ id_move_in_out: request_id }),
  shape: outlineOf('services', (move) => ({
    number: move.service_req_num,
    category: move.id_service_category,
    progress: { status: wordOf(move.movein_status), date: move.created_on },
  })),
}

/** How far a move within the community is stands in the request, all the rest in the move. */
const moveWithin: Source = {
  load:
    ({ id }) =>
    async (dispatch) => {
      const [move, request] = await Promise.all([
        dispatch(getMoveInDetails({ id_move_in_out: id })),
        dispatch(getSerDetails({ id_service_request: id })),
      ])
      const data = {
        ...readAnswer(part({ services: asIs, document: asIs }), move.reply),
        request: readAnswer(within('servicesDetails', asIs), request.reply),
      }
      return { ok: move.ok && request.ok, reply: { data } }
    },
  body: ({ request_id }) => ({ id: request_id }),
  shape: mapped(
    record({ services: texts, request: part({ serv_status: text, created_at: text }) }),
    ({ services: move, request }) => ({
      record: move,
      number: move.service_req_num,
      category: move.id_service_category,
      progress: { status: request.serv_status, date: request.created_at },
    }),
  ),
}

export const sources = {
  service,
  moveIn,
  moveWithin,
  newUnit: {
    load: addUnitDetails,
    body: ({ request_id }) => ({ id_service_request: request_id }),
    shape: outlineOf('requestor_details', ({ service_num, status, created_on }) => ({
      number: service_num,
      progress: { status: status === '67' ? 'Cancelled' : wordOf(status), date: created_on },
    })),
  },
  lateMoveOut: {
    load: getLateMoveOutDetails,
    body: ({ id }) => ({ id }),
    shape: outlineOf('details', ({ request_number }) => ({ number: request_number })),
  },
  lateNonRenewal: {
    load: ownerRenewalDetails,
    body: ({ id }) => ({ id }),
    shape: outlineOf('contracts', ({ request_number }) => ({ number: request_number })),
  },
} satisfies Record<string, Source>
