import { numberFormat } from '@/core/amounts'
import type { ServerReply } from '@/core/records'
import { objectionOf } from '@/server/words'

/** What to say when something sent was not taken. */
export const refusalOf = (reply: ServerReply) => ({
  message: objectionOf(reply) ?? 'Failed',
})

/** An amount to be read, or nothing where it is unknown. */
export const money = (figure?: number) => (figure === undefined ? undefined : numberFormat(figure))
