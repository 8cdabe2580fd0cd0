import type { ServerReply } from '@/core/records'
import { id, read, within } from '@/core/shapes'
import type { RequestSteps } from '@/flows/request/useRequest'
import { isRefusal } from '@/server/words'

const Transaction = within('data', within('transaction_id', id))

/** The payment that the server opened. An answer without a status of its own is still wrapped in the reply. */
export const transactionOf = (answer: ServerReply) =>
  read(Transaction, answer) || read(Transaction, answer.data)

/** For a request that costs something: an answer that opens no payment is no yes, however friendly its words. */
export const mustBePaid: Pick<RequestSteps, 'accepts' | 'refused'> = {
  accepts: (reply) => !isRefusal(reply) && Boolean(read(Transaction, reply.data)),
  refused: { message: 'Request Failed' },
}
