import { numberFormat } from '@/core/amounts'
import type { ServerReply } from '@/core/records'
import { ofReply, read, reader, type Shape } from '@/core/shapes'
import { isRefusal, reasonOf } from '@/server/words'

/** Reads an answer's `data`. A refusal may come with some too, which is nothing to show. */
export const granted = <Data>(shape: Shape<Data>) =>
  ofReply(
    reader((value) => {
      const reply = value as ServerReply
      return isRefusal(reply) ? undefined : read(shape, reply.data)
    }),
  ) as Shape<Data>

export const isGranted = (reply: ServerReply) => reply.status === 'success' && !isRefusal(reply)

/** What to say when something sent was not taken. The words of a success that falls short would mislead. */
export const refusalOf = (reply: ServerReply) => ({
  message: (!isGranted(reply) && reasonOf(reply)) || 'Failed',
})

/** An amount to be read, or nothing where it is unknown. */
export const money = (figure?: number) => (figure === undefined ? undefined : numberFormat(figure))
