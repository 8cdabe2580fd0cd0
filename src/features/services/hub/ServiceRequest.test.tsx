/*
 * Runs the request screen inside the app against a simulated back end, covering arrival from a
 * message, newcomers without a home, rent renewals and surveys. `RequestDetails` is replaced by a
 * mock that draws nothing, so its last props tell which request was opened. Surveys are rendered
 * for real and are checked by their text. Scripted answers have to be queued before the step that
 * triggers the request, because they apply to the next call of that action.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { store } from '@/core/store'
import { openSession, retryUnits } from '@/shell/session'
import { connectBackEnd, lookAway, renderScreens, signInAs } from '@/testing/inApp'
import { go, navigationRef } from '@/ui/navigation/go'
import { RequestDetails } from '../details/RequestDetails'
import ServiceRequest from './ServiceRequest'

// Gestures need a phone.
jest.mock('@/ui/filter/UnitFilter', () => ({ UnitFilter: () => null }))
// Being a `jest.fn`, the mock records its props, which `shown` and the `onChanged` call below rely
// on.
jest.mock('../details/RequestDetails', () => ({ RequestDetails: jest.fn(() => null) }))
const details = jest.mocked(RequestDetails)

const backEnd = connectBackEnd()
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
  await signInAs('Mariam')
  await renderScreens({ MainTabRoute: () => null, ServiceRequest })

  await open({ request_id: 30417, selected: 1, service_req_category: 6 })
  expect(await shown()).toMatchObject({ request_number: 'SR-30417', id_service_category: '6' })
  expect(store.getState().sessions.filteredData.units).toHaveLength(1)
  // The expected cards are counted from the back end's own data, by the same user and unit that
  // the charges are asked for below.
  const ofUnit = backEnd.town.requests.filter((one) => one.id_user === '1001' && one.id_property === '1213')
  expect(screen.getAllByTestId(/^ServiceRequestDetails/)).toHaveLength(ofUnit.length)
  expect(backEnd.sent('nocServiceChargeDetails')).toEqual([{ id_user: '1001', id_unit: '1213' }])

  // The same message again, and one about a request of another unit.
  await open({ request_id: '30417' })
  // The repeated message has no category and '30417' equals 30417, so `useArrival` takes it for
  // the one already followed.
  expect(details).not.toHaveBeenCalled()
  await open({ request_id: '30418', service_req_category: 10 })
  // This request is not in the list of the unit, so the sheet gets just what the message said.
  // `toEqual` passes over the undefined `id`.
  expect(await shown()).toEqual({ request_id: '30418', id_service_category: 10 })

  // Closed, and nobody has said yet how it went.
  await open({ request_id: 30419 })
  // A closed request whose survey is due opens the survey in place of its details.
  await waitFor(() => screen.getByText('Rate Us'))
})

/**
 * Scripts the next answer of the list; the rows may be malformed on purpose of a test.
 */
const listWith = (...data: unknown[]) =>
  backEnd.faults.next('myservicereqlist', { body: { status: 'success', data } })

const guest = { request_id: 70, id_service_category: 10, request_number: '570' }
// The first two messages still find the listed guest request by its id 70, although '' is read as
// no category and '0' differs from 10. Id 71 is not listed, so the message itself is opened, with
// its empty category turned into undefined.
test.each([
  ['an empty category', { request_id: '70', id_service_category: '' }, guest],
  ['another category', { request_id: '70', id_service_category: '0' }, guest],
  ['no listed request', { request_id: '71', service_req_category: '' }, { id_service_category: undefined }],
])('a message that names %s opens no late move-out', async (_, params, request) => {
  await signInAs('Daniel')
  await renderScreens({ MainTabRoute: () => null, ServiceRequest })
  listWith(guest)
  await open(params)
  expect(await shown()).toMatchObject(request)
})

test('a newcomer whose list the server refuses is shown no fault', async () => {
  await signInAs('Priya')
  await renderScreens({ MainTabRoute: () => null, ServiceRequest })
  // With no unit, `useRequests` turns the failed state into 'ready', so the empty notice appears
  // where a retry button would otherwise be.
  backEnd.faults.next('myservicereqlist', { body: { status: 'fail' } })
  await open()
  await screen.findByText('No Service Requests')
  expect(backEnd.sent('myservicereqlist').at(-1)).toMatchObject({ precinct_ids_arr: [], id_property: [] })
})

test("a newcomer's requests stay listed while the app asks whether there is a home by now", async () => {
  await signInAs('Priya')
  await renderScreens({ MainTabRoute: () => null, ServiceRequest })
  listWith(guest)
  await open()
  await screen.findByText('#570')
  // The count is taken before the units are asked for again. Waiting for the second 'getuserunits'
  // then makes sure that the asking has begun before the list is checked for an extra request.
  const asked = backEnd.sent('myservicereqlist').length
  await act(async () => store.dispatch(retryUnits()))
  await waitFor(() => expect(backEnd.sent('getuserunits')).toHaveLength(2))
  expect(backEnd.sent('myservicereqlist')).toHaveLength(asked)
  screen.getByText('#570')
})

test('two kinds of request with one id are two cards, each opens its own, and neither outstays the list', async () => {
  await signInAs('Daniel')
  await renderScreens({ MainTabRoute: () => null, ServiceRequest })
  const move = { request_id: 5, id_service_category: 1, request_number: 501 }
  const pet = { request_id: 5, id_service_category: 7, request_number: 507, service_category: {} }
  // Of the five entries two become cards: null, false and the object without an id are left out,
  // while an unusable `service_category` does not cost the pet its row. The two that remain are
  // told apart by their keys, '1/5/' and '7/5/'.
  listWith(null, move, false, pet, {})
  await open({ request_id: '5', service_req_category: '7' })
  expect(await shown()).toMatchObject({ request_number: '507' })
  expect(screen.getAllByTestId(/^ServiceRequestDetails/)).toHaveLength(2)
  await open({ request_id: '5', service_req_category: '1' })
  expect(await shown()).toMatchObject({ request_number: '501' })

  await fireEvent.press(screen.getByText('#507'))
  // `onChanged` reloads the list, so this answer must be in place first. It lacks the move, whose
  // card has to go, while the opened pet request stays open.
  listWith(pet)
  await act(async () => details.mock.lastCall![0].onChanged())
  await waitFor(() => expect(screen.queryByText('#501')).toBeNull())
  expect(await shown()).toMatchObject({ request_number: '507' })
})

test.each([
  ['the tenant in the end', {}, 'Rental'],
  ['the owner if nobody says who rents the unit', { drop: true }, 'OwnerRental'],
])('a renewal asked for too early waits, and is for %s', async (_, fault, form) => {
  await signInAs('Daniel')
  const forms = { Rental: () => null, OwnerRental: () => null }
  await renderScreens({ MainTabRoute: () => null, ServiceRequest, ...forms })
  await open()
  await fireEvent.press(screen.getByText('New Service Request'))
  const service = await screen.findByText('Rent Renewal')
  // The answer on occupancy is held back for 300 ms, so that the press below comes while it is
  // pending. If it is dropped, nobody is known to be the tenant and the owner's form opens.
  backEnd.faults.next('unitOccupancyCheck', { delay: 300, ...fault })
  // `void` keeps `act` from waiting for the session to open, which would end the very wait under
  // test.
  await act(async () => void store.dispatch(openSession()))
  await fireEvent.press(service)
  screen.getByLabelText('Loading')
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(form))
  expect(screen.queryByLabelText('Loading')).toBeNull()
})

test.each(['Submit', 'Done'])('"%s" on a survey without a face says what is missing', async (action) => {
  await signInAs('Mariam')
  await renderScreens({ MainTabRoute: () => null, ServiceRequest })
  // The questions come as an object with numbered keys, a numeric text and a null entry, and the
  // one usable question must still be shown as '4711'.
  const SurveyQuestion = { 1: { id_survey_question: 3, survey_question: 4711 }, 2: null }
  backEnd.faults.next('getfeedbackquestion', { body: { status: 'success', data: { SurveyQuestion } } })
  await open({ request_id: 30419 })
  await screen.findByText('4711')
  await fireEvent.press(screen.getByText(action))
  screen.getByText('Please select the Icon for rating')
  expect(backEnd.sent('serviceRequestsurvey')).toEqual([])
})

test.each([
  ['is still due', false, 1],
  ['has been sent', true, 0],
])(
  'a row of a list that could not be read anew asks whether its survey %s',
  async (_, checkSurveyed, sheets) => {
    // Category 10 and 'Closed' make the survey depend on `checkSurveyed` alone: false means due,
    // true means done.
    const closed = { ...guest, serv_status: 'Closed' }
    await signInAs('Daniel')
    await renderScreens({ MainTabRoute: () => null, ServiceRequest, Inbox: () => null })
    listWith({ ...closed, checkSurveyed: false })
    await open()
    await screen.findByText('#570')
    // The refresh on return loses its answer, which leaves the old row on screen with a failed
    // state. Pressing that row therefore opens the survey as stale.
    backEnd.faults.next('myservicereqlist', { drop: true })
    await lookAway()
    await screen.findByText('Try again')

    // This answer goes to the recheck that the survey makes of the list, and decides whether the
    // questions may appear.
    listWith({ ...closed, checkSurveyed })
    const SurveyQuestion = [{ id_survey_question: 3, survey_question: 'Were we quick?' }]
    backEnd.faults.next('getfeedbackquestion', { body: { status: 'success', data: { SurveyQuestion } } })
    await fireEvent.press(screen.getByText('#570'))
    await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull())
    // The questions are loaded in both cases, since loading them does not wait for the recheck;
    // just their display does.
    expect(backEnd.sent('getfeedbackquestion')).toHaveLength(1)
    expect(screen.queryAllByText('Were we quick?', { includeHiddenElements: true })).toHaveLength(sheets)
  },
)
