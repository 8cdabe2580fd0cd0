import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { store } from '@/core/store'
import { userLogin } from '@/server/actions/signIn'
import { closeSession, openSession } from '@/shell/session'
import { LayerHost } from '@/ui/layers/LayerHost'
import { createBackEnd } from '../../../../demo/backEnd'
import { Prompts } from './Prompts'

// Its packages are modules, which this runner cannot read.
jest.mock('@/ui/HtmlText', () => ({ HtmlText: () => null }))

const backEnd = createBackEnd()
global.fetch = (url, init) => backEnd.fetch(new Request(url as string, init))
const sent = (ending: string) =>
  backEnd.calls.filter(({ path }) => path.endsWith(ending)).map(({ body }) => body)

beforeEach(() => backEnd.reset())
afterEach(() => store.dispatch(closeSession()))

async function openDashboard(username: string, password: string) {
  await store.dispatch(userLogin({ username, password }, 'login'))
  await store.dispatch(openSession())
  await render(
    <Provider store={store}>
      <LayerHost>
        <Prompts />
      </LayerHost>
    </Provider>,
  )
}
const press = async (text: string) => fireEvent.press(await screen.findByText(text))

test('a newcomer accepts the terms, which are stored, and is then asked to move in', async () => {
  await openDashboard('priya@example.com', 'marina3')
  await press('I AGREE')
  expect(await screen.findByText('Please complete Move-in Request.')).toBeTruthy()
  expect(sent('savetnc')).toEqual([{ id_user: '1003' }])
  expect(JSON.parse(store.getState().user.data.update_profile!)).toEqual({
    tnc: 1,
    password: 1,
    do_movein: 0,
  })
})

test('each comes in its turn, whichever answer is there first, and none comes back', async () => {
  const late = { status: '57', additional_days: 3, amount: 150 }
  backEnd.faults.next('lateMoveOutDetails', { delay: 60, body: { status: 'success', data: late } })
  await openDashboard('mariam@example.com', 'marina1')
  expect(await screen.findByText('Late Move-out Amount : 150 AED')).toBeTruthy()
  expect(screen.queryByText("Owners' annual assembly")).toBeNull()
  await press('Cancel')
  await press('Remind me later')
  expect(sent('storePopupInfo')).toMatchObject([{ id_announcement: '801', clicked_response: 1 }])
  await act(async () => new Promise((settled) => setTimeout(settled, 50)))
  expect(screen.queryByRole('dialog')).toBeNull()
})
