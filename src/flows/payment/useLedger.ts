import { useState } from 'react'
import type { Fields, ServerReply } from '@/core/records'
import { useAppDispatch } from '@/core/store'
import { isRefused } from '@/server/words'
import { showAlert } from '@/ui/dialogs/showAlert'
import { showResult } from '@/ui/dialogs/showResult'
import { useResume } from '../details/useResume'
import type { End, Errand, Reception, Refusal } from './ledger'
import { openLedger } from './openLedger'
import { showPaymentResult } from './showPaymentResult'
import { usePayment } from './usePayment'

/** What a form or a record says of itself, so that nothing is paid for twice. */
export interface Purpose {
  /** Names what can be had, or answered, only once. Without it, that is each body by itself. */
  subject?: string
  /** Reads anew what the form stands on: when the user is back from another screen, and when that is out of date. */
  onResume?: () => void
  /** It answers a record, which takes every answer as long as it is open. */
  isAnswer?: boolean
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
  /** Never costs anything: no doubt about another payment concerns it. */
  isFree?: boolean
  /** What an unpaid order is called when the gateway does not say why. */
  unpaid: string
}

/** Tells the ledger of a body that was not taken. Where the server has not said no, it may hold it all the same. */
export const notTaken = (reply: ServerReply, tell: () => Promise<void>): Reception => ({
  kind: isRefused(reply) ? 'refused' : 'lost',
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
 * Tells why the server has not taken something, and offers to pay for what it has taken before. That may have been
 * paid for or withdrawn where the word of it was lost, so the offer claims nothing.
 */
async function turnsBack({ tell }: Refusal) {
  await tell()
  const [later, now] = ['Not now', 'Pay for it'] as const
  const said = await showAlert({
    title: 'Pay for what you sent before?',
    message: 'If it still waits for its payment, you can pay now.',
    buttons: [later, now],
  })
  return said === now
}

/**
 * The ledger, for a form or a record that sends something for which a payment may be due. Gives the function that
 * leads an order to its end. A success is left to the caller; whatever else has happened has been told by then.
 */
export function useLedger({ subject, onResume, isAnswer }: Purpose) {
  const dispatch = useAppDispatch()
  const { pay } = usePayment()
  const [ledger] = useState(() => dispatch(openLedger()))
  const [openedAt] = useState(ledger.now)
  useResume(() => onResume?.(), subject)

  return async ({ body, send, list, isFree, unpaid }: Order): Promise<End> => {
    const end = await ledger.settle({
      subject: subject ?? body,
      family: subject || isFree ? undefined : list.name,
      body,
      isAnswer,
      openedAt: onResume ? undefined : openedAt,
      send,
      turnsBack,
      pay,
      goesOn: () => goesOn(list),
    })
    if ('tell' in end) await end.tell()
    if (end.kind === 'unpaid') await showPaymentResult(end.result, { failure: unpaid, list: list.name })
    if (end.kind === 'paid before' && !onResume) {
      await showResult({ title: 'Paid', message: 'This has been paid for already.' })
      list.leaveFor()
    }
    if (end.kind === 'overtaken')
      await showResult({
        icon: 'info',
        title: 'Message',
        message: 'This was changed while you were away. Please check it and press the button again.',
      })
    // Without a page it may have been paid or withdrawn elsewhere: only the record can tell.
    const isVoid = end.kind === 'unpaid' && !ledger.isDue(subject ?? body)
    if (isVoid || end.kind === 'paid before' || end.kind === 'over') onResume?.()
    return end
  }
}
