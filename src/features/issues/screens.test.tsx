/*
 * Runs the issue and maintenance screens inside the app against a back end made for tests. `open`
 * signs in, mounts the screens and goes to one; after that the tests act through labels and roles
 * as a user would. What the app sent is read from `backEnd.sent`, so the checks cover the request
 * bodies as well as the words on the screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { store } from '@/core/store'
import { QrCamera } from '@/platform/QrCamera'
import { selectCommunity } from '@/server/session/choose'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { go } from '@/ui/navigation/go'
import ReportAnIssue from './list/ReportAnIssue'
import MaintenanceRequest from './maintenance/MaintenanceRequest'

// Gestures, a camera and sound need a phone.
jest.mock('@/ui/filter/UnitFilter', () => ({ UnitFilter: () => null }))
// A mock function, so that a test can take `onRead` from the props of the last render and play the
// camera.
jest.mock('@/platform/QrCamera', () => ({ QrCamera: jest.fn(() => null) }))
// It fails on purpose: a scan has to work without its tone.
jest.mock('@/platform/playScanTone', () => ({ playScanTone: () => Promise.reject(new Error('Mute')) }))

const backEnd = connectBackEnd()
const press = async (words: string) => fireEvent.press(await screen.findByText(words))
/**
 * The last one found belongs to the pop-up on top.
 */
const closePopUp = () => fireEvent.press(screen.getAllByLabelText('Close').at(-1)!)
const picker = (name: string) => screen.getByRole('combobox', { name })
async function choose(name: string, option: string) {
  await fireEvent.press(picker(name))
  await fireEvent.press(await screen.findByRole('radio', { name: option }))
}
async function open(name: 'ReportAnIssue' | 'MaintenanceRequest', params?: object) {
  await signInAs('Mariam')
  await renderScreens({ MainTabRoute: () => null, ReportAnIssue, MaintenanceRequest })
  await act(async () => go(name, params))
}
const chosenUnits = () => store.getState().sessions.filteredData.units?.map((one) => one.unit_name)

test('a message moves to its community and opens its issue, which can be commented on', async () => {
  await open('ReportAnIssue', { request_id: '41209', selected: 1 })
  await screen.findByText('Air conditioning')
  // Without a community in the message the selection stays as it was, and no details are asked
  // for.
  expect(chosenUnits()).toEqual(['A-1204', 'B-0702'])
  expect(backEnd.sent('srvdetails')).toEqual([])

  // The same issue number, now with its community: the selection moves to the unit there.
  await act(async () => go('ReportAnIssue', { request_id: '41209', selected: 1, community: 27 }))
  await screen.findByText('Street lighting')
  expect(chosenUnits()).toEqual(['Villa 14'])
  // It is read by the rules of its own community, wherever the app moves meanwhile.
  await act(async () => store.dispatch(selectCommunity({ id_community: 12 })))
  screen.getByText('Street lighting')
  await press('Add Comment')
  await fireEvent.changeText(screen.getByTestId('AddComment-Comment'), 'Still dark')
  await press('Submit')
  await screen.findByText('Mariam Still dark')
  expect(backEnd.sent('updatesrvdetails')).toMatchObject([
    { id_service_request: '41209', assign_to: '9001', status: '57', id_user: '1001' },
  ])

  // The message about the reply finds the issue still open.
  backEnd.town.comments
    .get('41209')!
    .push({ first_name: 'Noura', message: 'Mended', created: '', id_user_type: '2' })
  // The same message once more has to fetch the comments again, not show the ones already loaded.
  await act(async () => go('ReportAnIssue', { request_id: '41209', selected: 1, community: 27 }))
  await screen.findByText('Noura Mended')
})

test('a refused code is looked up once and not sent, and a refused report stays', async () => {
  await open('ReportAnIssue')
  await press('Report an Issue')
  await press('Report an Issue in Common Area')
  await press('SCAN QR')
  const { onRead } = jest.mocked(QrCamera).mock.lastCall![0]
  // Three reads in one go, before React can render: the scanner must pass on just the first.
  await act(async () => [1, 2, 3].forEach(() => onRead({ type: 'qr', data: 'AR-GATE-01' })))
  await screen.findByText(/Can not access Community$/)
  await closePopUp()
  expect(backEnd.sent('getQrdataCommonArea')).toEqual([{ qr_code: 'AR-GATE-01', id_community: '12' }])

  await choose('Precinct', 'Tower A')
  await choose('Floor', 'Podium')
  await choose('Common Area', 'Gym')
  // Another floor empties the area, so Gym must not be sent with Basement.
  await choose('Floor', 'Basement')
  await fireEvent.changeText(screen.getByLabelText(/Additional Notes/), 'A pipe drips')
  await press('Done')
  // `getByText` fails on more than one match, so the area is the one field missing.
  expect(screen.getByText('This field is required.')).toBeTruthy()

  await choose('Common Area', 'Car park')
  // The outer status says success and the inner one fail: this must still count as a refusal.
  backEnd.faults.next('addcomplaint', {
    body: { status: 'success', data: { status: 'fail', msg: 'Not today' } },
  })
  await press('Done')
  await screen.findByText('Not today')
  // One request in the list shows that the first Done was stopped by the form. The refused code
  // left `qr_code` empty.
  expect(backEnd.sent('addcomplaint')).toMatchObject([
    { id_floor: '1211', id_main_category: '12111', qr_code: '' },
  ])
  await closePopUp()
  expect(screen.getByDisplayValue('A pipe drips')).toBeTruthy()
})

test('another maintenance service empties the type and keeps the rest', async () => {
  await open('MaintenanceRequest')
  await press('Plumbing')
  await choose('Unit Number', 'B-0702')
  await choose('Type', 'Water heater')
  await fireEvent.press(screen.getByLabelText('Close'))
  await press('Painting')
  // The types are asked for once per service.
  await waitFor(() => expect(backEnd.sent('maintenancegetsubcategory')).toHaveLength(2))
  // The emptied type must not be shown as missing before Send is pressed.
  expect(screen.queryByText('This field is required.')).toBeNull()
  await choose('Preferred Time', '09:00 AM')
  await press('Send')
  expect(picker('Unit Number')).toHaveTextContent('B-0702')
  // The unit chosen for Plumbing still counts, so it adds no second message.
  expect(screen.getAllByText('This field is required.')).toHaveLength(1)
})

// Each row gives what is typed as the asset name, if anything, the area chosen after the scan, and
// what the report must then hold. Gym is the scanned area itself, so choosing it again must lose
// nothing.
test.each([
  ['what the scan told', undefined, 'Gym', { qr_code: 'MH-B-GYM-01', asset_name: 'Treadmill 2' }],
  ['nothing of it for another area', undefined, 'Pool deck', { qr_code: '', asset_name: '' }],
  ['what was typed for another area', 'Shower', 'Pool deck', { qr_code: '', asset_name: 'Shower' }],
])('a report from a scanned place holds %s', async (_, typed, area, sent) => {
  await open('ReportAnIssue')
  await press('Report an Issue')
  await press('Report an Issue in Common Area')
  await press('SCAN QR')
  await act(async () => jest.mocked(QrCamera).mock.lastCall![0].onRead({ type: 'qr', data: 'MH-B-GYM-01' }))
  // The lookup has to finish first: it fills the asset name and would overwrite what is typed
  // next.
  await waitFor(() => expect(picker('Common Area')).toHaveTextContent('Gym'))
  if (typed) await fireEvent.changeText(screen.getByLabelText('Asset Name'), typed)
  await choose('Common Area', area)
  await fireEvent.changeText(screen.getByLabelText(/Additional Notes/), 'It rattles')
  await press('Done')
  await screen.findByText('Success')
  await closePopUp()
  expect(backEnd.sent('addcomplaint')).toMatchObject([sent])
})
