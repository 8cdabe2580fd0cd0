import { act, screen, waitFor } from '@testing-library/react-native'
import { store } from '@/core/store'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { go } from '@/ui/navigation/go'
import { RequestDetails } from '../details/RequestDetails'
import ServiceRequest from './ServiceRequest'

// Gestures need a phone.
jest.mock('@/ui/filter/UnitFilter', () => ({ UnitFilter: () => null }))
jest.mock('../details/RequestDetails', () => ({ RequestDetails: jest.fn(() => null) }))
const details = jest.mocked(RequestDetails)

const backEnd = connectBackEnd()
const open = (params?: object) => act(async () => go('ServiceRequest', params))
/** Which request the sheet was opened with last; it closes again. */
const shown = async () => {
  await waitFor(() => expect(details).toHaveBeenCalled())
  const { request, onClose } = details.mock.lastCall![0]
  await act(async () => onClose())
  details.mockClear()
  return request
}

test('the requests of one unit are listed, and a message opens the one that it speaks of', async () => {
  await signInAs('Mariam')
  await renderScreens({ MainTabRoute: () => null, ServiceRequest })

  await open({ request_id: 30417, selected: 1, service_req_category: 6 })
  expect(await shown()).toMatchObject({ request_number: 'SR-30417', id_service_category: '6' })
  expect(store.getState().sessions.filteredData.units).toHaveLength(1)
  const ofUnit = backEnd.town.requests.filter((one) => one.id_user === '1001' && one.id_property === '1213')
  expect(screen.getAllByTestId(/^ServiceRequestDetails/)).toHaveLength(ofUnit.length)

  // The same message again, and one about a request of another unit.
  await open({ request_id: '30417' })
  expect(details).not.toHaveBeenCalled()
  await open({ request_id: '30418', service_req_category: 10 })
  expect(await shown()).toEqual({ request_id: '30418', id_service_category: 10 })

  // Closed, and nobody has said yet how it went.
  await open({ request_id: 30419 })
  await waitFor(() => screen.getByText('Rate Us'))
})
