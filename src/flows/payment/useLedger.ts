import { useState } from 'react'
import type { Fields, ServerReply } from '@/core/records'
import { useAppDispatch } from '@/core/store'
import { isFailure } from '@/server/request'
import { isRefusal, isUnheard } from '@/server/words'
import { showAlert } from '@/ui/dialogs/showAlert'
import { showResult } from '@/ui/dialogs/showResult'
import { useResume } from '../details/useResume'
import type { End, Errand, Reception } from './ledger'
import { openLedger } from './openLedger'
import { showPaymentResult } from './showPaymentResult'
import { usePayment } from './usePayment'

/** What a form or a record says of itself, so that nothing is paid for twice. */
export interface Purpose {
  /** Names what can be had, or answered, only once. Without it, that is each body by itself. */
  subject?: string
  /** Reads anew what the form stands on when the user is back from another screen. */
  onResume?: () => void
  /** The sheet around it does so. */
  isInRecord?: boolean
}

/** Where the user sees what became of a request or booking. */
export interface List {
  name: string
  /** Opens it above the form. */
  visit: () => void
  /** Opens it in the form's place. */
  leaveFor: () => void
}

interface Order extends Pick<Errand, 'send'> {
  body: Fields
  list: List
  /** What an unpaid order is called when the gateway does not say why. */
  unpaid: string
}

/** Tells the ledger of a body that was not taken. Where the server has not said no, it may hold it all the same. */
export const notTaken = (reply: ServerReply, tell: () => Promise<void>): Reception => ({
  kind: !isUnheard(reply) && (isFailure(reply) || isRefusal(reply)) ? 'refused' : 'lost',
  tell,
})

/** What happened may not have reached the user: the bank may have charged, and its answer have been lost. */
async function goesOn({ name, visit }: List) {
  const [further, look] = ['Go on', `Open ${name}`] as const
  const said = await showAlert({
    title: 'Your last payment may have gone through',
    message: `Please look at ${name} first, so that you do not pay twice.`,
    buttons: [further, look],
  })
  if (said === look) visit()
  return said === further
}

/**
 * The ledger, for a form or a record that sends something for which a payment may be due. Gives the function that
 * leads an order to its end. A success is left to the caller; whatever else has happened has been told by then.
 */
export function useLedger({ subject, onResume, isInRecord }: Purpose) {
  const dispatch = useAppDispatch()
  const { pay } = usePayment()
  const [ledger] = useState(() => dispatch(openLedger()))
  const [openedAt] = useState(ledger.now)
  const readsAnew = isInRecord || onResume !== undefined
  useResume(() => onResume?.(), subject)

  return async ({ body, send, list, unpaid }: Order): Promise<End> => {
    const end = await ledger.settle({
      subject: subject ?? body,
      body,
      openedAt: readsAnew ? undefined : openedAt,
      send,
      pay,
      goesOn: () => goesOn(list),
    })
    if (end.kind === 'refused' || end.kind === 'lost') await end.tell()
    if (end.kind === 'unpaid') await showPaymentResult(end.result, { failure: unpaid, list: list.name })
    if (end.kind === 'paid before' && !readsAnew) {
      await showResult({ title: 'Paid', message: 'This has been paid for already.' })
      list.leaveFor()
    }
    if (end.kind === 'overtaken')
      await showResult({
        icon: 'info',
        title: 'Message',
        message: 'This was changed while you were away. Please check it and press the button again.',
      })
    return end
  }
}
