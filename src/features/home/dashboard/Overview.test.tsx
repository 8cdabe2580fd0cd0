/*
 * Runs the dashboard with the real store and session against a simulated back end, which records
 * its calls and can spoil, delay or fail the next answer of a path. Payment, guide marks and the
 * app's reload are replaced. Most tests start with open, which signs in, forgets the calls made so
 * far, opens the session and draws the screen; choose, pull and press then act as the resident
 * would. What is checked is the text on screen, the recorded calls, and in the last two tests the
 * store or the phone's storage.
 */
import { reloadAppAsync } from 'expo'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { endpoints } from '@/core/endpoints'
import { store } from '@/core/store'
import { getDashboardOrder } from '@/server/actions/storedRecord'
import { getData, userEntry } from '@/server/session/phoneStorage'
import { selectUnits } from '@/server/session/choose'
import { closeSession, openSession } from '@/shell/session'
import { connectBackEnd, lookAway, renderScreens, signInAs } from '@/testing/inApp'
import Overview from './Overview'

// The reload alone is replaced, as the last test waits for that call; the rest of expo stays real.
jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: jest.fn() }))
// They come when the screen has been quiet for a while.
jest.mock('./Marks', () => ({ Marks: () => null }))
/**
 * Jest lifts jest.mock above the other code and lets a factory name outer variables only if they
 * begin with "mock". It is read when usePayment is called, and by then it has its value.
 */
const mockPay = jest.fn()
jest.mock('@/flows/payment/usePayment', () => ({ usePayment: () => ({ pay: mockPay }) }))
jest.mock('./CommentCard', () => {
  // A plain import would give this very mock back, hence requireActual.
  const real = jest.requireActual<typeof import('./CommentCard')>('./CommentCard')
  const CommentCard: typeof real.CommentCard = (post) => {
    // One agreed description makes the card throw while it is drawn. Any other post gets the real
    // card.
    if (post.description === 'Breaks its card') throw new Error('broken card')
    return <real.CommentCard {...post} />
  }
  return { ...real, CommentCard }
})

const backEnd = connectBackEnd()

beforeEach(() => {
  // They would lie over the dashboard.
  backEnd.town.announcements.length = 0
})
// The store is shared by the tests, so the session is closed after each of them, or the next would
// start signed in.
afterEach(() => act(async () => store.dispatch(closeSession())))

/**
 * The calls of the sign-in are dropped, so called() tells what the session and the screen ask for.
 * Tests that need another resident or a second screen take these steps themselves.
 */
async function open() {
  await signInAs('Mariam')
  backEnd.calls.length = 0
  await act(async () => void store.dispatch(openSession()))
  await renderScreens({ Overview })
}

/**
 * Looks the unit up by its exact name in the store, so the homes must have been loaded. An unknown
 * name would select an empty list.
 */
const choose = (name: string) =>
  act(async () => {
    const { units = [] } = store.getState().sessions.masterData
    store.dispatch(selectUnits(units.filter(({ unit_name }) => unit_name === name)))
  })
/** Pulls the whole page down. */
async function pull() {
  // Starts from a text inside the page and climbs until a parent carries the refreshControl, whose
  // onRefresh is then called directly. If there is none, the test fails on the missing page.
  let page = screen.getByText(/CUSTOMIZE/).parent
  while (page && !page.props.refreshControl) page = page.parent
  await act(async () => page!.props.refreshControl.props.onRefresh())
}
/**
 * Waits for the text to appear, so a press may directly follow the step that brings it up.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
/**
 * Duplicates stay in, which the first test needs in order to notice a path that was asked for
 * twice.
 */
const called = () => backEnd.calls.map(({ path }) => path)
/**
 * The ends of the paths that must be asked for again once another unit is chosen.
 */
const renewed = [
  'getallunitinvoicesamount',
  'gettotalsrvreqcount',
  'gettotalfeedbackcount',
  'getcommunitylifestyle',
  'getcommunitywall',
  'getuserdocuments',
  'getPopupNotification',
]

test('a start asks for everything once, another unit for all of it anew, and nothing of the former stays', async () => {
  await open()
  await screen.findByText(/12,159.80/)
  // Nineteen calls could still hold one path twice and lack another. The set of the same size
  // below rules that out.
  await waitFor(() => expect(called()).toHaveLength(19))
  expect(new Set(called()).size).toBe(19)

  backEnd.calls.length = 0
  // Holds the answer for the first unit back for 60 ms, so that it arrives after the second unit
  // has been chosen.
  backEnd.faults.next('getallunitinvoicesamount', { delay: 60 })
  await choose('A-1204')
  // Asked without waiting: the former sum has to go at once, not when the new one comes.
  expect(screen.queryByText(/12,159.80/)).toBeNull()
  // Collects the ends that no call matches, so a failure names what is missing.
  expect(renewed.filter((call) => !called().some((path) => path.endsWith(call)))).toEqual([])

  await choose('Villa 14')
  await screen.findByText(/2,640.75/)
  // 80 ms outlast the delay of 60. The late answer has arrived by then and must not have replaced
  // the second unit's sum.
  await act(async () => new Promise((settled) => setTimeout(settled, 80)))
  expect(screen.getByText(/2,640.75/)).toBeTruthy()
})

test('what is typed is what is paid, for the unit on screen, and the total is then asked for again', async () => {
  await open()
  await choose('A-1204')
  await screen.findByText(/5,424.05/)
  await press('Express Pay ')
  await fireEvent.changeText(screen.getByLabelText('Edit Amount'), '1,000.257')
  mockPay.mockResolvedValue({ status: 'success' })
  // Meant for the request that follows the payment. Its failure shows whether the old amount is
  // dropped or kept.
  backEnd.faults.next('getallunitinvoicesamount', { status: 500 })
  await press('Proceed to Pay')

  // The typed 1,000.257 becomes 1000.25: the comma goes and the third decimal is cut, as rounding
  // would give 1000.26.
  const paymentDetails = expect.objectContaining({
    payable_amount: 1000.25,
    id_unit: '1213',
    id_user: '7101',
  })
  expect(mockPay).toHaveBeenCalledWith({ paymentDetails, choice: undefined })
  await screen.findByText('Payment Success')
  await fireEvent.press(screen.getByLabelText('Close'))
  // The old amount may be paid by now: without a new one there is none.
  expect(screen.queryByText(/5,424.05/)).toBeNull()
  // The fault held for one request, so the retry succeeds. The sum is the old one again because
  // the replaced payment changes nothing in the back end.
  await press('Try again')
  await screen.findByText(/5,424.05/)
})

test('Express Pay closes when another unit is chosen, and then offers what that one owes', async () => {
  await open()
  await choose('A-1204')
  await screen.findByText(/5,424.05/)
  await press('Express Pay ')
  await choose('Villa 14')
  await screen.findByText(/2,640.75/)
  expect(screen.queryByText('Proceed to Pay')).toBeNull()

  await press('Express Pay ')
  // A dialog opened anew starts from the new unit's total, written without the comma that the page
  // shows.
  expect(screen.getByLabelText('Edit Amount')).toHaveDisplayValue('2640.75')
})

test('after paying in full, an answer without rows is nothing to pay', async () => {
  await open()
  await choose('A-1204')
  await screen.findByText(/5,424.05/)
  mockPay.mockResolvedValue({ status: 'success' })
  // A status of "fail" without data must read as nothing owed here, not as a failed load.
  backEnd.faults.next('getallunitinvoicesamount', { body: { status: 'fail', data: null } })
  await press('Pay Now')
  await screen.findByText('Payment Success')
  await fireEvent.press(screen.getByLabelText('Close'))
  await screen.findByText('AED 0.00')
})

test('a total that was asked for before a bill was paid elsewhere does not count', async () => {
  await signInAs('Mariam')
  await act(async () => void store.dispatch(openSession()))
  await renderScreens({ Overview, Inbox: () => null })
  await screen.findByText(/12,159.80/)
  // 9000 is the outdated figure, held back for 300 ms. Coming back to the screen asks again and
  // gets 5,424.05 first; after another 350 ms the outdated answer is in and must have been
  // ignored.
  const row = { post_type: 'P', total_outstanding_amt: '9000' }
  backEnd.faults.next('getallunitinvoicesamount', { delay: 300, body: { status: 'success', data: [row] } })
  await choose('A-1204')
  await lookAway()
  await screen.findByText(/5,424.05/)
  await act(() => new Promise((late) => setTimeout(late, 350)))
  expect(screen.getByText(/5,424.05/)).toBeTruthy()
})

test('no figures are shown for homes that could not be loaded, until they are', async () => {
  // Infinity makes each request for the units fail until the faults are cleared, so repeated
  // attempts cannot mend it early.
  backEnd.faults.next('getuserunits', { status: 500 }, Infinity)
  await open()
  await screen.findByText('This could not be loaded.')
  // Zeros would look like real figures. The pattern is tied to both ends, so it matches these two
  // texts and not longer ones.
  expect(screen.queryAllByText(/^(AED 0.00|New \(0\))$/)).toEqual([])

  backEnd.faults.clear()
  await press('Try again')
  await screen.findByText(/12,159.80/)
  await screen.findByText('My Services')
})

test('a home that has been granted is there when a newcomer comes back, and after a pull', async () => {
  const { id_user, todo } = backEnd.town.residents.find(({ first_name }) => first_name === 'Priya')!
  todo.tnc = 1
  // Changes the back end's data behind the app's back, so the app can learn of the home only by
  // asking again.
  const grant = (name: string) => {
    const { id_property } = backEnd.town.units.find(({ unit_name }) => unit_name === name)!
    backEnd.town.tenures.push({ id_user, id_property, as: 'owner', start: '2026-01-01' })
  }
  await signInAs('Priya')
  await act(async () => void store.dispatch(openSession()))
  await renderScreens({ Overview, Inbox: () => null })
  await screen.findByText('Add Unit')
  grant('Villa 17')
  await lookAway()
  await screen.findByText('Villa 17')
  expect(screen.queryByText('Add Unit')).toBeNull()

  // The first grant is found by coming back, this one by the pull. With two homes the title is no
  // longer one unit's name but "All Units".
  grant('Villa 14')
  await pull()
  await screen.findAllByText('All Units')
})

const lists = ['getallunitinvoicesamount', 'getcommunitylifestyle', 'getuserdocuments']
const counts = ['gettotalsrvreqcount', 'gettotalfeedbackcount']
/**
 * Gives the same data to each of these paths. The wall expects it one level deeper, under
 * discussions.
 */
const everywhere = (data: unknown) => ({
  ...Object.fromEntries([...lists, ...counts, 'loginsetforuser'].map((path) => [path, { data }])),
  getcommunitywall: { data: { discussions: data } },
})
/**
 * filled(1, 'a b') gives { a: 1, b: 1 }.
 */
const filled = (value: unknown, fields: string) =>
  Object.fromEntries(fields.split(' ').map((field) => [field, value]))
/**
 * One row has the fields of invoices, counts, classes, documents and posts at once, so it fits
 * each answer. post_type and discussion_category stay proper texts whatever the value is.
 */
const rowOf = (value: unknown) => ({
  post_type: 'P',
  discussion_category: 'Events',
  ...filled(value, 'total_outstanding_amt total_penalty_amount total_new_srv total_close_feedback'),
  ...filled(value, 'id title description image url document_title document_name path size'),
  ...filled(value, 'id_discussion topic start_date created_at user_name user_image'),
})
const nothing = ['AED 0.00', 'New (0)', 'No Events', 'No Classses or amenities', 'No data']

// Each case has a name, the bodies by the end of their path, and the texts that must appear. With
// 12 in the fields, the same value shows as "AED 12.00" and as "12 Bytes".
test.each<[string, Record<string, object>, string[]]>([
  ['null rows', everywhere([null]), nothing],
  ['false for a list', everywhere(false), nothing],
  ['a text for a list', everywhere('none'), nothing],
  ['a record for a list', everywhere({ 3: rowOf('12') }), ['AED 12.00', '12', '12 Bytes']],
  ['numbers for texts', everywhere([rowOf(2024)]), ['AED 2,024.00', '2024']],
  ['records for texts', everywhere([rowOf({ en: 'x' })]), ['AED 0.00', '---', '0.5 KB']],
  ['records for counts', everywhere(rowOf({ en: 'x' })), ['New (0)', 'Closed (0)']],
  ['a list for the order', { [endpoints.userDashboardOrder]: { order: [] } }, ['AED 12,159.80']],
  ['a number for the order', { [endpoints.userDashboardOrder]: { order: 2 } }, ['AED 12,159.80']],
])('%s break nothing', async (_, answers, shown) => {
  // The faults must be set before open, because the session and the screen send their requests
  // there.
  for (const [path, body] of Object.entries(answers))
    backEnd.faults.next(path, { body: { status: 'success', ...body } })
  await open()
  // Asks for the order explicitly, as two of the cases spoil that answer.
  await act(() => store.dispatch(getDashboardOrder(store.getState().user.data.id_user)))
  for (const text of shown) await screen.findAllByText(text)
  // Without this wait the last check could pass merely because nothing had arrived yet.
  await waitFor(() => expect(screen.queryAllByLabelText('Loading')).toEqual([]))
  // A spoilt answer that was not asked for would prove nothing, so each path must be among the
  // calls.
  expect(Object.keys(answers).filter((call) => !called().some((path) => path.endsWith(call)))).toEqual([])
  expect(screen.queryByText(/went wrong|could not be loaded|NaN|undefined|object Object/)).toBeNull()
})

test('a widget that breaks does so alone, and one retry brings it back', async () => {
  // React reports an error caught while drawing through console.error. It is silenced here and
  // restored at the end.
  const logged = jest.spyOn(console, 'error').mockImplementation()
  backEnd.faults.next('getcommunitywall', {
    body: { data: { discussions: [{ description: 'Breaks its card' }] } },
  })
  await open()
  await screen.findByText('Something went wrong')
  await screen.findByText(/12,159.80/)
  // A card that fails to draw must not be presented as a failed connection.
  expect(screen.queryByText(/internet connection/)).toBeNull()

  // The spoilt answer has been used up, so the retry gets the regular posts.
  await press('Retry')
  await screen.findByTestId('Dashboard-Community Wall-0')
  expect(screen.queryByText('Something went wrong')).toBeNull()
  logged.mockRestore()
})

test('a sign-in that the server has ended leads out', async () => {
  // The check of the sign-in gets a refusal, after which the screen must offer a way out that
  // empties the user's data.
  backEnd.faults.next('loginsetforuser', { body: { status: 'fail' } })
  await open()
  await press('logout')
  await waitFor(() => expect(store.getState().user.data.id_user).toBeNull())
})

test('a sign-in that belongs to another account now starts the app anew as that one', async () => {
  const daniel = { id_user: '1002', email: 'daniel@example.com', update_profile: '{"tnc":1}' }
  backEnd.faults.next('loginsetforuser', { body: { status: 'success', data: daniel } })
  await open()
  await waitFor(() => expect(reloadAppAsync).toHaveBeenCalled())
  // What is in memory does not outlive a reload, so the other account has to be on the phone
  // already for the app to start with it.
  expect(await getData(userEntry)).toMatchObject(daniel)
})
