import { getFullUrl, timeout } from '@/core/addresses'
import { endpoints, type Endpoint } from '@/core/endpoints'
import type { Fields, ServerReply, Value } from '@/core/records'
import { store } from '@/core/store'

/**
 * What stands for an answer when there is none, or a refused one.
 * `error` says what ended the call, `err` is the body that came with it; the server's own words stand at the top.
 */
export interface RequestFailure extends ServerReply {
  error: string
  err: Value
  /** Of an HTTP error. */
  httpStatus?: number
}

export const isFailure = (reply: Value): reply is RequestFailure =>
  typeof reply === 'object' && reply !== null && 'error' in reply && 'err' in reply

/** Whether the server was not reached at all. */
export const isOffline = (reply: Value) => isFailure(reply) && reply.err === undefined

const emptyAnswer = 'Empty answer'

/** Whether the server took the call and said nothing. */
export const isEmptyAnswer = (reply: Value) => isFailure(reply) && reply.error === emptyAnswer

interface RequestOptions {
  /** The body is a form of text fields: all of the record's, or only those named, in this order. */
  form?: true | readonly string[]
  /** Which types of answer a form asks for, where that is not JSON alone. */
  accept?: string
  /** Adds the id of this login. */
  login?: true
  /** Adds it at the end of a form that holds it already. */
  loginAgain?: true
  /** The path lies outside "api". */
  outside?: true
  /** Gives up after so many milliseconds. */
  limit?: number
  /** HTTP errors whose body is an answer like any other. */
  answers?: 400 | 'any'
}

const lettersIn = (body: unknown): number =>
  typeof body === 'object' && body
    ? Object.values(body).reduce((sum: number, value) => sum + lettersIn(value), 0)
    : String(body).length

/** What a line of 0.4 Mbit/s carries in a millisecond. */
const slowestLine = 50

/** How long an answer may take. Files get the time to go out on a slow line, and the server more time to store them. */
function patienceFor(body: unknown) {
  const letters = lettersIn(body)
  return letters > 100_000 ? 180_000 + letters / slowestLine : 60_000
}

const failure = (error: string, err?: Value): RequestFailure => {
  const words = typeof err === 'object' ? err : undefined
  const said = ['status', 'message', 'msg'].filter((word) => words?.[word] !== undefined)
  return { ...Object.fromEntries(said.map((word) => [word, words[word]])), error, err }
}

/** A list under "name[]" repeats the field; under any other name it goes as one text, joined by commas. */
export function formOf(fields: Fields) {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields))
    for (const text of name.endsWith('[]') ? [value].flat() : [value])
      if (text !== undefined) form.append(name, String(text ?? ''))
  return form
}

/** One field for each entry, named by its position: unit[0], unit[1], … */
export const indexed = (name: string, values: readonly Value[]): Fields =>
  Object.fromEntries(values.map((value, i) => [`${name}[${i}]`, value]))

export const query = (fields: Fields) =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value ?? ''))}`)
    .join('&')

export const loginId = () => store.getState().user.data?.loginhistory_id ?? 0

export const jsonHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' }

interface HttpAnswer {
  status: number
  headers: Headers
  data: unknown
}

/** Sends once and never rejects: what went wrong arrives as a failure. */
export async function send(
  url: string,
  init: RequestInit,
  limit = patienceFor(typeof init.body === 'string' && init.body),
): Promise<HttpAnswer | RequestFailure> {
  let answer: Response
  let text: string
  try {
    ;[answer, text] = await timeout(limit, async (signal) => {
      const response = await fetch(url, { ...init, signal })
      return [response, await response.text()] as const
    })
  } catch (reason) {
    return failure(reason instanceof Error && reason.message === 'timeout' ? 'timeout' : 'No connection')
  }
  let data: unknown = null
  try {
    data = JSON.parse(text)
  } catch {
    if (answer.ok) return failure(text ? 'Something went wrong' : emptyAnswer, null)
  }
  return { status: answer.status, headers: answer.headers, data }
}

type Sending = Promise<HttpAnswer | RequestFailure>

/** An HTTP error is a failure, except where its body is an answer like any other. */
export async function accepted(sending: Sending, answers?: RequestOptions['answers']) {
  const answer = await sending
  if (isFailure(answer)) return answer
  const isFine = answer.status >= 200 && answer.status < 300
  return isFine || answers === 'any' || answers === answer.status
    ? answer
    : { ...failure('Something went wrong', answer.data), httpStatus: answer.status }
}

export async function replyOf(sending: Sending, answers?: RequestOptions['answers']): Promise<ServerReply> {
  const answer = await accepted(sending, answers)
  return isFailure(answer) ? answer : ((answer.data ?? failure('Something went wrong', null)) as ServerReply)
}

export type RequestFunction = (body?: Fields, choice?: Value) => Promise<ServerReply>

/** Where a call goes: always to one endpoint, or to the one that its second argument picks. */
type Target = Endpoint | ((choice: Value) => Endpoint)
const pathOf = (target: Target, choice: Value) =>
  endpoints[typeof target === 'function' ? target(choice) : target]

/** A call that posts a record: as JSON, or as a form. Without a record it posts nothing. */
export const post =
  (
    target: Target,
    { form, accept = 'application/json', login, loginAgain, outside, limit, answers }: RequestOptions = {},
  ): RequestFunction =>
  (body, choice) => {
    const fields = Array.isArray(form)
      ? Object.fromEntries(form.map((name) => [name, body?.[name] ?? '']))
      : body
    const sent = login ? { ...fields, loginhistory_id: loginId() } : fields
    const init = form
      ? { method: 'POST', headers: { Accept: accept }, body: formOf(sent ?? {}) }
      : { method: 'POST', headers: sent && jsonHeaders, body: sent && JSON.stringify(sent) }
    if (loginAgain && init.body instanceof FormData) init.body.append('loginhistory_id', String(loginId()))
    const url = getFullUrl(pathOf(target, choice), outside && '')
    return replyOf(send(url, init, limit ?? patienceFor(sent)), answers)
  }

/** A call that posts nothing, whatever it is given. */
export const postNothing = (target: Endpoint) => () => post(target)()

/** A call that asks by address alone; `suffix` writes the argument, encoded, behind the path. */
export const get =
  <Argument = void>(
    target: Endpoint,
    suffix: (argument: Argument) => string = () => '',
    { answers }: Pick<RequestOptions, 'answers'> = {},
  ) =>
  (argument: Argument): Promise<ServerReply> =>
    replyOf(send(getFullUrl(endpoints[target] + suffix(argument)), { method: 'GET' }), answers)

export const encoded = (value: Value) => encodeURIComponent(value)
