import { ActionTypes, typesOf, type ActionName, type Family } from '@/core/actionTypes'
import { isPresent, type Fields, type ServerReply, type Value } from '@/core/records'
import type { Thunk } from '@/core/store'
import { isFailure } from './request'

/** How a call ended, for the one who made it. */
export interface Outcome {
  ok: boolean
  reply: ServerReply
}

/** What an answer must hold to be a success. A call that failed on its way never is one. */
export type Test = (reply: ServerReply) => boolean
export const hasData: Test = ({ data }) => isPresent(data)
export const anyReply: Test = () => true
export const isSuccess: Test = ({ status }) => status === 'success'
export const hasStatus: Test = ({ status }) => isPresent(status)
export const isSuccessWithData: Test = (reply) => isSuccess(reply) && hasData(reply)
export const isNoRefusal: Test = (reply) => reply.status !== 'fail' && hasData(reply)
export const isList: Test = Array.isArray

/** What the store keeps of an answer, when that is not the whole of it. */
type Part = (reply: ServerReply) => Value
export const dataOf: Part = ({ data }) => data

interface Manner {
  marker?: Value
  further?: boolean
  part?: Part
}

const perform =
  (
    family: Family,
    ask: () => Promise<ServerReply>,
    test: Test,
    { marker = null, further, part }: Manner = {},
  ): Thunk<Promise<Outcome>> =>
  async (dispatch, _, ledger) => {
    const { START, SUCCESS, FAIL } = typesOf(family)
    dispatch({ type: START, payload: marker })
    const isWanted = ledger.begin(family, further)
    const reply = await ask()
    const ok = isPresent(reply) && !isFailure(reply) && test(reply)
    if (isWanted()) dispatch({ type: ok ? SUCCESS : FAIL, payload: ok && part ? part(reply) : reply })
    return { ok, reply }
  }

/**
 * An action creator around one request: it starts, asks, succeeds or fails, and gives its caller the outcome.
 * Only the newest call of a family writes to the store, and none that another user's session began.
 */
export const call =
  <Args extends unknown[]>(
    family: Family,
    request: (...args: Args) => Promise<ServerReply>,
    test = hasData,
    part?: Part,
  ) =>
  (...args: Args) =>
    perform(family, () => request(...args), test, { part })

/** A call that changes something: the same one, asked for again while it is under way, is sent once. */
export const submit =
  <Args extends unknown[]>(
    family: Family,
    request: (...args: Args) => Promise<ServerReply>,
    test = hasData,
  ) =>
  (...args: Args): Thunk<Promise<Outcome>> =>
  (dispatch, _, ledger) =>
    ledger.share([family, args], () => dispatch(perform(family, () => request(...args), test)))

/** For an answer that only the caller reads: nothing of it goes into the store. */
export const direct =
  <Args extends unknown[]>(request: (...args: Args) => Promise<ServerReply>, test = isSuccess) =>
  (...args: Args): Thunk<Promise<Outcome>> =>
  async () => {
    const reply = await request(...args)
    return { ok: isPresent(reply) && !isFailure(reply) && test(reply), reply }
  }

const firstPages: Value[] = [1, '1', 'FIRST', 'NOT_LOADED', 'CLEAR']

/** A list that arrives page by page. The marker tells the list which page it is; `as` is its name beside the answer. */
export const pages =
  (
    family: Family,
    request: (body?: Fields) => Promise<ServerReply>,
    { marker: usual, as }: { marker?: Value; as?: string } = {},
  ) =>
  (body: Fields, marker: Value = usual): Thunk<Promise<Outcome>> =>
  (dispatch, _, ledger) => {
    const page: Manner = {
      marker,
      further: !firstPages.includes(marker),
      part: (res) => (as ? { res, [as]: marker } : res),
    }
    return ledger.share([family, body, marker], () =>
      dispatch(perform(family, () => request(body), hasData, page)),
    )
  }

/** An action without a request. */
export const setter =
  <Payload = void>(name: ActionName) =>
  (payload: Payload) => ({ type: ActionTypes[name], payload: payload ?? null })
