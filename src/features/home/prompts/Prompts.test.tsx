import { act, fireEvent, screen } from '@testing-library/react-native'
import { store } from '@/core/store'
import { closeSession, openSession } from '@/shell/session'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { showAlert } from '@/ui/dialogs/showAlert'
import { Prompts } from './Prompts'

const backEnd = connectBackEnd()

afterEach(() => store.dispatch(closeSession()))

async function openDashboard(resident: string) {
  await signInAs(resident)
  await store.dispatch(openSession())
  await renderScreens({ Overview: Prompts })
}
const press = async (text: string) => fireEvent.press(await screen.findByText(text))

test('a newcomer accepts the terms, which are stored, and is then asked to move in', async () => {
  await openDashboard('Priya')
  await press('I AGREE')
  expect(await screen.findByText('Please complete Move-in Request.')).toBeTruthy()
  expect(backEnd.sent('savetnc')).toEqual([{ id_user: '1003' }])
  expect(JSON.parse(store.getState().user.data.update_profile!)).toEqual({
    tnc: 1,
    password: 1,
    do_movein: 0,
  })
})

test('each comes in its turn, whichever answer is there first, and none comes back', async () => {
  const late = { status: '57', additional_days: 3, amount: 150 }
  backEnd.faults.next('lateMoveOutDetails', { delay: 60, body: { status: 'success', data: late } })
  await openDashboard('Mariam')
  expect(await screen.findByText('Late Move-out Amount : 150 AED')).toBeTruthy()
  expect(screen.queryByText("Owners' annual assembly")).toBeNull()
  await press('Cancel')
  await press('Remind me later')
  expect(backEnd.sent('storePopupInfo')).toMatchObject([{ id_announcement: '801', clicked_response: 1 }])
  await act(async () => new Promise((settled) => setTimeout(settled, 50)))
  expect(screen.queryByText('Remind me later')).toBeNull()
})

test('none comes between the user and something that is open', async () => {
  backEnd.faults.next('getPopupNotification', { delay: 60 })
  await openDashboard('Mariam')
  await act(async () => void showAlert({ title: 'How would you like to pay?' }))
  await act(async () => new Promise((settled) => setTimeout(settled, 120)))
  expect(screen.queryByText('Remind me later')).toBeNull()
  await press('OK')
  expect(await screen.findByText('Remind me later')).toBeTruthy()
})
