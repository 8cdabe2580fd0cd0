import { isSameBody, type Fields, type ServerReply } from '@/core/records'
import type { Payment, PaymentResult } from './payment'

/** What can be had, or answered, only once: its name, or else the very body that asks for it. */
export type Subject = string | Fields

/** What the server made of a body. */
export type Reception =
  /** Without a payment, nothing is due. */
  | { kind: 'taken'; answer: ServerReply; payment?: Payment }
  /** It said no in so many words, or nobody knows what it said. */
  | { kind: 'refused' | 'lost'; tell: () => Promise<void> }
  /** It was not asked, or led the user elsewhere: all is as before. */
  | { kind: 'aside' }

/** What a press wants, and the hands that it lends to the ledger. */
export interface Errand {
  subject: Subject
  body: Fields
  /** When the form was opened. One that reads its record anew leaves this out: the record knows what was paid. */
  openedAt?: number
  send: () => Promise<Reception>
  /** Lets the user pay. Before a page or a choice opens, `isCurrent` tells whether it still may. */
  pay: (payment: Payment, isCurrent: () => boolean) => Promise<PaymentResult>
  /** Says that the last payment may have gone through, and tells whether the user goes on all the same. */
  goesOn: () => Promise<boolean>
}

export type End =
  /** Nothing is due any more. */
  | { kind: 'settled'; answer: ServerReply }
  | { kind: 'unpaid'; result: PaymentResult }
  /** Another form has paid for it. */
  | { kind: 'paid before' }
  /** Another form has changed what there is to pay while the user was away. */
  | { kind: 'overtaken' }
  | Exclude<Reception, { kind: 'taken' }>

/** What is known of one subject. A change makes a new record, so whoever holds one sees that it is out of date. */
interface Account {
  /** What the server has taken last and is not paid for yet. */
  due?: { body: Fields; answer: ServerReply; payment: Payment }
  /** The answer to a later body was lost: the server may hold that one instead. */
  isInDoubt?: boolean
  /** The last payment ended without a verdict. */
  mayBePaid?: boolean
  paidAt?: number
}

/**
 * Knows, for one signed-in user, what waits for its payment, and leads every press from the body that is sent to the
 * verdict on its payment. Whichever form sends what the server has already pays for that instead.
 */
export function createLedger() {
  let accounts: readonly { subject: Subject; account: Account }[] = []
  let now = 0

  const of = (subject: Subject): Account | undefined =>
    accounts.find((one) => isSameBody(one.subject, subject))?.account

  function write(subject: Subject, news: Account) {
    const account = { paidAt: of(subject)?.paidAt, ...news }
    const others = accounts.filter((one) => !isSameBody(one.subject, subject))
    accounts = Object.values(account).some(Boolean) ? [...others, { subject, account }] : others
  }

  /** Sends the body, unless the server is known to have it. Afterwards it is due, or this is the end. */
  async function bring({ subject, body, send }: Errand): Promise<End | undefined> {
    const account = of(subject)
    const isHeld = account?.due !== undefined && isSameBody(account.due.body, body)
    if (isHeld && !account.isInDoubt) return undefined

    const reception = await send()
    if (reception.kind === 'taken') {
      const { answer, payment } = reception
      write(subject, payment ? { due: { body, answer, payment } } : {})
      return payment ? undefined : { kind: 'settled', answer }
    }
    // It takes no second one, so the first is still the last that it has.
    if (reception.kind === 'refused' && isHeld) return void write(subject, { ...account, isInDoubt: false })
    if (reception.kind === 'lost' && account?.due) write(subject, { ...account, isInDoubt: true })
    return reception
  }

  /** Lets the user pay for what is due. */
  async function collect({ subject, pay }: Errand): Promise<End> {
    const account = of(subject)!
    const { answer, payment } = account.due!
    const begun = now
    const isCurrent = () => of(subject) === account

    const result = await pay(payment, isCurrent)
    if (result.status === 'success') {
      write(subject, { paidAt: ++now })
      return { kind: 'settled', answer }
    }
    if (!isCurrent()) return { kind: (of(subject)?.paidAt ?? 0) > begun ? 'paid before' : 'overtaken' }

    const { mayBePaid } = account
    if (result.status === 'void') write(subject, { mayBePaid })
    if (result.status === 'left' || result.status === 'unknown')
      write(subject, { ...account, mayBePaid: true })
    if (result.status === 'declined' && mayBePaid) write(subject, { ...account, mayBePaid: false })
    return { kind: 'unpaid', result }
  }

  return {
    /** The time by which `openedAt` goes. */
    now: () => now,

    /** Whether something waits for its payment. */
    isDue: (subject: Subject) => of(subject)?.due !== undefined,

    async settle(errand: Errand): Promise<End> {
      const { subject, openedAt = now, goesOn } = errand
      if ((of(subject)?.paidAt ?? 0) > openedAt) return { kind: 'paid before' }
      if (of(subject)?.mayBePaid && !(await goesOn())) return { kind: 'aside' }
      return (await bring(errand)) ?? collect(errand)
    },
  }
}

export type Ledger = ReturnType<typeof createLedger>
