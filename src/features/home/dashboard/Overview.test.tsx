import { reloadAppAsync } from 'expo'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { store } from '@/core/store'
import { getData, userEntry } from '@/server/session/phoneStorage'
import { selectUnits } from '@/server/session/choose'
import { closeSession, openSession } from '@/shell/session'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import Overview from './Overview'

jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: jest.fn() }))
// They come when the screen has been quiet for a while.
jest.mock('./Marks', () => ({ Marks: () => null }))
const mockPay = jest.fn()
jest.mock('@/flows/payment/usePayment', () => ({ usePayment: () => ({ pay: mockPay }) }))

const backEnd = connectBackEnd()

beforeEach(() => {
  // They would lie over the dashboard.
  backEnd.town.announcements.length = 0
})
afterEach(() => act(async () => store.dispatch(closeSession())))

async function open() {
  await signInAs('Mariam')
  backEnd.calls.length = 0
  await act(async () => void store.dispatch(openSession()))
  await renderScreens({ Overview })
}

const choose = (name: string) =>
  act(async () => {
    const { units = [] } = store.getState().sessions.masterData
    store.dispatch(selectUnits(units.filter(({ unit_name }) => unit_name === name)))
  })
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
const called = () => backEnd.calls.map(({ path }) => path)
const renewed = [
  'getallunitinvoicesamount',
  'gettotalsrvreqcount',
  'gettotalfeedbackcount',
  'getcommunitylifestyle',
  'getcommunitywall',
  'getuserdocuments',
  'getPopupNotification',
]

test('a start asks for everything once, another unit for all of it anew, and nothing of the former stays', async () => {
  await open()
  await screen.findByText(/12,159.80/)
  await waitFor(() => expect(called()).toHaveLength(19))
  expect(new Set(called()).size).toBe(19)

  backEnd.calls.length = 0
  backEnd.faults.next('getallunitinvoicesamount', { delay: 60 })
  await choose('A-1204')
  expect(screen.queryByText(/12,159.80/)).toBeNull()
  expect(renewed.filter((call) => !called().some((path) => path.endsWith(call)))).toEqual([])

  await choose('Villa 14')
  await screen.findByText(/2,640.75/)
  await act(async () => new Promise((settled) => setTimeout(settled, 80)))
  expect(screen.getByText(/2,640.75/)).toBeTruthy()
})

test('what is typed is what is paid, for the unit on screen, and the total is then asked for again', async () => {
  await open()
  await choose('A-1204')
  await screen.findByText(/5,424.05/)
  await press('Express Pay ')
  await fireEvent.changeText(screen.getByLabelText('Edit Amount'), '100,257')
  mockPay.mockResolvedValue({ status: 'success' })
  backEnd.faults.next('getallunitinvoicesamount', { status: 500 })
  await press('Proceed to Pay')

  const paymentDetails = expect.objectContaining({ payable_amount: 100.25, id_unit: '1213', id_user: '7101' })
  expect(mockPay).toHaveBeenCalledWith({ paymentDetails, choice: undefined })
  await screen.findByText('Payment Success')
  await fireEvent.press(screen.getByLabelText('Close'))
  // The old amount may be paid by now: without a new one there is none.
  expect(screen.queryByText(/5,424.05/)).toBeNull()
  await press('Try again')
  await screen.findByText(/5,424.05/)
})

test('a sign-in that the server has ended leads out', async () => {
  backEnd.faults.next('loginsetforuser', { body: { status: 'fail' } })
  await open()
  await press('logout')
  await waitFor(() => expect(store.getState().user.data.id_user).toBeNull())
})

test('a sign-in that belongs to another account now starts the app anew as that one', async () => {
  const daniel = { id_user: '1002', email: 'daniel@example.com', update_profile: '{"tnc":1}' }
  backEnd.faults.next('loginsetforuser', { body: { status: 'success', data: daniel } })
  await open()
  await waitFor(() => expect(reloadAppAsync).toHaveBeenCalled())
  expect(await getData(userEntry)).toMatchObject(daniel)
})
