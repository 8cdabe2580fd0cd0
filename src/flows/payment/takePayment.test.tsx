/*
 * Puts whole payments through the app's store and navigator against a test back end, with the
 * wallet and the web page mocked. `pay` starts a payment and returns a list that fills when it
 * ends; `answer` plays the user on the gateway's page and reports the address that the back end
 * redirects to. Between the two, tests go back, cut the connection or open other screens. A fault
 * must be queued before the request it is meant for, and `sent` shows what the app has asked.
 */
import { View } from 'react-native'
import { StackActions } from '@react-navigation/native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ActionTypes, typesOf } from '@/core/actionTypes'
import { settings } from '@/core/settings'
import { store } from '@/core/store'
import { askWallet, type WalletToken } from '@/platform/wallet'
import type { WebPageProps } from '@/platform/WebPage.types'
import { connectBackEnd, renderScreens } from '@/testing/inApp'
import { getLayers } from '@/ui/layers/layers'
import { go, navigationRef } from '@/ui/navigation/go'
import { openTransaction } from '../../../demo/routes/gateway'
import type { OtherPaymentParams } from './openOtherPaymentMode'
import type { Payment, PaymentResult } from './payment'
import PaymentScreen from './PaymentScreen'
import { takePayment } from './takePayment'

// A test that presses Apple Pay first queues one answer for `askWallet`; without one the mock
// returns undefined, as if the sheet had been closed.
jest.mock('@/platform/wallet', () => ({ wallet: 'apple', askWallet: jest.fn() }))

jest.mock('./routes', () => ({ loadScreen: async () => true }))

/** The gateway's page, as long as the app shows one. */
let mockPage: WebPageProps | undefined
// Jest lifts this call above the imports and lets the factory use outer variables only if their
// names begin with "mock", so `mockPage` has to keep its prefix.
jest.mock('@/platform/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    // Keeps the props of the latest render, through which tests fire the page's events. They stay
    // here after the page is gone.
    mockPage = props
    return null
  },
}))

// Screens hand a callback over with the payment, of which the navigator warns.
jest.spyOn(console, 'warn').mockImplementation(() => undefined)

const backEnd = connectBackEnd()
const { faults, sent } = backEnd

/**
 * Makes one unit the current one by leaving it alone in the filter; the communities stay complete.
 */
function choose(id_unit: string) {
  const { communities, units } = backEnd.town
  const chosen = { communities, units: units.filter((unit) => unit.id_property === id_unit) }
  store.dispatch({ type: typesOf('SET_FILTER').SUCCESS, payload: chosen })
}

// A page left over from the test before would satisfy `waitFor` at once, so it is dropped before
// anything is rendered.
beforeEach(async () => {
  mockPage = undefined
  store.dispatch({ type: typesOf('GET_LOGIN').SUCCESS, payload: { data: { id_user: '1001' } } })
  choose('1213')
  await renderScreens({
    Bills: View,
    GenrelPayment: PaymentScreen,
    FABPayment: PaymentScreen,
    OtherPaymentMode: View,
    Inbox: View,
  })
})

const bill = { payable_amount: 318.4, id_precinct: 121, id_unit: '1213', id_user: '7101' }
const choice = { amount: 318.4 }
/**
 * Sums what unit 1213 still owes: a bill of 300 with a penalty of 20, of which 100 is paid, adds
 * 220.
 */
const owed = () =>
  backEnd.town.bills
    .filter((one) => one.id_property === '1213')
    .reduce((sum, { amount, penalty, paid }) => sum + amount + penalty - paid, 0)
/**
 * Lists the whole stack from the bottom up, so it also shows a page that is covered by another.
 */
const opened = () => navigationRef.getRootState()!.routes.map(({ name }) => name)

/**
 * Presses back on the topmost layer, and throws if none is open.
 */
const goBack = () => act(async () => getLayers().at(-1)!.onBack())

/** Begins a payment and gives the list of everything that it is told. */
async function pay(payment: Payment) {
  const told: PaymentResult[] = []
  // `void` keeps `act` from waiting for the payment's end. Most payments end only after a later
  // step of the test, so waiting here would hang.
  await act(async () => void store.dispatch(takePayment(payment)).then((result) => told.push(result)))
  return told
}

async function answer(choice: 'pay' | 'decline' | 'cancel') {
  await waitFor(() => expect(mockPage).toBeDefined())
  const { url, onLoad } = mockPage!
  // Cleared once its props are taken, so that the next call waits for a new page instead of
  // answering this one twice.
  mockPage = undefined
  const body = JSON.stringify({ answer: choice })
  const { headers } = await backEnd.fetch(new Request(url!, { method: 'POST', body }))
  // The `location` header holds a path only, so the gateway's origin goes in front, as a web view
  // would report the full address.
  await act(async () => onLoad!(`https://gateway.test${headers.get('location')}`))
}

test('a declined card, then a good one: each is told once, and what is paid is owed no longer', async () => {
  const before = owed()
  const declined = await pay({ paymentDetails: bill })
  await answer('decline')
  const message = 'Your bank said “no” to this card. Please try another one.'
  expect(declined).toEqual([{ status: 'declined', message }])
  expect(owed()).toBeCloseTo(before)

  const paid = await pay({ paymentDetails: bill })
  await answer('pay')
  expect(paid).toEqual([{ status: 'success' }])
  // The second payment must not add its result to the first one's list.
  expect(declined).toHaveLength(1)
  expect(owed()).toBeCloseTo(before - 318.4)
  expect(opened()).toEqual(['Bills'])
})

const offline = 'Please check your internet connection and try again.'
/**
 * The outer status says success while the one inside `data` says fail; the inner one has to win.
 */
const refused = { status: 'success', message: 'Success', data: { status: 'fail', message: 'No open bills' } }
/**
 * A success on both levels that carries neither a transaction nor a page.
 */
const empty = { status: 'success', message: 'Success', data: { status: 'success' } }
// Each row names the call that goes wrong, its fault and the message expected. `toEqual` treats an
// undefined message like a missing one. The last two rows answer without a usable address: a list
// is not text, and a script does not begin with http. A bill then ends as "failed", since "void"
// is kept for bookings.
test.each([
  ['no connection', 'expresspay', { drop: true }, offline],
  ['a refusal inside the answer', 'expresspay', { body: refused }, 'No open bills'],
  ['no transaction', 'expresspay', { body: empty }, undefined],
  ['the page refused', 'makepayment', { body: { status: 'fail', message: 'Closed' } }, 'Closed'],
  ['no page', 'makepayment', { body: empty }, undefined],
  ['a page that is a list', 'makepayment', { body: { data: { url: ['https://a.test'] } } }, undefined],
  ['a page that is a script', 'makepayment', { body: { data: { url: 'javascript:alert(1)' } } }, undefined],
])('a payment that cannot start has failed and says why: %s', async (_, call, fault, message) => {
  faults.next(call, fault)
  const told = await pay({ paymentDetails: bill })
  await waitFor(() => expect(told).toEqual([{ status: 'failed', message }]))
  expect(opened()).toEqual(['Bills'])
})

const goBackFromPage = () => act(async () => navigationRef.goBack())
const loseLine = () => act(async () => mockPage!.onError!())
// `shownFor` is the time in milliseconds between the page's load and its end; undefined means that
// it never loaded. At 0 the user cannot have paid yet, so the payment has failed. At 550 a card
// may have been entered, so the result must be "unknown".
test.each([
  ['it is lost before the page has come', undefined, loseLine, { status: 'failed', message: offline }],
  ['it is lost as the page seems to come', 0, loseLine, { status: 'failed', message: offline }],
  ['it is lost once the page could be used', 550, loseLine, { status: 'unknown' }],
  ['somebody leaves the page that could be used', 550, goBackFromPage, { status: 'unknown' }],
])(
  'nobody is told that a payment has failed which may have gone through: %s',
  async (_, shownFor, end, result) => {
    const told = await pay({ paymentDetails: bill })
    await waitFor(() => expect(mockPage).toBeDefined())
    if (shownFor !== undefined) {
      await act(async () => mockPage!.onLoad!(mockPage!.url!))
      // Waits in real time, because the screen tells from the time elapsed whether the page could
      // be used.
      await act(() => new Promise((done) => setTimeout(done, shownFor)))
    }
    await end()
    expect(told).toEqual([result])
  },
)

test('a verdict closes the card page only, not the screen that a notification has opened above it', async () => {
  const told = await pay({ paymentDetails: bill })
  await waitFor(() => expect(mockPage).toBeDefined())
  // The card page now lies in the middle of the stack. Simply going back after the verdict would
  // close the inbox and leave the card page open.
  await act(async () => navigationRef.dispatch(StackActions.push('Inbox')))
  await answer('pay')
  expect(told).toEqual([{ status: 'success' }])
  expect(opened()).toEqual(['Bills', 'Inbox'])
})

test('a tap that comes while the card page opens leaves the payment alone', async () => {
  const told = await pay({ paymentDetails: bill })
  // The second call ends at once as "dismissed" and opens no second transaction, while the first
  // goes on.
  expect(await pay({ paymentDetails: bill })).toEqual([{ status: 'dismissed' }])
  await answer('pay')
  expect(told).toEqual([{ status: 'success' }])
  expect(sent('expresspay')).toHaveLength(1)
})

test('whoever leaves has not paid, and nothing that comes later changes that', async () => {
  const told = await pay({ paymentDetails: bill })
  await waitFor(() => expect(mockPage).toBeDefined())
  await act(async () => navigationRef.goBack())
  expect(told).toEqual([{ status: 'failed' }])
  // The page's last props outlive its screen, so this delivers a verdict after the user has left.
  // The list must stay at one entry.
  await answer('pay')
  expect(told).toHaveLength(1)
  expect(opened()).toEqual(['Bills'])
})

test('a screen opened by its name hands back texts; opened again, it leaves the old payment for the new one', async () => {
  const open = async () => {
    const getback = jest.fn()
    await act(async () => go('GenrelPayment', { paymentDetails: bill, getback }))
    return getback
  }
  const first = await open()
  const second = await open()
  // Opening the screen again ends the first payment. Its page had not loaded, so it counts as
  // failed and not as unknown.
  expect(first.mock.calls).toEqual([['PAYMENT FAILED', undefined, { status: 'failed' }]])
  await answer('decline')
  // The flag marks the text as the gateway's own words; the fixed texts for failure and success
  // come without it.
  expect(second).toHaveBeenCalledWith(expect.stringMatching(/^Your bank/), 'customError', expect.anything())
  const third = await open()
  await answer('pay')
  expect(third).toHaveBeenCalledWith('PAYMENT SUCCESS', undefined, { status: 'success' })
  expect([first, second, third].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1])
})

// In the last row the body claims success, yet HTTP 500 alone has to close the precinct.
test.each([
  ['in so many words', { body: { status: 'fail', message: 'Closed' } }],
  ['by HTTP 400', { status: 400, body: { status: 'fail' } }],
  ['by HTTP 500', { status: 500, body: { status: 'success' } }],
])('a precinct closed %s: that is said and nothing is sent; a second tap asks nothing', async (_, fault) => {
  // The delay keeps the question about the precinct open, so that the second tap falls into it.
  faults.next('getPaymentMid', { delay: 20, ...fault })
  const first = await pay({ paymentDetails: bill })
  expect(await pay({ paymentDetails: bill })).toEqual([{ status: 'dismissed' }])
  await screen.findByText('Service Unavailable')
  // The first payment ends only when the notice is closed.
  await goBack()
  expect(first).toEqual([{ status: 'dismissed' }])
  expect(sent('expresspay')).toEqual([])
})

// Silence is not a closed precinct: the payment fails with the connection's message instead of
// showing the notice.
test('while nobody knows whether the precinct takes bills, none is paid', async () => {
  faults.next('getPaymentMid', { drop: true })
  const told = await pay({ paymentDetails: bill })
  await waitFor(() => expect(told).toEqual([{ status: 'failed', message: offline }]))
  expect(sent('expresspay')).toEqual([])
})

test('whoever leaves while the bill becomes a transaction asks for no page', async () => {
  faults.next('expresspay', { delay: 300 })
  const told = await pay({ paymentDetails: bill })
  await waitFor(() => expect(opened()).toContain('GenrelPayment'))
  await act(async () => navigationRef.goBack())
  // The `apiLogger` call serves as the sign that the delayed step is over: there is none when the
  // user leaves, and one later.
  expect(sent('apiLogger')).toEqual([])
  await waitFor(() => expect(sent('apiLogger')).toHaveLength(1))
  // Leaves time for a wrong `makepayment` to go out; checked at once, its absence would prove
  // nothing.
  await act(() => new Promise((done) => setTimeout(done, 50)))
  expect(told).toEqual([{ status: 'failed' }])
  expect(sent('makepayment')).toEqual([])
})

test('the page is covered while it loads, though not for ever, and a way out ends it before it has come', async () => {
  const cover = () => screen.queryByText('Please do not press back or close the app.')
  const load = (isLoading: boolean, address = 'https://gateway.test/successPayment') =>
    act(async () => mockPage!.onLoading!(isLoading, address))
  const told = await pay({ paymentDetails: bill })
  await waitFor(() => expect(mockPage).toBeDefined())
  await load(false)
  expect(cover()).toBeNull()

  // The fake clock has to run before the cover appears, or the cover's timer would be a real one
  // and advancing by a minute would not reach it.
  jest.useFakeTimers()
  await load(true)
  expect(cover()).not.toBeNull()
  await act(async () => jest.advanceTimersByTime(60_000))
  jest.useRealTimers()
  expect(cover()).toBeNull()
  // Lifting the cover is no verdict; the payment is still open.
  expect(told).toEqual([])

  // A way out counts as soon as its address begins to load. `onLoad` is not called here, and the
  // payment still ends as declined.
  await load(true, `${settings.portal}/dashboard/index`)
  expect(told).toEqual([{ status: 'declined' }])
})

test('online rent names its transaction in a form, without an amount', async () => {
  const settle = jest.fn()
  const transaction_id = openTransaction(backEnd.town, 5000, settle)
  // The amount is handed over on purpose, to show below that rent leaves it out.
  const paymentBookings = { id_user: '1001', transaction_id, amount: 5000 }
  const told = await pay({ title: 'rentalOnline', paymentBookings })
  await answer('pay')
  expect(told).toEqual([{ status: 'success' }])
  expect(settle).toHaveBeenCalledTimes(1)
  // `toEqual` allows no further keys, so a `payAmount` of 5000 would fail here.
  expect(sent('makepayment')).toEqual([
    { payment_trans_id: transaction_id, id_user: '1001', loginhistory_id: '0' },
  ])
})

describe('with a choice', () => {
  const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))
  test('the other ways get the bank details, and none of the keys that came with them', async () => {
    const told = await pay({ paymentDetails: bill, choice })
    await press('Other Payment Mode')
    await waitFor(() => expect(told).toEqual([{ status: 'dismissed' }]))
    const { bankDetails, id_unit } = navigationRef.getCurrentRoute()!.params as Required<OtherPaymentParams>
    expect(bankDetails.bank_name).toBe('Sandpiper Demo Bank')
    // Any key without the `bank_` prefix, such as `account_mid`, would have leaked from the
    // gateway's data.
    expect(Object.keys(bankDetails).filter((name) => !name.startsWith('bank_'))).toEqual([])
    expect(id_unit).toMatchObject([{ id_property: '1213' }])
  })

  describe('for a unit that is not the current one', () => {
    const unit = { id_property: '3401', id_precinct: '341', id_community: '34', unit_name: 'C-1' }
    const booking = { unit, choice, paymentBookings: { id_user: '1001', transaction_id: 'T5' } }
    // Only community 34 changes its type. Community 12 stays "P", so a difference on screen can
    // come only from the unit being paid for.
    const own = (owner_type: string) =>
      act(async () => {
        const communities = [
          { id_community: 12, owner_type: 'P' },
          { id_community: 34, owner_type },
        ]
        store.dispatch({ type: ActionTypes.SET_MASTER_SUCCESS, payload: { communities } })
      })

    test('its precinct is asked, and the other ways open for it, of which the app is told', async () => {
      await own('P')
      const told = await pay(booking)
      await press('Other Payment Mode')
      await waitFor(() => expect(opened()).toEqual(['Bills', 'OtherPaymentMode']))
      // The precinct goes to the server as the text "341", but to the other page as the number
      // 341.
      expect(sent('getPaymentMid')[0]).toEqual({ id_precinct: '341' })
      const params = navigationRef.getCurrentRoute()?.params as OtherPaymentParams
      expect(params).toMatchObject({ id_community: '34', id_precinct: 341, id_unit: [unit] })
      // Must come before going back. The first outcome settles the visit, so leaving first would
      // not count as reported.
      await act(async () => params.onSent!())
      await goBackFromPage()
      expect(told).toEqual([{ status: 'reported' }])
    })

    test('its community decides on the ways, and is named to the wallet', async () => {
      await own('U')
      const data = { payment_geteway_type: 'ADCB', apple_pay: 'Y', account_mid: 7 }
      // The fault serves as a made-up answer that offers Apple Pay; its account 7 returns in the
      // merchant id `adcb_7_aed`.
      faults.next('getPaymentMid', { body: { status: 'success', data } })
      jest.mocked(askWallet).mockResolvedValueOnce({ text: '{}', complete: jest.fn() })
      const told = await pay(booking)
      await screen.findByRole('button', { name: 'Apple Pay' })
      expect(screen.queryByText('Other Payment Mode')).toBeNull()
      await press('Apple Pay')
      await waitFor(() => expect(told).toHaveLength(1))
      // The unit holds its community as the text "34", the list as a number, and the number is
      // what goes to the server.
      expect(sent('apiPayments')).toMatchObject([
        { id_unit: '3401', id_precinct: '341', id_community: 34, post_type: 'LT', merchantID: 'adcb_7_aed' },
      ])
    })

    test('its office is the one to call', async () => {
      await pay({ unit, paymentDetails: { ...bill, id_precinct: 341 } })
      // The address stands inside a longer sentence, hence the inexact match.
      await screen.findByText(settings.paymentOffices[34].mail, { exact: false })
      await goBack()
    })
  })

  // "Refused" needs a clear no from the server. A pending status, a dropped line and an HTTP 500
  // leave it open whether money has moved, so they end as "unknown", even where the broken reply's
  // body says success.
  test.each([
    ['paid', {}, { status: 'success' }],
    ['refused', { body: { status: 'fail', message: 'No', data: {} } }, { status: 'failed', message: 'No' }],
    ['refused inside', { body: refused }, { status: 'failed', message: 'No open bills' }],
    ['undecided', { body: { status: 'pending', data: {} } }, { status: 'unknown' }],
    ['lost', { drop: true }, { status: 'unknown' }],
    ['broken', { status: 500, body: { status: 'success' } }, { status: 'unknown' }],
  ])('the wallet says what the server says: %s', async (_, fault, result) => {
    faults.next('apiPayments', fault)
    const complete = jest.fn()
    // Holds the wallet's answer back until the test calls `allow`. The promise's callback runs at
    // once, so the empty function is replaced before anyone can call it.
    let allow = () => undefined as void
    const allowed = new Promise<WalletToken>((give) => {
      allow = () => give({ text: '{}', complete })
    })
    jest.mocked(askWallet).mockReturnValueOnce(allowed)

    const told = await pay({ paymentDetails: bill, choice })
    await press('Apple Pay')
    // Going back while the wallet is busy must change nothing: the progress text stays and the
    // result still arrives.
    await goBack()
    expect(screen.getByText('Processing your payment..')).toBeTruthy()
    await act(async () => allow())
    await waitFor(() => expect(told).toEqual([result]))
    // The sheet is told exactly once, and hears true only for a paid one.
    expect(complete.mock.calls).toEqual([[result.status === 'success']])
  })

  test('a wallet pays for the home that was chosen when the payment began', async () => {
    jest.mocked(askWallet).mockResolvedValueOnce({ text: '{}', complete: jest.fn() })
    const told = await pay({ paymentDetails: bill, choice })
    // Switches the current unit while the choice is open; the request must still name 1213, not
    // 1222.
    await act(async () => choose('1222'))
    await press('Apple Pay')
    await waitFor(() => expect(told).toEqual([{ status: 'success' }]))
    expect(sent('apiPayments')).toMatchObject([{ id_unit: '1213' }])
  })

  test('whoever closes the wallet may still choose another way', async () => {
    // An undefined answer means that nothing was tried, so the choice stays open and the card can
    // follow without any wallet request.
    jest.mocked(askWallet).mockResolvedValueOnce(undefined)
    const told = await pay({ paymentDetails: bill, choice })
    await press('Apple Pay')
    await press('Pay with Credit / Debit Card')
    await answer('pay')
    expect(told).toEqual([{ status: 'success' }])
    expect(sent('apiPayments')).toEqual([])
  })
})
