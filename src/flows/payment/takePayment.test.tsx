import { View } from 'react-native'
import { StackActions } from '@react-navigation/native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { typesOf } from '@/core/actionTypes'
import { store } from '@/core/store'
import { askWallet, type WalletToken } from '@/platform/wallet'
import type { WebPageProps } from '@/platform/WebPage.types'
import { connectBackEnd, renderScreens } from '@/testing/inApp'
import { getLayers } from '@/ui/layers/layers'
import { go, navigationRef } from '@/ui/navigation/go'
import type { Payment, PaymentResult } from './payment'
import PaymentScreen from './PaymentScreen'
import { takePayment } from './takePayment'

jest.mock('@/platform/wallet', () => ({ wallet: 'apple', askWallet: jest.fn() }))

jest.mock('./routes', () => ({ loadScreen: async () => true }))

/** The gateway's page, as long as the app shows one. */
let mockPage: WebPageProps | undefined
jest.mock('@/platform/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    mockPage = props
    return null
  },
}))

// Screens hand a callback over with the payment, of which the navigator warns.
jest.spyOn(console, 'warn').mockImplementation(() => undefined)

const backEnd = connectBackEnd()
const { faults, sent } = backEnd

function choose(id_unit: string) {
  const { communities, units } = backEnd.town
  const chosen = { communities, units: units.filter((unit) => unit.id_property === id_unit) }
  store.dispatch({ type: typesOf('SET_FILTER').SUCCESS, payload: chosen })
}

beforeEach(async () => {
  mockPage = undefined
  store.dispatch({ type: typesOf('GET_LOGIN').SUCCESS, payload: { data: { id_user: '1001' } } })
  choose('1213')
  await renderScreens({ Bills: View, GenrelPayment: PaymentScreen, Inbox: View })
})

const bill = { payable_amount: 318.4, id_precinct: 121, id_unit: '1213', id_user: '7101' }
const choice = { amount: 318.4, navigateToOtherMode: jest.fn() }
const owed = () =>
  backEnd.town.bills
    .filter((one) => one.id_property === '1213')
    .reduce((sum, { amount, penalty, paid }) => sum + amount + penalty - paid, 0)
const opened = () => navigationRef.getRootState()!.routes.map(({ name }) => name)

const goBack = () => act(async () => getLayers().at(-1)!.onBack())

/** Begins a payment and gives the list of everything that it is told. */
async function pay(payment: Payment) {
  const told: PaymentResult[] = []
  await act(async () => void store.dispatch(takePayment(payment)).then((result) => told.push(result)))
  return told
}

async function answer(choice: 'pay' | 'decline' | 'cancel') {
  await waitFor(() => expect(mockPage).toBeDefined())
  const { url, onAddress } = mockPage!
  mockPage = undefined
  const body = JSON.stringify({ answer: choice })
  const { headers } = await backEnd.fetch(new Request(url!, { method: 'POST', body }))
  await act(async () => onAddress!(`https://gateway.test${headers.get('location')}`))
}

test('a declined card, then a good one: each is told once, and what is paid is owed no longer', async () => {
  const before = owed()
  const declined = await pay({ paymentDetails: bill })
  await answer('decline')
  const message = 'Your bank said “no” to this card. Please try another one.'
  expect(declined).toEqual([{ status: 'failed', message }])
  expect(owed()).toBeCloseTo(before)

  const paid = await pay({ paymentDetails: bill })
  await answer('pay')
  expect(paid).toEqual([{ status: 'success' }])
  expect(declined).toHaveLength(1)
  expect(owed()).toBeCloseTo(before - 318.4)
  expect(opened()).toEqual(['Bills'])
})

const offline = 'Please check your internet connection and try again.'
const refused = { status: 'success', message: 'Success', data: { status: 'fail', message: 'No open bills' } }
const empty = { status: 'success', message: 'Success', data: { status: 'success' } }
test.each([
  ['no connection', 'expresspay', { drop: true }, offline],
  ['a refusal inside the answer', 'expresspay', { body: refused }, 'No open bills'],
  ['no transaction', 'expresspay', { body: empty }, undefined],
  ['the page refused', 'makepayment', { body: { status: 'fail', message: 'Closed' } }, 'Closed'],
  ['no page', 'makepayment', { body: empty }, undefined],
  ['a page that is a script', 'makepayment', { body: { data: { url: 'javascript:alert(1)' } } }, undefined],
])('a payment that cannot start has failed and says why: %s', async (_, call, fault, message) => {
  faults.next(call, fault)
  const told = await pay({ paymentDetails: bill })
  await waitFor(() => expect(told).toEqual([{ status: 'failed', message }]))
  expect(opened()).toEqual(['Bills'])
})

test.each([
  ['before the page has come, nothing was paid: try again', false, offline],
  ['after Pay was pressed, nobody knows: no word of trying again', true, undefined],
])('a lost connection: %s', async (_, hasCome, message) => {
  const told = await pay({ paymentDetails: bill })
  await waitFor(() => expect(mockPage).toBeDefined())
  if (hasCome) await act(async () => mockPage!.onLoad!())
  await act(async () => mockPage!.onLoading!(true))
  await act(async () => mockPage!.onError!())
  expect(told).toEqual([{ status: 'failed', message }])
})

test('a verdict closes the card page only, not the screen that a notification has opened above it', async () => {
  const told = await pay({ paymentDetails: bill })
  await waitFor(() => expect(mockPage).toBeDefined())
  await act(async () => navigationRef.dispatch(StackActions.push('Inbox')))
  await answer('pay')
  expect(told).toEqual([{ status: 'success' }])
  expect(opened()).toEqual(['Bills', 'Inbox'])
})

test('a tap that comes while the card page opens leaves the payment alone', async () => {
  const told = await pay({ paymentDetails: bill })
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
  expect(first.mock.calls).toEqual([['PAYMENT FAILED', undefined, { status: 'failed' }]])
  await answer('decline')
  expect(second).toHaveBeenCalledWith(expect.stringMatching(/^Your bank/), 'customError', expect.anything())
  const third = await open()
  await answer('pay')
  expect(third).toHaveBeenCalledWith('PAYMENT SUCCESS', undefined, { status: 'success' })
  expect([first, second, third].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1])
})

test('where a precinct takes no bills online, that is said and nothing is sent; a second tap asks nothing', async () => {
  faults.next('getPaymentMid', { delay: 20, body: { status: 'fail', message: 'Closed' } })
  const first = await pay({ paymentDetails: bill })
  expect(await pay({ paymentDetails: bill })).toEqual([{ status: 'dismissed' }])
  await screen.findByText('Service Unavailable')
  await goBack()
  expect(first).toEqual([{ status: 'dismissed' }])
  expect(sent('expresspay')).toEqual([])
})

describe('with a choice', () => {
  const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))
  test('the other ways open with the bank details of the precinct that is paid', async () => {
    const told = await pay({ paymentDetails: bill, choice })
    await press('Other Payment Mode')
    await waitFor(() => expect(told).toEqual([{ status: 'dismissed' }]))
    const bankDetails = expect.objectContaining({ bank_name: 'First Gulf Demo Bank' })
    expect(choice.navigateToOtherMode).toHaveBeenCalledWith(bankDetails)
  })

  test.each([
    ['paid', {}, true, 'success'],
    ['refused', { body: { status: 'fail', message: 'No', data: {} } }, false, 'failed'],
    ['lost', { drop: true }, false, 'failed'],
    ['broken', { status: 500, body: { status: 'success' } }, false, 'failed'],
  ])('the wallet says what the server says: %s', async (_, fault, isPaid, status) => {
    faults.next('apiPayments', fault)
    const complete = jest.fn()
    let allow = () => undefined as void
    const allowed = new Promise<WalletToken>((give) => {
      allow = () => give({ text: '{}', complete })
    })
    jest.mocked(askWallet).mockReturnValueOnce(allowed)

    const told = await pay({ paymentDetails: bill, choice })
    await press('Apple Pay')
    await goBack()
    expect(screen.getByText('Processing your payment..')).toBeTruthy()
    await act(async () => allow())
    await waitFor(() => expect(told).toEqual([{ status }]))
    expect(complete.mock.calls).toEqual([[isPaid]])
  })

  test('a wallet pays for the home that was chosen when the payment began', async () => {
    jest.mocked(askWallet).mockResolvedValueOnce({ text: '{}', complete: jest.fn() })
    const told = await pay({ paymentDetails: bill, choice })
    await act(async () => choose('1222'))
    await press('Apple Pay')
    await waitFor(() => expect(told).toEqual([{ status: 'success' }]))
    expect(sent('apiPayments')).toMatchObject([{ id_unit: '1213' }])
  })

  test('whoever closes the wallet may still choose another way', async () => {
    jest.mocked(askWallet).mockResolvedValueOnce(undefined)
    const told = await pay({ paymentDetails: bill, choice })
    await press('Apple Pay')
    await press('Pay with Credit / Debit Card')
    await answer('pay')
    expect(told).toEqual([{ status: 'success' }])
    expect(sent('apiPayments')).toEqual([])
  })
})
