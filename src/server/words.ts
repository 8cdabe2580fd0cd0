import { isPresent, type ServerReply } from '@/core/records'
import { asIs, ofReply, part, read, reader, type Shape } from '@/core/shapes'
import { isFailure, isOffline } from './request'

export const noConnection = 'Please check your internet connection and try again.'

const words = reader((value) => (typeof value === 'string' ? value : ''))
const verdict = { status: asIs, message: words, msg: words }
/** Many answers hold another one in their `data`, and either may say no. */
const Verdicts = part({ ...verdict, data: part(verdict) })

const saysNo = ({ status }: { status: unknown }) =>
  status === false || (typeof status === 'string' && /^(fail|error)/i.test(status))

const saysYes = ({ status }: { status: unknown }) => status === true || status === 'success'

/** Whether the answer says no, or the one inside it does. */
export function isRefusal(reply: ServerReply) {
  const outer = read(Verdicts, reply)
  return saysNo(outer) || saysNo(outer.data)
}

/** HTTP errors of a server that had no time for the call. */
const isBusy = (status: number) => status >= 500 || status === 408 || status === 429

/** Whether nobody knows what became of a call: its answer was lost, or the server had broken down. */
export const isUnheard = (reply: ServerReply) =>
  isFailure(reply) && !(isPresent(reply.err) && !isBusy(Number(reply.httpStatus)))

/** Whether the server has taken the call and said no. */
export const isRefused = (reply: ServerReply) => !isUnheard(reply) && (isFailure(reply) || isRefusal(reply))

/** Whether the answer says yes in as many words, and the one inside it does not take that back. */
export const isGranted = (reply: ServerReply) => reply.status === 'success' && !isRefusal(reply)

/** Reads an answer's `data`. A refusal may come with some too, which is nothing to show. */
export const granted = <Data>(shape: Shape<Data>) =>
  ofReply(
    reader((value) => {
      const reply = value as ServerReply
      return isRefusal(reply) ? undefined : read(shape, reply.data)
    }),
  ) as Shape<Data>

/** The server's own words about an answer, wherever it put them. */
export function wordsOf(reply?: ServerReply) {
  const { message, msg, data } = read(Verdicts, reply)
  return message || msg || data.message || data.msg || undefined
}

/** Why something did not work: the connection, or what the server says. A bare "Success" is no reason. */
export function reasonOf(reply?: ServerReply) {
  if (isOffline(reply)) return noConnection
  const outer = read(Verdicts, reply)
  return (saysNo(outer.data) ? [outer.data, outer] : [outer, outer.data])
    .flatMap(({ message, msg }) => [message, msg])
    .find((said) => said && !/^\s*success\W*$/i.test(said))
}

/** Why something sent was not taken. The words of a yes that lacks what was needed would tell the opposite. */
export function objectionOf(reply: ServerReply) {
  const outer = read(Verdicts, reply)
  const isYes = !isFailure(reply) && !saysNo(outer) && saysYes(outer.data.status == null ? outer : outer.data)
  return isYes ? undefined : reasonOf(reply)
}
