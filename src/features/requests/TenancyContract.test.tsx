import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { store } from '@/core/store'
import { pickFile } from '@/platform/pickFile'
import { getFullUnitData } from '@/server/actions/unitData'
import { userLogin } from '@/server/actions/signIn'
import { LayerHost } from '@/ui/layers/LayerHost'
import { createBackEnd } from '../../../demo/backEnd'
import TenancyContract from './TenancyContract'

jest.mock('@/ui/HtmlText', () => ({ HtmlText: 'HtmlText' }))
jest.mock('@/platform/pickFile')
jest.useFakeTimers({ now: new Date('2026-03-20T12:00'), advanceTimers: true })

const backEnd = createBackEnd()
global.fetch = (url, init) => backEnd.fetch(new Request(url as string, init))

const Stack = createNativeStackNavigator()
const press = (name: string | RegExp) => fireEvent.press(screen.getByLabelText(name))
const pick = async (field: string, day: string) => {
  await press(new RegExp(`^Contract ${field} Date`))
  await press(day)
}

test('a tenant hands in the new contract, whose end leaves with a start that it does not fit', async () => {
  const login = { username: 'daniel@example.com', password: 'marina2', logic_source: 'ios' }
  await store.dispatch(userLogin(login, 'login'))
  await store.dispatch(getFullUnitData(store.getState().user.data))
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <LayerHost>
          <Stack.Navigator>
            <Stack.Screen name="TenancyContract" component={TenancyContract} />
          </Stack.Navigator>
        </LayerHost>
      </NavigationContainer>
    </Provider>,
  )
  await pick('Start', 'Tuesday, 17 February 2026')
  await pick('End', 'Wednesday, 4 March 2026')
  await pick('Start', 'Wednesday, 18 February 2026')
  screen.getByText('Please Select Contract End Date')
  await pick('End', 'Thursday, 5 March 2026')

  const contract = { uri: '', name: 'lease.pdf', extension: 'pdf', size: 9, read: async () => 'TGVhc2U=' }
  jest.mocked(pickFile).mockResolvedValue(contract)
  await fireEvent.press(screen.getAllByText('UPLOAD PHOTO')[0]!)
  await fireEvent.press(screen.getByText('Upload a File'))
  await waitFor(() => screen.getByLabelText('lease.pdf'))

  await press('Submit')
  await fireEvent.press(screen.getByText('I AGREE'))
  await waitFor(() => screen.getByText('Success'))
  expect(backEnd.calls.at(-1)!.body).toEqual({
    id_user: '1002',
    id_precinct: '121',
    id_unit: '1212',
    req_type: 'tenancy_extension',
    start_date: '2026-02-18',
    end_date: '2026-03-05',
    file_attachment: 'data:image/pdf;base64,TGVhc2U=',
    file_attachment_2: '',
    loginhistory_id: expect.anything(),
  })
})
