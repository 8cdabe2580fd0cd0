import { Buffer } from 'node:buffer'
import { html } from 'hono/html'
import { page } from '../page.ts'
import { Refusal, required } from '../route.ts'
import type { Routes } from '../route.ts'
import type { Town } from '../town.ts'

/** A payment that the back end waits for. */
interface Transaction {
  id: string
  amount: number
  isPaid: boolean
  settle: () => void
  /** Rent is paid on a page of its own, which has one way out for a declined card and for giving up. */
  isRent: boolean
}

const transactions = new WeakMap<Town, Transaction[]>()

/** Any feature whose booking or request costs something opens one. `settle` runs when it has been paid, once. */
export function openTransaction(
  town: Town,
  amount: number,
  settle: () => void = () => undefined,
  { isRent = false } = {},
) {
  const all = transactions.get(town) ?? []
  transactions.set(town, all)
  const id = `PT-${70_001 + all.length}`
  all.push({ id, amount, isPaid: false, settle, isRent })
  return id
}

const transactionOf = (town: Town, id = '') =>
  required(
    transactions.get(town)?.find((one) => one.id === id),
    'This payment does not exist',
  )

/** Asked twice, it takes the money once. */
export function payTransaction(town: Town, id: string) {
  const one = transactionOf(town, id)
  if (!one.isPaid) one.settle()
  one.isPaid = true
}

const look = html`<style>
  .sum {
    font-size: 30px;
    font-weight: 700;
    color: #1d2b36;
  }
  .card {
    padding: 18px;
    border-radius: 14px;
    color: #fff;
    background: linear-gradient(130deg, #0c6b74, #123b52);
    font-size: min(16px, 4.6vw);
    letter-spacing: 0.06em;
  }
  .card small {
    display: flex;
    justify-content: space-between;
    margin-top: 14px;
  }
  form[inert] {
    opacity: 0.5;
  }
  button.button {
    border-color: #cdd6dd;
    background: #fff;
    color: #1d2b36;
  }
</style>`

const words = encodeURIComponent(
  Buffer.from('Your bank said “no” to this card. Please try another one.').toString('base64'),
)

/** Where each answer leads. The app reads the end of a payment from these addresses. */
const ends: Record<string, string> = {
  pay: 'successPayment',
  decline: `cancelPaymentMsg?msgCode=${words}`,
  cancel: 'canceled',
}

/** The card gateway. Its pages stand on the app's own origin, where a browser build can follow them. */
export function gateway(town: Town): Routes {
  const form = ({ id, amount }: Transaction) => page('Card payment')`
    ${look}
    <p class="sum">AED ${amount.toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 })}</p>
    <p class="card">4242 4242 4242 4242<small><span>A RESIDENT</span><span>12/34</span></small></p>
    <form method="post" action="/gateway/${id}" onsubmit="this.inert = true">
      <button name="answer" value="pay">Pay</button>
      <button name="answer" value="decline" class="button">Let the bank decline</button>
      <button name="answer" value="cancel" class="button">Cancel</button>
    </form>`

  return {
    '/finance/makepayment': ({ text, origin }) => {
      const { id, isPaid } = transactionOf(town, text('payment_trans_id'))
      if (isPaid) throw new Refusal('This has been paid already')
      return { url: `${origin}/gateway/${id}` }
    },
    'GET gateway/:id': ({ params }) =>
      Object.values(ends).some((end) => end.startsWith(params.id ?? ''))
        ? page('Back to the app')`<p>One moment…</p>`
        : form(transactionOf(town, params.id)),
    'POST gateway/:id': ({ params, text }) => {
      const answer = text('answer')
      const { id, isRent } = transactionOf(town, params.id)
      if (answer === 'pay') payTransaction(town, id)
      const end = isRent && answer === 'cancel' ? 'cancelPaymentMsg' : ends[answer]
      return new Response(null, {
        status: 303,
        headers: { location: `/gateway/${required(end, 'Pay, decline or cancel')}` },
      })
    },
  }
}
