import type { ServerReply } from '@/core/records'
import { id, read, within, type Id } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { useRequest, type RequestSteps } from '@/flows/request/useRequest'
import { isGranted } from '@/server/words'

interface ChequeRequest extends Pick<RequestSteps, 'send' | 'accepted' | 'onDone' | 'onResume'> {
  /** What the payment is called. */
  title: 'CheckReplace' | 'CheckPostpone' | 'CheckRequest'
  /** The cheques that are asked about, or the unit for which they are held. */
  about: readonly Id[]
  /** Where the answer names the payment that it has opened. */
  field: 'payment_trans_id' | 'payment_data'
  failed: string
  /** Which answers need no payment. Unless it is given, none. */
  isFree?: (reply: ServerReply) => boolean
}

/** A request about cheques is sent first and paid by card then. After a declined card the same one is paid again. */
export function useChequeRequest({ title, about, field, failed, isFree, ...steps }: ChequeRequest) {
  const { id_user } = useAppState(({ user }) => user.data)
  const Transaction = within(field, id)
  const transactionIn = (answer: ServerReply) => read(Transaction, answer.data) || read(Transaction, answer)
  return useRequest({
    ...steps,
    subject: [title, ...about.map(String).sort()].join(' '),
    accepts: (reply) => isGranted(reply) && Boolean(transactionIn(reply) || isFree?.(reply)),
    refused: { message: failed },
    paymentFailed: failed,
    payment: (_, reply) => {
      const transaction_id = transactionIn(reply)
      return transaction_id ? { title, paymentBookings: { id_user, transaction_id } } : undefined
    },
  })
}
