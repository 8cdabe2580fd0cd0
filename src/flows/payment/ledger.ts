import { isSameBody, type Fields, type ServerReply } from '@/core/records'
import type { Payment, PaymentResult } from './payment'

/** What can be had, or answered, only once: its name, or else the very body that asks for it. */
export type Subject = string | Fields

/** It said no in so many words, or nobody knows what it said. */
export interface Refusal {
  kind: 'refused' | 'lost'
  tell: () => Promise<void>
}

/** What the server made of a body. */
export type Reception =
  /** Without a payment, nothing is due. */
  | { kind: 'taken'; answer: ServerReply; payment?: Payment }
  | Refusal
  /** It was not asked, or led the user elsewhere: all is as before. */
  | { kind: 'aside' }

interface Topic {
  subject: Subject
  /** Of what can be had many times: all that a doubt about one payment concerns. */
  family?: string
}

/** What a press wants, and the hands that it lends to the ledger. */
export interface Errand extends Topic {
  body: Fields
  /** When the form was opened. One that reads its record anew leaves this out: the record knows what was paid. */
  openedAt?: number
  /** It answers a record. As long as that is open, the server takes every answer. */
  isAnswer?: boolean
  send: () => Promise<Reception>
  /** Tells a refusal, and asks whether to pay for what the server has taken before. */
  turnsBack: (refusal: Refusal) => Promise<boolean>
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
  /** The record has been answered otherwise. */
  | { kind: 'over'; tell: () => Promise<void> }
  | Exclude<Reception, { kind: 'taken' }>

/** What is known of one subject. A change makes a new record, so whoever holds one sees that it is out of date. */
interface Account {
  /** What the server has taken last and is not paid for yet. */
  due?: { body: Fields; answer: ServerReply; payment: Payment }
  /** Why the server may hold it no more: the answer to a later body was lost, or there is no page to pay for it. */
  doubt?: 'lost' | 'void'
  /** A record has asked for the page in vain once. The payment service may only have been busy. */
  lackedPage?: true
  /**
   * A payment ended without a verdict, or the office was told of one. A declined card changes nothing about that.
   * With "known", the user has gone on with another order since.
   */
  mayBePaid?: 'new' | 'known'
  paidAt?: number
}

/**
 * Knows, for one signed-in user, what waits for its payment, and leads every press from the body that is sent to the
 * verdict on its payment. Whichever form sends what the server has already pays for that instead.
 */
export function createLedger() {
  let accounts: readonly { topic: Topic; account: Account }[] = []
  let now = 0

  const of = ({ subject }: Topic): Account | undefined =>
    accounts.find(({ topic }) => isSameBody(topic.subject, subject))?.account

  function write({ subject, family }: Topic, news: Account) {
    const account = { paidAt: of({ subject })?.paidAt, ...news }
    const others = accounts.filter(({ topic }) => !isSameBody(topic.subject, subject))
    const isEmpty = !account.due && !account.mayBePaid && !account.paidAt
    accounts = isEmpty ? others : [...others, { topic: { subject, family }, account }]
  }

  /**
   * Whether the user goes on, where a payment may have gone through. Other orders of the family ask about it once;
   * its own asks until there is a verdict.
   */
  async function isSure({ subject, family, body, goesOn }: Errand) {
    const own = of({ subject })
    // A transaction may have lacked its page because it is paid. Another body opens a second one.
    const opensAnother = own?.lackedPage && own.doubt !== 'void' && !isSameBody(own.due?.body, body)
    const isOwn = (topic: Topic) => isSameBody(topic.subject, subject)
    const others = accounts.filter(
      ({ topic, account }) =>
        account.mayBePaid === 'new' && family !== undefined && topic.family === family && !isOwn(topic),
    )
    if ((own?.mayBePaid || opensAnother || others.length > 0) && !(await goesOn())) return false
    for (const { topic, account } of others) write(topic, { ...account, mayBePaid: 'known' })
    return true
  }

  /** Sends the body, unless the server is known to have it. Afterwards it is due, or this is the end. */
  async function bring(errand: Errand): Promise<End | undefined> {
    const { body } = errand
    const account = of(errand)
    const isHeld = account?.due !== undefined && isSameBody(account.due.body, body)
    if (isHeld && !account.doubt) return undefined

    const reception = await errand.send()
    if (reception.kind === 'taken') {
      const { answer, payment } = reception
      write(errand, payment ? { due: { body, answer, payment } } : {})
      return payment ? undefined : { kind: 'settled', answer }
    }
    if (reception.kind === 'aside' || !account?.due) return reception
    if (reception.kind === 'lost') {
      write(errand, { ...account, doubt: 'lost' })
      return reception
    }
    if (errand.isAnswer && account.doubt === 'lost') {
      write(errand, { mayBePaid: account.mayBePaid })
      return { ...reception, kind: 'over' }
    }
    if (!(await errand.turnsBack(reception))) return { kind: 'aside' }
    write(errand, { ...account, doubt: undefined })
    return undefined
  }

  /** Lets the user pay for what is due. */
  async function collect(errand: Errand): Promise<End> {
    const account = of(errand)!
    const { answer, payment } = account.due!
    const begun = now
    const isCurrent = () => of(errand) === account

    const result = await errand.pay(payment, isCurrent)
    if (result.status === 'success') {
      write(errand, { paidAt: ++now })
      return { kind: 'settled', answer }
    }
    const isOvertaken = !isCurrent()
    if (result.status === 'unknown' || result.status === 'reported')
      write(errand, { ...of(errand), mayBePaid: 'new' })
    if (isOvertaken) return { kind: (of(errand)?.paidAt ?? 0) > begun ? 'paid before' : 'overtaken' }

    if (result.status === 'void') {
      // A record is read anew then, and may show as made what nobody has paid for: it tries the same one twice.
      const isVoid = errand.openedAt !== undefined || account.lackedPage || account.mayBePaid
      write(errand, { ...account, ...(isVoid ? { doubt: 'void' } : { lackedPage: true }) })
      // What has been paid has no page either.
      if (account.mayBePaid && !result.message) return { kind: 'unpaid', result: { status: 'unknown' } }
    }
    return { kind: 'unpaid', result }
  }

  return {
    /** The time by which `openedAt` goes. */
    now: () => now,

    /** Whether something waits for its payment, as far as the gateway has not denied it. */
    isDue(subject: Subject) {
      const account = of({ subject })
      return account?.due !== undefined && account.doubt !== 'void'
    },

    async settle(errand: Errand): Promise<End> {
      const { openedAt = now } = errand
      if ((of(errand)?.paidAt ?? 0) > openedAt) return { kind: 'paid before' }
      if (!(await isSure(errand))) return { kind: 'aside' }
      return (await bring(errand)) ?? collect(errand)
    },
  }
}

export type Ledger = ReturnType<typeof createLedger>
