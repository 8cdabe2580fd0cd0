import type { Fields, ServerReply } from '@/core/records'
import { id, part, read, text } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import { isSuccess, type Outcome } from '@/server/call'
import { isFailure } from '@/server/request'
import { isGranted, objectionOf } from '@/server/words'

const Due = part({ transaction_id: id, data: part({ transaction_id: id }) })

/** The payment that an answer asks for, if any. */
export function transactionIn(answer: ServerReply) {
  const { transaction_id, data } = read(Due, answer)
  return data.transaction_id || transaction_id || undefined
}

/** A yes without `data` is a yes all the same: whoever took it for a no would send everything again. */
export const byStatus =
  (send: (body: Fields) => Thunk<Promise<Outcome>>) =>
  (body: Fields): Thunk<Promise<Outcome>> =>
  async (dispatch) => {
    const { reply } = await dispatch(send(body))
    return { ok: !isFailure(reply) && isGranted(reply), reply }
  }

/** For what always costs something: a yes that names no payment is of no use. */
export const asksForPayment = (reply: ServerReply) => isGranted(reply) && transactionIn(reply) !== undefined

/** A refusal under the server's own word for it. */
export const refusedAs = (message: string) => (reply: ServerReply) => ({
  title: (!reply.data && !isSuccess(reply) && read(text, reply.status)) || 'Error',
  message: objectionOf(reply) ?? message,
})
