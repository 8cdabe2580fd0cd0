/*
 * Drives the Pay Bills screen as a signed-in user would, with a test back end behind it and a
 * mocked wallet. The tests follow the amount in the headline through ticking, changing units,
 * paying and failed requests, and check what the wallet and the server were told. Faults are
 * queued by request name and met by the next such request, so where a test queues one decides
 * which load it hits.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native'
import { store } from '@/core/store'
import { askWallet } from '@/platform/wallet'
import { selectUnits } from '@/server/session/choose'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import PayBills from './PayBills'

// The guide is replaced by its children, which leaves just the pay button.
jest.mock('./PayBillsMark', () => ({ PayBillsMark: ({ children }: { children: unknown }) => children }))
jest.mock('@/platform/wallet', () => ({ wallet: 'google', askWallet: jest.fn() }))

const backEnd = connectBackEnd()

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }))
const toPay = (sum: string) => within(screen.getByTestId('Headline')).findByText(`AED ${sum}`)
const chooseUnit = (name: string) =>
  store.dispatch(
    selectUnits(store.getState().sessions.masterData.units!.filter((unit) => unit.unit_name === name)),
  )

// Signing in has to come first: chooseUnit picks from the units in the store's master data and
// takes for granted that they are there.
beforeEach(async () => {
  await signInAs('Mariam')
  chooseUnit('B-0702')
})

test('what is due stays ticked; other ticks outlast a look at an invoice, but not another unit', async () => {
  await renderScreens({ PayBills })
  await toPay('120.00')
  await tick('Invoice INV-240104')
  // Total Payable ticks whatever is still left out, so the sum grows from the 120.00 that is due
  // to 4,095.00.
  await tick('Total Payable')
  await press('View Invoice INV-240103')
  await screen.findByText('Invoice #INV-240103')
  await press('Close')
  await toPay('4,095.00')

  // The ticks are dropped as soon as the unit's id_property differs. Coming back to B-0702
  // therefore starts again from 120.00, not from 4,095.00.
  await act(async () => chooseUnit('A-1204'))
  await toPay('5,424.05')
  await act(async () => chooseUnit('B-0702'))
  await toPay('120.00')
})

test('bills of several types show one total, and the wallet is charged that', async () => {
  jest.mocked(askWallet).mockResolvedValue({ text: 'token', complete: jest.fn() })
  chooseUnit('A-1204')
  await renderScreens({ PayBills })
  await toPay('5,424.05')
  // The headline, Total Payable and Due Immediately: with nothing ticked by hand, all three agree
  // for this unit.
  expect(screen.getAllByText('AED 5,424.05')).toHaveLength(3)

  await press('PAY NOW')
  await fireEvent.press(await screen.findByRole('button', { name: 'Pay with Google Pay...' }))
  await screen.findByText('Payment Success')
  await press('Close')
  expect(askWallet).toHaveBeenCalledWith(expect.objectContaining({ total: 5424.05 }))
  expect(backEnd.sent('apiPayments')).toMatchObject([{ id_unit: '1213', payable_amount: 5424.05 }])
  await screen.findByText('No Invoices')
})

test('a wallet whose answer was lost may have paid: the bills are asked for again', async () => {
  jest.mocked(askWallet).mockResolvedValue({ text: 'token', complete: jest.fn() })
  await renderScreens({ PayBills })
  await toPay('120.00')
  await press('PAY NOW')
  backEnd.faults.next('apiPayments', { drop: true })
  // Queued after the first load, so it is the reload following the lost payment that gets the
  // empty list. With no invoice left to select, the headline falls to 0.00.
  backEnd.faults.next('getallunitinvoices', { body: { status: 'success', data: [] } })
  await fireEvent.press(await screen.findByRole('button', { name: 'Pay with Google Pay...' }))
  await screen.findByText(/look at Payment History before you pay again/)
  await press('Close')
  await toPay('0.00')
})

test('the breakdown shows the late fee that a payment names', async () => {
  jest.mocked(askWallet).mockResolvedValue({ text: 'token', complete: jest.fn() })
  // Two rows with different fees show that only the first counts: 20.00 is both displayed and
  // sent, neither 35.00 nor the sum of 55.00.
  const data = [{ total_penalty_amount: '20.00' }, { total_penalty_amount: '35.00' }]
  backEnd.faults.next('getallunitinvoicesamount', { body: { status: 'success', data } })
  await renderScreens({ PayBills })
  await toPay('120.00')
  await press('View Breakdown')
  expect(screen.getByText('AED 20.00')).toBeTruthy()
  await press('Close')
  await press('PAY NOW')
  await fireEvent.press(await screen.findByRole('button', { name: 'Pay with Google Pay...' }))
  await screen.findByText('Payment Success')
  await press('Close')
  expect(backEnd.sent('apiPayments')).toMatchObject([{ penality_amount: '20.00' }])
})

test('invoices that did not arrive are no amount, and can be asked for again', async () => {
  backEnd.faults.next('getallunitinvoices', { drop: true })
  await renderScreens({ PayBills })
  // A lost list makes payable undefined, which is drawn as a dash. A zero here would claim that
  // nothing is owed.
  await toPay('–')
  expect(screen.getByRole('button', { name: 'PAY NOW' })).toBeDisabled()
  await press('Try again')
  await toPay('120.00')
})
