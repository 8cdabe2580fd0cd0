/*
 * Runs the trip sheet and both notice screens inside the app against a test back end, and checks
 * what is shown and what is sent. `open` signs a resident in and renders the three screens; a test
 * then presses by visible text or test id, or goes straight to a form with `go`. Faults must be
 * queued on the back end before `open`, since the sheet asks for its list as soon as it is
 * rendered.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { store } from '@/core/store'
import { selectUnit } from '@/server/session/choose'
import { closeSession } from '@/shell/session'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { go } from '@/ui/navigation/go'
import HolidayModal from './HolidayModal'
import InformEditManager from './InformEditManager'
import InformManager from './InformManager'
import { planOf, timesOf } from './plan'

const backEnd = connectBackEnd()
// The store is one object shared by all the tests, so the session is closed after each of them.
afterEach(() => store.dispatch(closeSession()))

const Overview = () => <HolidayModal isVisible today="2026-01-02" units={[]} closeModal={jest.fn()} />
async function open(resident: string) {
  await signInAs(resident)
  await renderScreens({ Overview, InformManager, InformEditManager })
}
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
async function closeResult(words: string) {
  await screen.findByText(words)
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }))
}
const field = (label: string) => screen.getByLabelText(`Emergency Contact ${label}`)
const success = (data: unknown) => ({ body: { status: 'success', data } })
const wait = (time: number) => act(async () => new Promise((over) => setTimeout(over, time)))

// Trip 1 is tapped first but its details take 400 ms, while those of trip 2 come without delay.
// The wait of 500 ms outlasts that delay, so the late answer has had its chance to replace "Apr 2"
// before "Mar 1" is looked for.
test('of two trips that are tapped, the last one opens, whichever answers last', async () => {
  backEnd.faults.next('holidayLists', success([1, 2].map((id) => ({ id, status: '57' }))))
  backEnd.faults.next('holidayDetails', { delay: 400, ...success({ id: 1, start_date: '2026-03-01' }) })
  backEnd.faults.next('holidayDetails', success({ id: 2, start_date: '2026-04-02' }))
  await open('Mariam')
  await press('Past')
  await fireEvent.press(await screen.findByTestId('TripPost-0-Postpone btn'))
  await fireEvent.press(screen.getByTestId('TripPost-1-Postpone btn'))
  await screen.findByText('Apr 2')
  await wait(500)
  expect(screen.queryByText('Mar 1')).toBeNull()
})

// The second "Yes" can be pressed because a failed cancellation leaves `cancelId` set, which keeps
// the question open.
test('a cancellation that is lost says so, and can be sent again', async () => {
  backEnd.faults.next('holidayCancel', { drop: true })
  await open('Mariam')
  await press('Past')
  await press('Cancel')
  await press('Yes')
  await closeResult('Error')
  await press('Yes')
  await wait(50)
  expect(screen.getAllByText('Trip is cancelled')).toHaveLength(2)
})

// The name is typed during the 300 ms before the stored contact arrives, so it must survive while
// the untouched mobile is taken from the store of contacts. The first "Submit" sends nothing, as
// the stored e-mail and ID are both faulty.
test('a stored contact that comes late fills only what was not typed, and shows its faults', async () => {
  const stored = { emg_name: 'Salem', emg_email: 'salem@', emg_mobile: '0502223344', emg_emirate_id: '784-1' }
  backEnd.faults.next('userEmgrDetails', { delay: 300, ...success(stored) })
  const weekend = { start_date: '2026-01-02', start_time: '', end_date: '2026-01-04', end_time: '' }
  await open('Daniel')
  await act(async () => go('InformManager', { data: timesOf(planOf(weekend)) }))
  await fireEvent.changeText(field('Name'), 'Ana Fernandes')
  await screen.findByText('Please enter valid email Id')
  expect(screen.getByText('Please enter at least 15 letters')).toBeTruthy()
  await press('Submit')
  expect(backEnd.sent('holidayAdd')).toEqual([])

  await fireEvent.changeText(field('Email Id'), 'ana@example.com')
  // Without its dashes this has 16 digits, and the field keeps the first 15: 784199076543212.
  await fireEvent.changeText(field('Emirates ID'), '784-1990-7654321-23')
  await press('Submit')
  await closeResult('Your Out of Home dates have been set successfully')
  expect(backEnd.sent('holidayAdd')).toMatchObject([
    {
      id_unit: '1212',
      emg_name: 'Ana Fernandes',
      emg_mobile: '0502223344',
      emg_emirate_id: '784199076543212',
    },
  ])
})

// The first trip names only its unit, so the community has to be found through the user's homes.
// The second names a unit that is not among them, and brings its community along. The faulty
// e-mail goes out as it is in both.
test.each([
  ['its own unit', { id_unit: 2712 }, { id_unit: '2712', id_community: '27' }],
  ['a unit given up since', { id_unit: 5, id_community: 6 }, { id_unit: '5', id_community: '6' }],
])('a postponed trip is sent, unchecked, for %s', async (_, named, sent) => {
  await open('Mariam')
  await act(async () => go('InformEditManager', { data: { id: 903, emergency_email: 'salem@', ...named } }))
  await press('Submit')
  await closeResult('Error')
  expect(backEnd.sent('holidayEdit')).toMatchObject([{ id_holiday: '903', emg_email: 'salem@', ...sent }])
})

test('a postponed trip that names no unit is sent for the one that the user picks among all homes', async () => {
  await open('Mariam')
  // The unit chosen on the dashboard must not be filled in for the trip: the first "Submit" has to
  // stop at the empty unit field.
  store.dispatch(selectUnit(1213))
  await act(async () => go('InformEditManager', { data: { id: 903 } }))
  await press('Submit')
  await screen.findByText('This field is required.')
  expect(backEnd.sent('holidayEdit')).toEqual([])

  await fireEvent.press(screen.getByLabelText('Unit Number'))
  await press('Villa 14')
  await press('Submit')
  await closeResult('Error')
  expect(backEnd.sent('holidayEdit')).toMatchObject([{ id_unit: '2712', id_community: '27' }])
})
