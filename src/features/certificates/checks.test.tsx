/*
 * Drives the certificate screens as a user would, with a back end whose next answers can be
 * dropped, delayed or replaced. The tests cover the path from choosing a unit, through its checks
 * and debts, to the form and its submission. Faults belong to an action's name and are used up by
 * the requests that follow, so they must be set before the step that triggers the request. Small
 * helpers press, choose and upload, and the presence of an upload button tells whether the form is
 * open.
 */
import { Text } from 'react-native'
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native'
import { pickFile } from '@/platform/pickFile'
import { store } from '@/core/store'
import { getFullUnitData } from '@/server/actions/unitData'
import { selectUnit } from '@/server/session/choose'
import { connectBackEnd, lookAway, renderScreens, signInAs } from '@/testing/inApp'
import { pickedFile } from '@/testing/pickedFile'
import NocForSaleReq from './NocForSaleReq'
import NocUtility from './NocUtility'
import TawtheeqContract from './TawtheeqContract'

// No system picker can open in a test; `upload` decides what the mocked one returns.
jest.mock('@/platform/pickFile')

const backEnd = connectBackEnd()

/**
 * Waits for the words to appear, so a press can directly follow a step that awaits the server.
 */
const press = async (words: string) => fireEvent.press(await screen.findByText(words))
/**
 * Unlike `press`, this does not wait: the picker must already be on screen, and its option must
 * appear as soon as it is opened.
 */
async function choose(label: string, option: string) {
  await fireEvent.press(screen.getByLabelText(label))
  await fireEvent.press(screen.getByTestId(`Dropdown-${option}`))
}
/**
 * `row` counts the upload buttons on screen at that moment, not the papers, so its meaning shifts
 * as papers receive their files.
 */
async function upload(file = pickedFile('paper.pdf', 'QQ=='), row = 0) {
  // Set before the presses, and good for a single pick, so that one upload cannot use up the file
  // of another.
  jest.mocked(pickFile).mockResolvedValueOnce(file)
  await fireEvent.press((await screen.findAllByText('UPLOAD FILE'))[row]!)
  // Unlike `fireEvent`, this does not wait until the file is read.
  await userEvent.press(screen.getByText('Upload a File'))
}
const hasForm = () => screen.queryAllByText('UPLOAD FILE').length > 0

test('a tenant gets the form only after a yes to UAE PASS', async () => {
  await signInAs('Daniel')
  await renderScreens({ TawtheeqContract })
  await choose('Community', 'Lumira Heights')
  await choose('Unit Number', 'A-0811')
  await press('No')
  await press('OK')
  await screen.findByText(/^Please register in UAE Pass/)
  expect(hasForm()).toBe(false)

  // Choosing the same unit once more starts the questions afresh, which gives the tenant a second
  // chance to say yes.
  await choose('Unit Number', 'A-0811')
  await press('Yes')
  await screen.findByText('Add the occupant to the Contract?')
})

test('the account is asked with the role on the unit, and an owner’s no is passed on', async () => {
  await signInAs('Mariam')
  await renderScreens({ TawtheeqContract })
  // The first call is lost, so 'Try again' has to appear and the retry has to get through to the
  // question.
  backEnd.faults.next('checkJointOwnerRole', { drop: true })
  await choose('Community', 'Tarfa Grove')
  await choose('Unit Number', 'Villa 14')
  await press('Try again')
  await press('No')
  await press('OK')
  await waitFor(() =>
    expect(backEnd.sent('tawtheeqAddUnitOwnerno')).toMatchObject([{ id_unit: '2712', id_role: '3' }]),
  )
  // Comparing the whole list also proves that the account was asked about just once, in spite of
  // the retry.
  expect(backEnd.sent('checkRegisterTawtheeqAccount')).toEqual([
    { id_precinct: '271', id_role: '3', id_unit: '2712', id_user: '1001' },
  ])
  expect(hasForm()).toBe(false)
})

test('the precinct is filled in where one unit is chosen in the app, and a unit can be chosen after the homes were read anew', async () => {
  await signInAs('Mariam')
  // Selected before the screens are rendered, so the form meets a unit that is already chosen in
  // the app.
  store.dispatch(selectUnit('1222'))
  await renderScreens({ NocUtility })
  await choose('Community', 'Lumira Heights')
  expect(screen.getByLabelText('Precinct')).toHaveTextContent('Tower B')

  // Reading the homes anew replaces the records in the store while a community is chosen; the unit
  // picker must still work afterwards.
  await act(() => store.dispatch(getFullUnitData(store.getState().user.data)))
  await choose('Unit', 'B-0702')
  expect(screen.getByLabelText('Unit')).toHaveTextContent('B-0702')
})

test('the late answer about a unit that was left is not taken for the one on screen', async () => {
  await signInAs('Mariam')
  // Meant for the check that runs on opening, about the unit the form starts with. Its answer is
  // held back for 400 ms, by which time Villa 14 has been chosen.
  backEnd.faults.next('checkNocUtExists', { delay: 400, body: { status: 'success', data: { status: '57' } } })
  await renderScreens({ NocForSaleReq })
  await choose('Community', 'Tarfa Grove')
  await choose('Unit', 'Villa 14')
  await screen.findByText('Unit Number : Villa 14')
  // The search lasts 800 ms, twice the delay, so its rejection means that the late answer came and
  // was ignored, not that the test looked too early.
  await expect(screen.findByText(/already submitted/, {}, { timeout: 800 })).rejects.toThrow()
})

test('a debt that cannot be asked holds nobody up, a fee that is unknown does', async () => {
  await signInAs('Mariam')
  backEnd.faults.next('scCalculation', { drop: true })
  backEnd.faults.next('nocsalefees', { drop: true })
  await renderScreens({ NocUtility })
  await choose('Community', 'Tarfa Grove')
  await choose('Unit', 'Villa 14')
  // The form opens although the question about debts was lost; the fee line below is still without
  // its text.
  await waitFor(() => expect(hasForm()).toBe(true))
  expect(screen.queryByText(/Inclusive VAT/)).toBeNull()
  await press('Try again')
  await screen.findByText('Pay 157.5 AED as NOC for utilities fees (Inclusive VAT)')
})

test('a unit that is chosen again is asked again what it owes, and its pickers ask for nothing above a debt', async () => {
  await signInAs('Mariam')
  await renderScreens({ TawtheeqContract })
  // The 2 lets the same answer serve both times the unit is chosen in this test.
  backEnd.faults.next('checkRegisterTawtheeqAccount', { body: { status: 'success', data: 1 } }, 2)
  await choose('Community', 'Tarfa Grove')
  await choose('Unit Number', 'Villa 14')
  await screen.findByText('Outstanding charges')
  // Beside a debt the picker is labelled 'Unit' and not marked as required; with the form it is
  // 'Unit Number' and required again.
  expect(screen.getByLabelText('Unit')).toHaveProp('aria-required', false)

  // Set only after the first debt is on screen, so it answers the second question and not the
  // first.
  backEnd.faults.next('scCalculation', { body: { status: 'success', data: { outstanding_amount: '0.00' } } })
  await choose('Unit', 'Villa 14')
  await waitFor(() => expect(hasForm()).toBe(true))
  expect(screen.getByLabelText('Unit Number')).toHaveProp('aria-required', true)
})

test('a debt is asked about again after a notification, and stands in the way until the answer has come', async () => {
  await signInAs('Mariam')
  await renderScreens({ TawtheeqContract, Inbox: () => null })
  backEnd.faults.next('checkRegisterTawtheeqAccount', { body: { status: 'success', data: 1 } })
  await choose('Community', 'Tarfa Grove')
  await choose('Unit Number', 'Villa 14')
  await screen.findByText('Pay Now')

  // The two faults are used in turn: the 502 meets the question asked on return, the zero amount
  // meets the one after 'Try again'.
  backEnd.faults.next('scCalculation', { status: 502 })
  backEnd.faults.next('scCalculation', { body: { status: 'success', data: { outstanding_amount: '0.00' } } })
  await lookAway()
  await screen.findByText('Try again')
  // A debt already known is not waived by a failed request, whereas a failure on the very first
  // question lets the form open.
  expect(hasForm()).toBe(false)
  await press('Try again')
  await waitFor(() => expect(hasForm()).toBe(true))
})

test('what a unit owed before the debt was paid elsewhere stands in nobody’s way', async () => {
  const owing = (outstanding_amount: string) => ({
    body: { status: 'success', data: { outstanding_amount } },
  })
  await signInAs('Mariam')
  await renderScreens({ NocUtility, Inbox: () => null })
  // The older question gets the slower answer, so the 1000.00 arrives after the 0.00 that replaced
  // it.
  backEnd.faults.next('scCalculation', { delay: 200, ...owing('1000.00') })
  backEnd.faults.next('scCalculation', owing('0.00'))
  await choose('Community', 'Tarfa Grove')
  await choose('Unit', 'Villa 14')
  await lookAway()
  await waitFor(() => expect(hasForm()).toBe(true))
  // 250 ms outlasts the 200 ms delay. Without this wait the test would end before the outdated
  // debt could do its harm.
  await act(() => new Promise((late) => setTimeout(late, 250)))
  expect(hasForm()).toBe(true)
})

/**
 * Leaves the tenant at an empty form with no tick set. `ServiceRequest` is there as the screen to
 * which a finished request leads.
 */
async function openTenantsForm() {
  await signInAs('Daniel')
  await renderScreens({ TawtheeqContract, ServiceRequest: () => <Text>The list</Text> })
  await choose('Community', 'Lumira Heights')
  await choose('Unit Number', 'A-0811')
  await press('Yes')
}

test('a file that is slow to read loses none picked meanwhile, and the rest is missed only at a try', async () => {
  await openTenantsForm()
  // Takes over the resolver of the pending read, so the test itself decides when the slow file is
  // done.
  let arrive = (_content: string) => {}
  await upload({ ...pickedFile('slow.pdf', ''), read: () => new Promise((resolve) => (arrive = resolve)) })
  await press('Cancel')
  // Row 1, because the slow paper still has its upload button in row 0.
  await upload(pickedFile('quick.pdf', 'QQ=='), 1)
  await screen.findByLabelText('Delete quick.pdf')
  // The slow file finishes after the quick one is stored; it must be added to the present files,
  // not to those from when it was picked.
  await act(async () => arrive('QQ=='))
  await screen.findByLabelText('Delete slow.pdf')
  screen.getByLabelText('Delete quick.pdf')

  expect(screen.queryByText('This field is required.')).toBeNull()
  await press('Submit')
  // Nine papers less the two that now have files leaves 7.
  expect(screen.getAllByText('This field is required.')).toHaveLength(7)
})

test('the papers of an occupant bear no mark, and are missed all the same', async () => {
  await openTenantsForm()
  await press('Add the occupant to the Contract?')
  screen.getByText('Occupants EID Front side copy')
  await press('Submit')
  // The tenant's nine papers and the occupant's two, though the latter show no mark beforehand.
  expect(screen.getAllByText('This field is required.')).toHaveLength(9 + 2)
})

test('a bare success is a finished request, and the list comes by itself', async () => {
  await openTenantsForm()
  // A finished upload removes its button, so row 0 is the next empty paper each time and nine
  // rounds fill the form.
  for (let i = 0; i < 9; i++) await upload()
  // The reply has a status and no data, which must be enough for the request to count as granted.
  backEnd.faults.next('saveTawtheeqRequest', { body: { status: 'success' } })
  await press('Submit')
  await press('I AGREE')
  await screen.findByText('Success adding Tawtheeq contract request!')
  // The tenant's form leaves by itself after 1000 ms, so the search needs more than the default
  // time. Hidden elements are included so that the list is found even if something still covers
  // it.
  await screen.findByText('The list', { includeHiddenElements: true }, { timeout: 3000 })
})
