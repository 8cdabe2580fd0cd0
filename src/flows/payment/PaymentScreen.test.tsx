/*
 * Plays the card page's web view events by hand on the payment screen and checks what the opener
 * hears through `getback`. The screen is pushed over a plain `Bills` screen, with a connected back
 * end answering its requests. In the first table the steps before the last must leave the opener
 * waiting, and the last must bring one verdict and lead back to `Bills`. The second table makes
 * the request for the page fail and looks at the status that is handed over.
 */
import { View } from 'react-native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { settings } from '@/core/settings'
import { connectBackEnd, renderScreens } from '@/testing/inApp'
import { go, navigationRef } from '@/ui/navigation/go'
import { openTransaction } from '../../../demo/routes/gateway'
import PaymentScreen from './PaymentScreen'

// The library's own script runs, and hears what its native side would send.
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({}))

// Screens hand a callback over with the payment, of which the navigator warns.
jest.spyOn(console, 'warn').mockImplementation(() => undefined)

const backEnd = connectBackEnd()

const form = 'https://gateway.test/form'
const paid = `${settings.portal}/successPayment`
/**
 * The reason travels in base64 within the address, and the opener is expected to get it decoded,
 * as 'No funds'.
 */
const declined = `${settings.portal}/cancelPaymentMsg?msgCode=${btoa('No funds')}`

/**
 * Gives back a step to run later, because the tables are built before there is a screen. Finding
 * the page by its label also waits until it is there.
 */
const report = (event: string, url: string) => async () =>
  fireEvent(await screen.findByLabelText('Card payment'), event, {
    nativeEvent: { url, loading: false },
    persist: () => undefined,
    isDefaultPrevented: () => false,
  })
const asksFor = (url: string) => report('loadingStart', url)
const hasLoaded = (url: string) => report('loadingFinish', url)
const failsAt = (url: string) => report('loadingError', url)
/**
 * Going back unmounts the screen, and it is the clean-up of its effect that tells the verdict
 * then.
 */
const leaves = () => act(async () => navigationRef.goBack())

const success = 'PAYMENT SUCCESS'

test.each([
  ['it has loaded', [asksFor(paid)], hasLoaded(paid), success],
  ['a refusal has loaded', [asksFor(declined)], hasLoaded(declined), 'No funds'],
  ['it has loaded, not the page before it', [asksFor(paid), hasLoaded(form)], hasLoaded(paid), success],
  [
    'it has led on to another page',
    [asksFor(paid), asksFor(`${form}/thanks`)],
    hasLoaded(`${form}/thanks`),
    success,
  ],
  ['it leads on to the portal', [asksFor(paid)], asksFor(`${settings.portal}/dashboard/index`), success],
  ['it has failed, which iOS tells of the page before', [asksFor(paid)], failsAt(form), success],
  ['the resident leaves', [asksFor(paid)], leaves, success],
])('the server’s own end counts only once %s', async (_, before, last, verdict) => {
  const getback = jest.fn()
  const paymentBookings = { id_user: '1001', transaction_id: openTransaction(backEnd.town, 50, jest.fn()) }
  await renderScreens({ Bills: View, GenrelPayment: PaymentScreen })
  await act(async () => go('GenrelPayment', { title: 'Class', paymentBookings, getback }))
  // The form is asked for and loaded first in each case, so the verdict comes after a page has
  // been shown.
  for (const step of [asksFor(form), hasLoaded(form), ...before]) await step()
  expect(getback).not.toHaveBeenCalled()

  await last()
  // Comparing the whole list of calls also catches a second verdict, such as one told again while
  // the screen unmounts.
  expect(getback.mock.calls.map(([text]) => text)).toEqual([verdict])
  expect(navigationRef.getCurrentRoute()?.name).toBe('Bills')
})

test.each([
  ['refuses', { body: { status: 'fail', message: 'No' } }, 'void'],
  ['refuses with an HTTP error', { status: 400, body: { message: 'No' } }, 'void'],
  ['names no page', { body: { status: 'success', data: {} } }, 'void'],
  ['has broken down', { status: 503, body: { message: 'No' } }, 'failed'],
  ['is not reached', { drop: true }, 'failed'],
] as const)('the opener hears whether its transaction is void: the server %s', async (_, fault, status) => {
  const getback = jest.fn()
  const paymentBookings = { id_user: '1001', transaction_id: 'PT-1' }
  backEnd.faults.next('makepayment', fault)
  await renderScreens({ Bills: View, GenrelPayment: PaymentScreen })
  await act(async () => go('GenrelPayment', { title: 'Class', paymentBookings, getback }))
  await waitFor(() => expect(getback).toHaveBeenCalled())

  // The result is the third argument, after the two texts. It may carry a message too, so only its
  // status is compared.
  expect(getback.mock.lastCall[2]).toMatchObject({ status })
})
