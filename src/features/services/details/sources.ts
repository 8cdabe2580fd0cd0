import { sameId, type Fields } from '@/core/records'
import type { Thunk } from '@/core/store'
import {
  addUnitDetails,
  getLateMoveOutDetails,
  getMoveInDetails,
  getSerDetails,
  ownerRenewalDetails,
} from '@/server/actions/services'
import type { Outcome } from '@/server/call'
import type { RequestRow } from '../hub/services'

/** Where the record of a request comes from, and what its header says. */
export interface Source {
  load: (body: Fields) => Thunk<Promise<Outcome>>
  body: (request: RequestRow) => Fields
  /** The record's name in the answer. */
  record: string
  /** The record says what kind of request it is. */
  hasCategory?: true
  number: string
  date?: string
  status?: (record: Fields) => string
}

const words: Record<string, string> = {
  57: 'Open',
  60: 'In progress',
  61: 'Closed',
  66: 'Approved',
  67: 'Reject',
}
const wordOf = (status: string | number) => words[status] ?? 'Cancelled'

const service: Source = {
  load: getSerDetails,
  body: ({ request_id }) => ({ id_service_request: request_id }),
  record: 'servicesDetails',
  hasCategory: true,
  number: 'service_req_num',
  date: 'created_at',
  status: ({ serv_status }) => serv_status,
}
const moveIn: Source = {
  load: getMoveInDetails,
  body: ({ request_id }) => ({ id_move_in_out: request_id }),
  record: 'services',
  hasCategory: true,
  number: 'service_req_num',
  date: 'created_on',
  status: ({ movein_status }) => wordOf(movein_status),
}

/** How far a move within the community is stands in the request, all the rest in the move. */
const getMoveWithin: Source['load'] =
  ({ id }) =>
  async (dispatch) => {
    const [move, request] = await Promise.all([
      dispatch(getMoveInDetails({ id_move_in_out: id })),
      dispatch(getSerDetails({ id_service_request: id })),
    ])
    const { serv_status, created_at } = request.reply.data?.servicesDetails ?? {}
    const { services, ...rest } = move.reply.data ?? {}
    return {
      ok: move.ok && request.ok,
      reply: { data: { ...rest, services: services && { ...services, serv_status, created_at } } },
    }
  }

export const sources = {
  service,
  moveIn,
  moveWithin: {
    ...moveIn,
    load: getMoveWithin,
    body: ({ request_id }) => ({ id: request_id }),
    date: service.date,
    status: service.status,
  },
  newUnit: {
    load: addUnitDetails,
    body: ({ request_id }) => ({ id_service_request: request_id }),
    record: 'requestor_details',
    number: 'service_num',
    date: 'created_on',
    status: ({ status }) => (sameId(status, 67) ? 'Cancelled' : wordOf(status)),
  },
  lateMoveOut: {
    load: getLateMoveOutDetails,
    body: ({ id }) => ({ id }),
    record: 'details',
    number: 'request_number',
  },
  lateNonRenewal: {
    load: ownerRenewalDetails,
    body: ({ id }) => ({ id }),
    record: 'contracts',
    number: 'request_number',
  },
} satisfies Record<string, Source>
