import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { RouteName } from '@/core/routes'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { go, navigationRef } from '@/ui/navigation/go'
import MyBookings from './mine/MyBookings'
import RenewalStorage from './storage/RenewalStorage'
import StorageDetails from './storage/StorageDetails'

// Gestures need a phone.
jest.mock('@/ui/filter/UnitFilter', () => ({ UnitFilter: () => null }))

const backEnd = connectBackEnd()
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text)

async function open(resident: string, name: RouteName, params: object) {
  await signInAs(resident)
  await renderScreens({ MainTabRoute: () => null, MyBookings, RenewalStorage, StorageDetails })
  await act(async () => go(name, params))
}

test('a notification opens its own kind only, also when the comments fail', async () => {
  backEnd.faults.next('getcoursecomments', { status: 500 })
  await open('Mariam', 'MyBookings', {
    request_id: 8202,
    community: 12,
    service_req_category: '21',
    fromNotification: true,
  })
  await screen.findByText('Monthly - 300.00 AED')
  expect([...backEnd.sent('mybookingreqdetails'), ...backEnd.sent('strbkdetail')]).toEqual([])
})

test('amounts go with the months that they were for, and a tenant books no longer than the tenancy', async () => {
  await open('Omar', 'StorageDetails', { id_community_storage: 651 })
  await type('Months', '3')
  await screen.findByText('AED 1,130.00')
  backEnd.faults.next('chckstramt', { delay: 300 })
  await type('Months', '4')
  expect(screen.queryByText('AED 1,130.00')).toBeNull()
  await type('Months', '12')
  await screen.findByText('AED 3,020.00')
  screen.getByText('Tenacy has been expired Please enter month less than 12')
})

test.each([
  [{ body: { status: 'fail', msg: 'Not this month', data: { payment_trans_id: 'PT-1' } } }, 'Not this month'],
  [{ body: { status: 'success', msg: 'Renewed', data: {} } }, 'Failed !'],
  [{ drop: true }, 'Please check your internet connection and try again.'],
])('a renewal that ends in %j says so and keeps the form', async (fault, words) => {
  await open('Mariam', 'RenewalStorage', {
    id_community_storage: 654,
    id_storage_booking: 8301,
    id_unit: 1213,
  })
  await press('Short Term')
  await type('Purpose Of Use', 'Bicycles')
  await fireEvent.press(screen.getByRole('checkbox'))
  await waitFor(() => expect(screen.getByRole('button', { name: 'Pay & Book' })).toBeEnabled())
  backEnd.faults.next('/rnwlstrbk', fault)
  await press('Pay & Book')
  await press('I AGREE')
  await screen.findByText(words)
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(navigationRef.getCurrentRoute()?.name).toBe('RenewalStorage')
  screen.getByDisplayValue('Bicycles')
})
