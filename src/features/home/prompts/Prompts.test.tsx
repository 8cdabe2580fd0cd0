/*
 * Runs the prompts over the dashboard with the app's store and a test back end. A test plants its
 * data or faults first, then signs a resident in and renders the screens through `openDashboard`,
 * and finally reads the screen, the requests sent or the store. The order matters, because the
 * answers are asked for while the dashboard opens. Several tests depend on time: their delays are
 * set against each other or against the 1500 ms for which a prompt waits for those before it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { store } from '@/core/store'
import { selectUnit } from '@/server/session/choose'
import { closeSession, openSession } from '@/shell/session'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { showAlert } from '@/ui/dialogs/showAlert'
import * as GeneralModal from '@/ui/dialogs/GeneralModal'
import { navigationRef } from '@/ui/navigation/go'
import { refreshDashboard } from '../dashboard/useWidget'
import { Prompts } from './Prompts'

const backEnd = connectBackEnd()

// The store is shared by the tests, so the session is closed to keep one resident's data out of
// the next test.
afterEach(async () => {
  jest.restoreAllMocks()
  await store.dispatch(closeSession())
})

/**
 * `Prompts` stands in as the Overview screen itself; the two rental routes render nothing and
 * exist so that a prompt can navigate to them.
 */
async function openDashboard(resident: string) {
  await signInAs(resident)
  await store.dispatch(openSession())
  await renderScreens({ Overview: Prompts, Rental: () => null, OwnerRental: () => null })
}
/**
 * `findByText` waits for the text and fails without it, so a press also proves that the prompt
 * came up.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
const success = (data: unknown) => ({ body: { status: 'success', data } })

test('a newcomer accepts the terms, which are stored, and is then asked to move in', async () => {
  // Set before signing in, since the steps still to do come with the user's data.
  backEnd.town.residents.find(({ first_name }) => first_name === 'Daniel')!.todo = {
    tnc: 0,
    password: 1,
    do_movein: 0,
  }
  await openDashboard('Daniel')
  await press('I AGREE')
  expect(await screen.findByText('Please complete Move-in Request.')).toBeTruthy()
  expect(backEnd.sent('savetnc')).toEqual([{ id_user: '1002' }])
  expect(JSON.parse(store.getState().user.data.update_profile!)).toEqual({
    tnc: 1,
    password: 1,
    do_movein: 0,
  })
})

test('each comes in its turn, whichever answer is there first, and none comes back', async () => {
  const late = { status: '57', additional_days: 3, amount: 150 }
  // This answer is the slower one, yet its prompt stands before the announcement in the order, so
  // it has to be shown first.
  backEnd.faults.next('lateMoveOutDetails', { delay: 60, body: { status: 'success', data: late } })
  await openDashboard('Mariam')
  expect(await screen.findByText('Late Move-out Amount : 150 AED')).toBeTruthy()
  expect(screen.queryByText("Owners' annual assembly")).toBeNull()
  await press('Cancel')
  await press('Remind me later')
  expect(backEnd.sent('storePopupInfo')).toMatchObject([{ id_announcement: '801', clicked_response: 1 }])
  // Gives a prompt that wrongly returns the time to appear; checked at once, its absence would
  // prove little.
  await act(async () => new Promise((settled) => setTimeout(settled, 50)))
  expect(screen.queryByText('Remind me later')).toBeNull()
})

test('a tenant is led to the renewal of tenants, however late it is known who rents the home', async () => {
  // Every unit gets the flag, so the test does not depend on which one the resident has.
  const renewals = backEnd.town.units.map(({ id_property }) => [id_property, { show_renewal_popup: 'Y' }])
  backEnd.faults.next('forPMunitCheck', success({ for_pm: Object.fromEntries(renewals) }))
  // 500 ms is well within the 1500 ms of patience.
  backEnd.faults.next('unitOccupancyCheck', { delay: 500 })
  // Announcements and ending contracts are emptied, so that neither adds a prompt of its own.
  backEnd.faults.next('getPopupNotification', success({ announcement: [] }))
  backEnd.faults.next('checkTenancyContractExpiry', success({}))
  await openDashboard('Daniel')
  await press('Continue')
  expect(navigationRef.getCurrentRoute()?.name).toBe('Rental')
})

test('two quick taps dismiss one announcement, not the next', async () => {
  const announcement = [1, 2].map((id) => ({ id_announcement: id, announcement_title: `News ${id}` }))
  backEnd.faults.next('getPopupNotification', success({ announcement }))
  await openDashboard('Mariam')
  const dismiss = () => screen.getByRole('button', { name: 'Dismiss' })
  await screen.findByText('News 1')
  // Dismiss is disabled at first, and a tap before it is enabled would have no effect.
  await waitFor(() => expect(dismiss()).toBeEnabled())
  await fireEvent.press(dismiss())
  // The button is looked up again, so this tap lands on the one of News 2, which is not enabled
  // yet. That is why one response is sent and News 2 stays.
  await fireEvent.press(dismiss())
  expect(backEnd.sent('storePopupInfo')).toMatchObject([{ id_announcement: 1, clicked_response: 2 }])
  screen.getByText('News 2')
})

test("a former home's announcements go when the new one's fail; a refused reload takes none away", async () => {
  const kept = () => JSON.stringify(store.getState().upcomingEventNotification.data)
  // Plants one refusal, runs the action that loads the announcements again, and waits until the
  // error is in the store.
  const refused = async (turn: () => void) => {
    backEnd.faults.next('getPopupNotification', { body: { status: 'fail' } })
    await act(async () => turn())
    await waitFor(() => expect(store.getState().upcomingEventNotification.error.status).toBe(true))
  }
  await openDashboard('Mariam')
  await waitFor(() => expect(kept()).toContain('annual assembly'))
  await refused(refreshDashboard)
  expect(kept()).toContain('annual assembly')
  // Choosing another unit is what sets this refusal apart from the one above: the announcements
  // kept so far belong to the former home.
  await refused(() => store.dispatch(selectUnit('2712')))
  await waitFor(() => expect(kept()).not.toContain('annual assembly'))
})

test('none comes between the user and something that is open', async () => {
  backEnd.faults.next('getPopupNotification', { delay: 60 })
  await openDashboard('Mariam')
  // Not awaited, because the promise of the alert settles only when somebody answers it.
  await act(async () => void showAlert({ title: 'How would you like to pay?' }))
  // 120 ms outlast the 60 ms delay, so by now the announcement is held back by the open alert
  // alone.
  await act(async () => new Promise((settled) => setTimeout(settled, 120)))
  expect(screen.queryByText('Remind me later')).toBeNull()
  await press('OK')
  expect(await screen.findByText('Remind me later')).toBeTruthy()
})

test('a check that hangs holds no other prompt back, and its late answer waits for the open one', async () => {
  // The patience ends after 1500 ms, so the renewal question opens while this call still hangs.
  // The further 2500 ms below lead to about 4000, past the 3500 of the delay: the late answer is
  // in, but the open prompt keeps its place until it is answered.
  backEnd.faults.next('lateMoveOutDetails', { delay: 3500, ...success({ status: 57, amount: 150 }) })
  backEnd.faults.next('getPopupNotification', success({ announcement: [] }))
  await openDashboard('Daniel')
  await screen.findByText('Renew Later', {}, { timeout: 3000 })
  await act(async () => new Promise((settled) => setTimeout(settled, 2500)))
  expect(screen.queryByText('Late Move-out')).toBeNull()
  await press('Renew Later')
  expect(await screen.findByText('Late Move-out')).toBeTruthy()
})

test('one that breaks can be closed, and the next one comes', async () => {
  // React reports an error caught during rendering to the console, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined)
  jest.spyOn(GeneralModal, 'GeneralModal').mockImplementation(() => {
    throw new Error('broken')
  })
  backEnd.faults.next('lateMoveOutDetails', success({ status: '57' }))
  await openDashboard('Mariam')
  await screen.findByText('Something went wrong')
  await press('Close')
  expect(await screen.findByText('Remind me later')).toBeTruthy()
})

test.each([
  ['an empty answer is told', { text: '' }, 1],
  ['a failed call is not', { status: 500 }, 0],
])('about a late move-out, %s', async (_, fault, alerts) => {
  backEnd.faults.next('lateMoveOutDetails', fault)
  await openDashboard('Mariam')
  // Waits for whichever prompt comes first, the message or the announcement. Counting earlier
  // would find no message in either case.
  await screen.findByText(/^(OK|Remind me later)$/)
  expect(screen.queryAllByText('Something went wrong try later')).toHaveLength(alerts)
})

/**
 * Marks every unit of the town as ending and puts a null in front of the list, which has to be
 * passed over; the number of days is left to the test.
 */
const ending = (tenantexpirydays: unknown) => ({
  body: {
    ...success({ tenantexpiry: 1 }).body,
    unit_data: [null, ...backEnd.town.units.map((unit) => ({ id_unit: unit.id_property, tenantexpiry: 1 }))],
    tenantexpirydays,
  },
})
const late = (figures: object) => success({ status: '57', ...figures })
const announced = (fields: object) => success({ announcement: [null, { id_announcement: 1, ...fields }] })

// Each row holds the text to be found, the call that gets the odd answer, and the answer. Zero
// counts as a value, so 'Late Move-out days : 0' is shown, while an object for the days and 'NaN'
// for the amount leave just the title. For contracts, null days lead to the question about
// residence and '0' to the renewal with its "Renew Later".
test.each<[string, string, { body: object }]>([
  [
    'Late Move-out Amount : 1,250.50 AED',
    'lateMoveOutDetails',
    late({ additional_days: null, amount: '1,250.50' }),
  ],
  ['Late Move-out days : 0', 'lateMoveOutDetails', late({ additional_days: 0 })],
  ['Move-Out', 'lateMoveOutDetails', late({ additional_days: {}, amount: 'NaN' })],
  ['42', 'getPopupNotification', announced({ announcement_title: { en: 'News' }, announcement_desc: 42 })],
  ['2027', 'getPopupNotification', announced({ announcement_title: 2027, announcement_image: [], link: 5 })],
  ['Are you still residing?', 'checkTenancyContractExpiry', ending(null)],
  ['Renew Later', 'checkTenancyContractExpiry', ending('0')],
])('"%s" is shown of an odd answer to %s, and nothing that is missing', async (shown, path, answer) => {
  backEnd.faults.next(path, answer)
  // The announcement comes before the tenancy prompt in the order and would cover it, so it is
  // emptied unless it is what the row is about.
  if (path !== 'getPopupNotification') backEnd.faults.next('getPopupNotification', success(false))
  await openDashboard('Mariam')
  expect(await screen.findByText(shown)).toBeTruthy()
  expect(screen.queryByText(/null|undefined|NaN|object|went wrong/)).toBeNull()
})

test('who moves out is asked what the own community wants, wherever the app has moved meanwhile', async () => {
  // With -5 days the contract is over, so the prompt opens with the question about residence.
  const villa = { ...ending(-5).body, unit_data: [{ id_unit: '2712', tenantexpiry: 1 }] }
  backEnd.faults.next('checkTenancyContractExpiry', { body: villa })
  // Repeated without end, because choosing another unit below loads the announcements again.
  backEnd.faults.next('getPopupNotification', success(false), Infinity)
  await openDashboard('Mariam')
  await screen.findByText('Are you still residing?')
  await act(async () => store.dispatch(selectUnit('1222')))
  await press('No')
  const label = screen.getByText(/^Reason for leaving/, { includeHiddenElements: true })
  // No asterisk means the reason is optional: the form follows unit 2712, which the prompt is
  // about, and not 1222, which the app has moved to.
  expect(label).not.toHaveTextContent(/\*/)
})
