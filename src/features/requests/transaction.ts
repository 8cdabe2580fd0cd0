import type { ServerReply } from '@/core/records'
import { id, read, within } from '@/core/shapes'
import type { RequestSteps } from '@/flows/request/useRequest'
import { isRefusal, reasonOf } from '@/server/words'

const Transaction = within('data', within('transaction_id', id))

/** The payment that the server opened with its answer. */
export const transactionOf = (answer: unknown) => read(Transaction, answer)

/** For a request that costs something: an answer that opens no payment is no yes, however friendly its words. */
export const mustBePaid: Pick<RequestSteps, 'accepts' | 'refused'> = {
  accepts: (reply) => !isRefusal(reply) && Boolean(transactionOf(reply.data)),
  refused: (reply: ServerReply) => ({ message: (isRefusal(reply) && reasonOf(reply)) || 'Request Failed' }),
}
