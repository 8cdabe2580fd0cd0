import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { store } from '@/core/store'
import { userLogin } from '@/server/actions/signIn'
import { getFullUnitData } from '@/server/actions/unitData'
import { LayerHost } from '@/ui/layers/LayerHost'
import { go, navigationRef } from '@/ui/navigation/go'
import { createBackEnd } from '../../../../demo/backEnd'
import { RequestDetails } from '../details/RequestDetails'
import ServiceRequest from './ServiceRequest'

// Gestures need a phone.
jest.mock('@/ui/filter/UnitFilter', () => ({ UnitFilter: () => null }))
jest.mock('../details/RequestDetails', () => ({ RequestDetails: jest.fn(() => null) }))
const details = jest.mocked(RequestDetails)

const backEnd = createBackEnd()
global.fetch = (url, init) => backEnd.fetch(new Request(url as string, init))

const Stack = createNativeStackNavigator()
const Nothing = () => null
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
  const login = { username: 'mariam@example.com', password: 'marina1', logic_source: 'ios' }
  await store.dispatch(userLogin(login, 'login'))
  await store.dispatch(getFullUnitData(store.getState().user.data))
  await render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <LayerHost>
          <Stack.Navigator>
            <Stack.Screen name="MainTabRoute" component={Nothing} />
            <Stack.Screen name="ServiceRequest" component={ServiceRequest} />
          </Stack.Navigator>
        </LayerHost>
      </NavigationContainer>
    </Provider>,
  )

  await open({ request_id: 30417, selected: 1, service_req_category: 6 })
  expect(await shown()).toMatchObject({ request_number: 'SR-30417', id_service_category: '6' })
  expect(store.getState().sessions.filteredData.units).toHaveLength(1)
  expect(screen.getAllByTestId(/^ServiceRequestDetails/)).toHaveLength(2)

  // The same message again, and one about a request of another unit.
  await open({ request_id: '30417' })
  expect(details).not.toHaveBeenCalled()
  await open({ request_id: '30418', service_req_category: 10 })
  expect(await shown()).toEqual({ request_id: '30418', id_service_category: 10 })

  // Closed, and nobody has said yet how it went.
  await open({ request_id: 30419 })
  await waitFor(() => screen.getByText('Rate Us'))
})
