import { numberFormat } from '@/core/amounts'
import type { ServerReply } from '@/core/records'
import { isGranted, reasonOf } from '@/server/words'

/** What to say when something sent was not taken. The words of a success that falls short would mislead. */
export const refusalOf = (reply: ServerReply) => ({
  message: (!isGranted(reply) && reasonOf(reply)) || 'Failed',
})

/** An amount to be read, or nothing where it is unknown. */
export const money = (figure?: number) => (figure === undefined ? undefined : numberFormat(figure))
