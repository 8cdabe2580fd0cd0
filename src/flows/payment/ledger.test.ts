/*
 * Tests the ledger in two ways. A property test drives random presses, lost answers and detours
 * through several forms and a record that share one ledger, while a small model of the server
 * notes what it took, what the app was told and what was paid. Whatever the road, there may be one
 * payment at most, and it must be for the transaction told last. The single tests after it use a
 * counter with fixed answers to pin down when the ledger sends a body again and when it asks the
 * user first.
 */
import { array, assert, asyncProperty, constant, constantFrom, oneof, record } from 'fast-check'
import { createLedger, type Errand, type Reception } from './ledger'
import type { PaymentResult } from './payment'

/**
 * The forms send the first two, the record the last two; 'cancel' leaves nothing to pay.
 */
type Body = 'short' | 'long' | 'accept' | 'cancel'

/** How the resident, the bank and the line end one opening of the card page or of the choice before it. */
const endings = {
  pays: { moves: true, status: 'success' },
  'is declined': { moves: false, status: 'declined' },
  'leaves without a verdict': { moves: false, status: 'unknown' },
  'leaves without a verdict, having paid': { moves: true, status: 'unknown' },
  'finds no page': { moves: false, status: 'failed' },
  'is told to come back later': { moves: false, status: 'void' },
  'closes the choice': { moves: false, status: 'dismissed' },
} as const satisfies Record<string, { moves: boolean; status: PaymentResult['status'] }>

interface Press {
  by: 'first form' | 'second form' | 'record'
  wants: { form: 'short' | 'long'; record: 'accept' | 'cancel' }
  /**
   * 'is lost' means that the server took the body but the app does not learn of it; 'is lost with
   * the question' means that the body never reached the server.
   */
  answer: 'comes' | 'is lost' | 'is lost with the question'
  /**
   * Used up in order within one visit: looking at other ways moves on to the next entry, while
   * most others end the visit.
   */
  ends: (keyof typeof endings | 'looks at other ways' | 'transfers' | 'comes too late')[]
}

/** One thing that a resident wants once: what the server has of it, and what the app has been told. */
function createTown(takesAll: boolean) {
  let open: { body: Body; transaction: number } | undefined
  let last = 0
  const expired = new Set<number>()
  const told: number[] = []
  // A transfer is kept as an entry without fields, so it counts as a payment but belongs to no
  // transaction.
  const paid: { transaction?: number; lastTold?: number; lastTaken?: number }[] = []
  const hasPaid = (transaction: number) => paid.some((one) => one.transaction === transaction)
  return {
    told,
    paid,
    open: () => open,
    // A server that takes no second request still lets 'accept' replace the open one, under a new
    // transaction number.
    take(body: Body) {
      if (body === 'cancel') open = undefined
      else if (open && !takesAll && body !== 'accept') return 'refused'
      else open = { body, transaction: ++last }
      return open
    },
    expire(transaction: number) {
      expired.add(transaction)
      if (open?.transaction === transaction) open = undefined
    },
    hasPage: (transaction: number) => !expired.has(transaction) && !hasPaid(transaction),
    charge: (transaction: number) =>
      void paid.push({ transaction, lastTold: told.at(-1), lastTaken: open?.transaction }),
    /** The office hears of it, and the card page goes on taking money for the same thing. */
    transfer: () => void paid.push({}),
  }
}

const quietly = async () => undefined
/**
 * `setImmediate` fires after the waiting promise callbacks, so by then a press has run to its end
 * or to a detour.
 */
const rest = () => new Promise<void>((done) => setImmediate(done))

/** Forms and a record around a ledger. Whoever looks at other ways to pay stays away until `comeBack`. */
function createApp(takesAll: boolean) {
  const ledger = createLedger()
  const town = createTown(takesAll)
  // Those who are away, the latest last. While they wait, other forms can change or pay for the
  // same thing.
  const away: { by: Press['by']; comeBack: () => void }[] = []

  // The ledger's clock starts at 0 and moves with each successful payment, so a form opened at 0
  // finds itself paid before after any of them. The record gives no time and is judged by the
  // present.
  const handsOf = ({ by, answer, ends }: Press, body: Body): Omit<Errand, 'subject' | 'body'> => ({
    openedAt: by === 'record' ? undefined : 0,
    isAnswer: by === 'record',
    async send(): Promise<Reception> {
      const taken = answer === 'is lost with the question' ? undefined : town.take(body)
      if (answer !== 'comes') return { kind: 'lost', tell: quietly }
      if (taken === 'refused') return { kind: 'refused', tell: quietly }
      // Without an open transaction after an answer that came, the body was 'cancel': it is taken
      // and nothing is due.
      if (!taken) return { kind: 'taken', answer: {} }
      town.told.push(taken.transaction)
      const paymentBookings = { id_user: 1, transaction_id: taken.transaction }
      return { kind: 'taken', answer: {}, payment: { paymentBookings } }
    },
    async pay({ paymentBookings }, isCurrent) {
      const transaction = paymentBookings!.transaction_id as number
      for (const end of ends) {
        // Asked anew before each step, since another form may have changed the account during the
        // last detour.
        if (!isCurrent()) break
        if (end === 'looks at other ways' || end === 'transfers') {
          await new Promise<void>((comeBack) => away.push({ by, comeBack }))
          // Nobody transfers for what is already paid, so the visit goes on with its next end
          // instead.
          if (end === 'looks at other ways' || town.paid.length > 0) continue
          town.transfer()
          return { status: 'reported' }
        }
        if (end === 'comes too late') town.expire(transaction)
        if (!town.hasPage(transaction)) return { status: 'void' }
        // The cast holds because the three ends that are missing from `endings` have all left the
        // loop's body by here.
        const { moves, status } = endings[end as keyof typeof endings]
        if (moves) town.charge(transaction)
        return { status }
      }
      return { status: 'dismissed' }
    },
    turnsBack: async () => true,
    // The list shows what has been paid.
    goesOn: async () => town.paid.length === 0,
  })

  return {
    town,
    async press(press: Press) {
      const { by, wants } = press
      if (away.some((one) => one.by === by)) return
      // The record offers an answer for as long as it shows a request that is not paid for.
      if (by === 'record' && (!town.open() || town.paid.length > 0)) return
      const body = by === 'record' ? wants.record : wants.form
      // Not awaited: a press that is looking at other ways stays pending until `comeBack`.
      void ledger.settle({ subject: 'a home', body: { body }, ...handsOf(press, body) })
      await rest()
    },
    async comeBack() {
      away.pop()?.comeBack()
      await rest()
    },
    isAway: () => away.length > 0,
  }
}

/**
 * Values listed more than once are drawn more often, so most answers arrive and roads with detours
 * are common.
 */
const press = record<Press>({
  by: constantFrom('first form', 'second form', 'record'),
  wants: record({
    form: constantFrom('short', 'long'),
    record: constantFrom('accept', 'accept', 'cancel'),
  }),
  answer: constantFrom('comes', 'comes', 'comes', 'is lost', 'is lost with the question'),
  ends: array(
    constantFrom(
      ...(Object.keys(endings) as (keyof typeof endings)[]),
      'looks at other ways',
      'looks at other ways',
      'transfers',
      'comes too late',
    ),
    { minLength: 1, maxLength: 3 },
  ),
})

test.each([
  ['takes every request', true],
  ['takes no second one, but an answer to the first', false],
])('on any road, what is wanted once is paid for once, and last: the server %s', (_, takesAll) =>
  assert(
    asyncProperty(array(oneof(press, constant('comes back' as const)), { maxLength: 12 }), async (road) => {
      const app = createApp(takesAll)
      for (const step of road) await (step === 'comes back' ? app.comeBack() : app.press(step))
      // One who comes back may go off again with the next of its ends, so this repeats until
      // nobody is away.
      while (app.isAway()) await app.comeBack()

      const { open, told, paid } = app.town
      const waiting = open()
      // The ledger must not get stuck either: if nothing is paid and the app knows the open
      // transaction, one more plain press has to pay for it.
      if (paid.length === 0 && waiting && told.includes(waiting.transaction)) {
        const { body } = waiting
        await app.press({
          by: body === 'accept' ? 'record' : 'first form',
          wants: { form: body === 'long' ? 'long' : 'short', record: 'accept' },
          answer: 'comes',
          ends: ['pays'],
        })
        expect(paid).toHaveLength(1)
      }
      expect(paid.length).toBeLessThanOrEqual(1)
      for (const { transaction, lastTold, lastTaken } of paid) {
        // For a transfer both sides are undefined, so this holds without a transaction.
        expect(transaction).toBe(lastTold)
        // One that refuses has told which it has: only there can an answer that was lost come between.
        if (takesAll) expect(transaction).toBe(lastTaken)
      }
    }),
    { numRuns: 3000 },
  ),
)

/** One form or record, whose server, bank and user do as they are told. */
function createCounter(who: Partial<Errand> = {}) {
  const ledger = createLedger()
  const sent: unknown[] = []
  const asked = { goesOn: 0, turnsBack: 0 }
  const press = (
    body: Body,
    reception: Reception['kind'],
    status: PaymentResult['status'] = 'declined',
    says = true,
  ) =>
    ledger.settle({
      subject: who.family ? { body } : 'a home',
      body: { body },
      send: async () => {
        sent.push(body)
        return reception === 'taken'
          ? { kind: reception, answer: { body }, payment: { title: body } }
          : { kind: reception, tell: quietly }
      },
      // The count is at least 1 after the increment and therefore true, so the answer is `says`.
      turnsBack: async () => Boolean(++asked.turnsBack) && says,
      pay: async () => ({ status }),
      goesOn: async () => Boolean(++asked.goesOn) && says,
      ...who,
    } as Errand)
  return { press, sent, asked }
}

test('a transaction that has no page after it may have been paid has not failed, and is asked about once more', async () => {
  const { press, sent, asked } = createCounter()
  await press('short', 'taken', 'unknown')
  // The body is still held, so it is not sent again. A page that is missing after a doubtful
  // payment may mean that it was paid, hence 'unknown' instead of 'void'.
  expect(await press('short', 'taken', 'void')).toEqual({ kind: 'unpaid', result: { status: 'unknown' } })
  expect(await press('short', 'taken', 'success', false)).toEqual({ kind: 'aside' })
  expect(sent).toHaveLength(1)
  // The missing page left a doubt about the transaction, so this time the body is sent again. The
  // question came before each press but the first, three times in all.
  await press('short', 'taken', 'success')
  expect(sent).toHaveLength(2)
  expect(asked.goesOn).toBe(3)
})

test.each(['unknown', 'reported'] as const)(
  'what may have been paid for is asked about until a payment is known, also after a declined card: %s',
  async (status) => {
    const { press, asked } = createCounter()
    await press('short', 'taken', status)
    await press('short', 'taken', 'declined')
    expect(await press('short', 'taken', 'success', false)).toEqual({ kind: 'aside' })
    // Asked at the second and the third press: the declined card in between did not clear the
    // doubt.
    expect(asked.goesOn).toBe(2)
  },
)

test('a record whose page did not come once is paid without a question, and not answered otherwise without one', async () => {
  const { press, sent, asked } = createCounter()
  await press('short', 'taken', 'void')
  // Another body would open a second transaction while the first may lack its page because it is
  // paid, so the user is asked and nothing is sent.
  expect(await press('long', 'taken', 'success', false)).toEqual({ kind: 'aside' })
  expect(await press('short', 'taken', 'success')).toMatchObject({ kind: 'settled' })
  expect(sent).toEqual(['short'])
  expect(asked.goesOn).toBe(1)
})

test('whoever is refused a change may pay for what the server has', async () => {
  const { press, asked } = createCounter()
  await press('short', 'taken')
  expect(await press('long', 'refused', 'success', false)).toEqual({ kind: 'aside' })
  // What gets paid is the body the server took before, as the answer 'short' shows, not the
  // refused 'long'.
  expect(await press('long', 'refused', 'success')).toEqual({ kind: 'settled', answer: { body: 'short' } })
  expect(asked.turnsBack).toBe(2)
})

test('a record that was answered otherwise, though the word of it was lost, is not paid for', async () => {
  const { press, asked } = createCounter({ isAnswer: true })
  await press('accept', 'taken')
  await press('cancel', 'lost')
  // After the lost 'cancel', a refusal means that the record was closed by it. There is nothing
  // left to pay for, so the user is not asked to turn back.
  expect(await press('accept', 'refused', 'success')).toMatchObject({ kind: 'over' })
  expect(asked.turnsBack).toBe(0)
})

test('a record whose page did not come twice, and which takes no second answer, can still be paid for', async () => {
  const { press } = createCounter({ isAnswer: true })
  await press('accept', 'taken', 'void')
  // The second missing page raises a doubt, so the third press sends the answer again. Its refusal
  // shows that the server still holds the first one, which is then paid.
  await press('accept', 'taken', 'void')
  expect(await press('accept', 'refused', 'success')).toMatchObject({ kind: 'settled' })
})

test('of what can be had many times, a doubt about one payment concerns the next order too, and itself to the end', async () => {
  const { press, asked } = createCounter({ family: 'orders' })
  await press('short', 'taken', 'unknown')
  // The order itself ends aside, but the question before it has already marked the doubt as known,
  // so the 'accept' order goes through without one.
  await press('long', 'aside')
  await press('accept', 'taken', 'success')
  expect(asked.goesOn).toBe(1)
  // This is the doubtful order itself, and its own doubt asks again even though it is known.
  await press('short', 'taken', 'success')
  expect(asked.goesOn).toBe(2)
})

test('a form that is refused is told so, also where the server may have had it', async () => {
  const { press, asked } = createCounter()
  await press('short', 'taken')
  await press('long', 'lost')
  // The same body was taken at first, but the lost answer to 'long' makes it uncertain what the
  // server holds, so it is sent again. A form, unlike a record's answer, is then asked whether to
  // turn back.
  expect(await press('short', 'refused', 'success', false)).toEqual({ kind: 'aside' })
  expect(asked.turnsBack).toBe(1)
})
