/*
 * Drives the move-in form through rendered screens against a simulated back end, and checks both
 * what the user sees and what was sent. A fault queued with `backEnd.faults.next` spoils one
 * coming call, so a test queues it before the press that makes the call and can then repeat the
 * press to see the recovery. The last test renders a single sheet on its own, without navigation.
 */
import { View } from 'react-native'
import { StackActions } from '@react-navigation/native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { dayjs } from '@/core/dates'
import { addUnitMoveInSeverCall } from '@/server/requests/moving'
import { noConnection } from '@/server/words'
import { connectBackEnd, renderInApp, renderScreens, signInAs } from '@/testing/inApp'
import { getLayers, removeLayer } from '@/ui/layers/layers'
import { navigationRef } from '@/ui/navigation/go'
import { openCase } from '../../../demo/cases'
import { emptyDraft } from './draft'
import MoviIn from './MoviIn'
import { OccupancyDetails } from './sheets/OccupancyDetails'

jest.mock('@/platform/WebPage', () => ({ WebPage: jest.fn(() => null) }))

const backEnd = connectBackEnd()
// Layers are kept outside the rendered tree, so those left by one test are taken away before the
// next; otherwise `getLayers().at(-1)` could find a stale one.
beforeEach(() => getLayers().forEach(({ id }) => removeLayer(id)))

/**
 * Login lies beneath the pushed screen, which gives `goBack` somewhere to go. The name matters as
 * much as the parameters, because `MoviIn` derives its mode from it.
 */
async function open(name: string, params?: object) {
  await renderScreens({ Login: View, [name]: MoviIn })
  await act(async () => navigationRef.dispatch(StackActions.push(name, params)))
}
/**
 * Waits for the element to appear, so a press can directly follow a step that is still loading.
 */
const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }))
/**
 * Does not wait, unlike `press`: the field must already be on the screen.
 */
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text)
const route = () => navigationRef.getCurrentRoute()?.name

describe('without an account', () => {
  // The same press meets three answers in turn: a lost connection, a reply with an error status,
  // and the back end's usual reply. Just the last one offers the way to Login.
  test('an owner is sent to the sign-in only when the server knows the address', async () => {
    await open('MoveInAuth', { userId: 'owner' })
    await type('Email ID', 'mariam@example.com')
    backEnd.faults.next('checkuserloginemailid', { drop: true })
    await press('Verify')
    await screen.findByText(noConnection)
    await press('Close')

    backEnd.faults.next('checkuserloginemailid', { body: { data: { status: 'error' } } })
    await press('Verify')
    await screen.findByText(/could not be checked/)
    await press('Close')

    await press('Verify')
    await screen.findByText(/login details have been shared previously/)
    await press('Login')
    expect(route()).toBe('Login')
  })

  test('a building without a free unit is no failure, and is asked about again', async () => {
    await open('MoveInAuth')
    await press(/Select Community/)
    await press('Community', 'combobox')
    await press('Tarfa Grove', 'radio')
    // Queued before the building is chosen, since that choice is what requests the units.
    backEnd.faults.next('getprecunitlist', { body: { status: 'fail', message: 'No units' } })
    await press('Precinct / Building', 'combobox')
    await press('Garden Row', 'radio')
    await waitFor(() => expect(backEnd.sent('getprecunitlist')).toHaveLength(1))
    // The rejection is the pass: `findByText` gives up after 300 ms because no 'Try again' turned
    // up.
    await expect(screen.findByText('Try again', {}, { timeout: 300 })).rejects.toThrow()

    // Choosing the same building once more has to send a new request, or Villa 17 would not be
    // there to press.
    await press('Precinct / Building', 'combobox')
    await press('Garden Row', 'radio')
    await press('Unit Number', 'combobox')
    await press('Villa 17', 'radio')
  })

  test('a verdict belongs to its address, and no way back loses an entry unasked', async () => {
    await open('MoveInAuth', { userId: 'tenant' })
    await press(/Resident Details 1/)
    await type('Email', 'daniel@example.com')
    await fireEvent(screen.getByLabelText('Email'), 'blur')
    await screen.findByText('Email Already Registered')
    // The verdict must go as soon as the address changes, without waiting for another blur.
    await type('Email', 'nora@example.com')
    expect(screen.queryByText('Email Already Registered')).toBeNull()

    // The first step back closes the sheet on top, the second tries to leave the screen and meets
    // the question. After 'Stay' the typed address must still be there, although nobody confirmed
    // the sheet.
    await act(async () => getLayers().at(-1)?.onBack())
    await act(async () => navigationRef.goBack())
    await press('Stay')
    await press(/Resident Details 1/)
    expect(screen.getByLabelText('Email')).toHaveDisplayValue('nora@example.com')
  })
})

describe('signed in', () => {
  test('the checks are about the unit chosen, each time that it is, not the one that the app shows', async () => {
    await signInAs('Mariam')
    const villa = { id_user: '1001', id_property: '2712' }
    // Gives the villa an open move-in request, which is what the check finds below.
    openCase(backEnd.town, { ...villa, id_service_category: '1', service_category: 'Move In' })
    await open('MoveIn')
    expect(backEnd.sent('setsessionaccesscommunity')).toMatchObject([{ id_user: '1001', restrict_dubai: 0 }])
    // The card reads 'Select Community' on the first round and names Villa 14 on the second.
    // Picking the same unit again must run the check again and bring back the warning that was
    // dismissed.
    for (const card of [/Select Community/, /Villa 14/]) {
      await press(card)
      await press('Garden Row - Villa 14', 'radio')
      await press('Done')
      await screen.findByText('You have already submitted a Move-in request for this unit.')
      await press('Ok')
    }
    // Matching against an array also fixes its length, so this demands exactly two calls, both
    // about the chosen unit.
    const asked = { id_unit: '2712', id_community: '27' }
    expect(backEnd.sent('moveinexist')).toMatchObject([asked, asked])

    await press(/Occupancy Details/)
    expect(screen.getByText(/ID Proof\/s/)).toBeOnTheScreen()
    expect(screen.queryByText(/Inspection Date/)).toBeNull()
  })

  test('a lost check can be repeated, and then asks for the inspection', async () => {
    await signInAs('Daniel')
    backEnd.faults.next('moveinForm', { drop: true })
    await open('MoveIn')
    await press('Try again')
    await press(/Occupancy Details/)
    await screen.findByText(/Inspection Date/)
  })

  test('without word of the contract an inspection can be had today', async () => {
    await signInAs('Daniel')
    // With the days to expiry unknown, today must still be on offer in the picker.
    backEnd.faults.next('getDaysToExpiry', { body: { status: 'fail' } })
    await open('MoveIn')
    await press(/Occupancy Details/)
    await press(/Inspection Date/)
    await press(dayjs().format('dddd, D MMMM YYYY'))
    await screen.findByText('Select Inspection Time')
  })

  test('a further unit is asked for with the login twice', async () => {
    const fetch = jest.spyOn(global, 'fetch')
    await addUnitMoveInSeverCall({ loginhistory_id: 1, user_type: 'tenant' })
    // `keys()` repeats a name that was appended twice, so the list shows the duplicate as well as
    // the order; an object made of the fields would hide it.
    const names = [...(fetch.mock.lastCall![1]!.body as FormData).keys()]
    expect(names).toEqual(['loginhistory_id', 'user_type', 'loginhistory_id'])
    fetch.mockRestore()
  })
})

test('an open question that holds nobody back is named all the same', async () => {
  const file = { img: 'QQ==', typeOfImg: 'pdf' }
  const draft = {
    ...emptyDraft,
    startDate: '2027-01-01',
    endDate: '2027-12-31',
    proofs: [file],
    contracts: [file],
  }
  // `null` stands for a question not yet answered and `false` for a plain no. The first is listed
  // as missing, the second completes the sheet.
  const sheet = (wantsMoveIn: boolean | null) => (
    <OccupancyDetails
      isVisible
      isMarked
      closeModal={jest.fn()}
      draft={{ ...draft, wantsMoveIn }}
      change={jest.fn()}
      situation={{ mode: 'register', userType: 'tenant' }}
      daysLeft={undefined}
      holidays={[]}
    />
  )
  const { rerender } = await renderInApp(sheet(null))
  screen.getByText('Still missing: Would you like to move in?')
  await rerender(sheet(false))
  screen.getByText('Nothing is missing.')
})
