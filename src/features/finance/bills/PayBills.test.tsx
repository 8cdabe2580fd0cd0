import { act, fireEvent, screen, within } from '@testing-library/react-native'
import { store } from '@/core/store'
import { selectUnits } from '@/server/session/choose'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import PayBills from './PayBills'

jest.mock('./PayBillsMark', () => ({ PayBillsMark: ({ children }: { children: unknown }) => children }))

const backEnd = connectBackEnd()

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }))
const toPay = (sum: string) => within(screen.getByTestId('Headline')).findByText(`AED ${sum}`)
const chooseUnit = (name: string) =>
  store.dispatch(
    selectUnits(store.getState().sessions.masterData.units!.filter((unit) => unit.unit_name === name)),
  )

beforeEach(async () => {
  await signInAs('Mariam')
  chooseUnit('B-0702')
})

test('what is due stays ticked; other ticks outlast a look at an invoice, but not another unit', async () => {
  await renderScreens({ PayBills })
  await toPay('120.00')
  await tick('Invoice INV-240104')
  await tick('Total Payable')
  await press('View Invoice INV-240103')
  await screen.findByText('Invoice #INV-240103')
  await press('Close')
  await toPay('4,095.00')

  await act(async () => chooseUnit('A-1204'))
  await toPay('5,424.05')
  await act(async () => chooseUnit('B-0702'))
  await toPay('120.00')
})

test('invoices that did not arrive are no amount, and can be asked for again', async () => {
  backEnd.faults.next('getallunitinvoices', { drop: true })
  await renderScreens({ PayBills })
  await toPay('–')
  expect(screen.getByRole('button', { name: 'PAY NOW' })).toBeDisabled()
  await press('Try again')
  await toPay('120.00')
})
