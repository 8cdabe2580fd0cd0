/*
 * Checks what the request functions put on the wire and what they make of the reply. The global
 * `fetch` is replaced by one that records the request and gives a prepared answer, so no server or
 * demo back end is involved. A test sets the answer if the default success will not do, calls a
 * function, and reads the newest record. The store is real and keeps its login from test to test.
 */
import { ActionTypes } from '@/core/actionTypes'
import { settings } from '@/core/settings'
import { store } from '@/core/store'
import * as requests from './requests'
import { isOffline } from './request'

/**
 * Grows through the whole file, so tests look at the newest entry and not at the count.
 */
const sent: Request[] = []
/**
 * Takes a function, not a finished answer, because the body of a response can be read only once.
 */
const answerWith = (answer: () => Response | Promise<Response>) => {
  global.fetch = (url, init) => {
    sent.push(new Request(url as string, init))
    return Promise.resolve(answer())
  }
}
const last = () => sent.at(-1)!
/**
 * Pairs keep the order and the repeated names, which the record made by `form` would fold into the
 * last value.
 */
const fields = async () => [...((await last().formData()) as unknown as Iterable<[string, string]>)]
const form = async () => Object.fromEntries(await fields())
const path = () => last().url.replace(settings.server, '/')

beforeEach(() => answerWith(() => Response.json({ status: 'success', data: {} })))

const signIn = (loginhistory_id: number) =>
  store.dispatch({ type: ActionTypes.UPDATE_USER_DATA, payload: { loginhistory_id } })

test('the id of the login goes into a copy, as a field of the body or of the form', async () => {
  const body = { id_user: 7 }
  await requests.serviceRequestApi(body)
  // Nobody has signed in yet, so the id falls back to 0. A test placed earlier that signs in would
  // change this.
  expect(await last().json()).toEqual({ id_user: 7, loginhistory_id: 0 })
  signIn(31)
  // A name ending in [] repeats the field for each entry, and the id of the login follows as the
  // last field.
  await requests.addClassApi({ ...body, 'applicant_name[]': ['Sara', 'Omar'] })
  expect(await fields()).toEqual([
    ['id_user', '7'],
    ['applicant_name[]', 'Sara'],
    ['applicant_name[]', 'Omar'],
    ['loginhistory_id', '31'],
  ])
  // The caller's record must stay as it was, or the id of an old login could travel along with its
  // next use.
  expect(body).toEqual({ id_user: 7 })
})

test('a form of named fields sends these and no others, a missing one as an empty text', async () => {
  // `id_unit` is not among the named fields and is dropped; the list goes as one text, '4,5',
  // since its name has no brackets.
  await requests.ownerChequeRequestForm({ cheque: [4, 5], id_user: 7, id_unit: 9 })
  expect(await form()).toEqual({ cheque: '4,5', id_user: '7' })
  await requests.addMemberApi({ id_user: 7, name: 'Lina' })
  expect(await form()).toMatchObject({ name: 'Lina', member_img: '' })
})

// Ids and texts are encoded, so the & in '7&8' becomes %26 and cannot begin a new parameter; the
// commas between ids stay as they are.
test.each<[string, () => Promise<unknown>, string]>([
  ['below "api"', () => requests.login({}, 'login'), '/api/Login/checklogin'],
  ['by its second argument', () => requests.login({}), '/api/Login/uaePassUUID'],
  ['outside "api"', () => requests.getAvailableSlotsApi({}), '/PublicRequest/getAvailableSlots'],
  ['with a query', () => requests.getDashboard('7&8'), '/api/Dashboard/dashboardorder?id_user=7%268'],
  [
    'with a list of ids',
    () => requests.getEventGalleriesApi([12, 34]),
    '/api/EventGallery/getEventList?id_community=12,34',
  ],
  [
    'with a typed text',
    () => requests.searchClassApi({ search_key: '["yoga & tea"]', id_community: 3 }),
    '/api/clbk/searchClass?search_key=%5B%22yoga%20%26%20tea%22%5D&id_community=3',
  ],
])('a call goes to its address %s', async (_, ask, address) => {
  await ask()
  expect(path()).toBe(address)
})

test('a refusal tells the server’s words, at the top and whole', async () => {
  answerWith(() => Response.json({ status: 'fail', msg: 'Slot is taken' }, { status: 400 }))
  // The server's words are copied to the top for those who show them, and the whole body stays
  // under `err`.
  const refused = await requests.addClassApi({})
  expect(refused).toMatchObject({ status: 'fail', msg: 'Slot is taken', err: { msg: 'Slot is taken' } })
  expect(isOffline(refused)).toBe(false)
  // This request takes a 400 as an answer like any other, so the bare body comes back without
  // `error` and `err`.
  expect(await requests.rescheduleDeApi(4)).toEqual({ status: 'fail', msg: 'Slot is taken' })
})

test('no connection and no patience left are told apart from a refusal', async () => {
  answerWith(() => Promise.reject(new TypeError('Network request failed')))
  expect(isOffline(await requests.units({}))).toBe(true)

  // The clock must be replaced before the call, which sets its time limit as soon as it starts.
  jest.useFakeTimers()
  answerWith(() => new Promise<Response>(() => undefined))
  const asking = requests.units({})
  // This request gives up within 10 seconds, well before the usual minute.
  await jest.advanceTimersByTimeAsync(10_000)
  expect(await asking).toMatchObject({ error: 'timeout' })
  jest.useRealTimers()
})

// Ten letters get the usual 60 seconds. 85 million get 180,000 ms plus 85,000,000 / 50, which is
// 1,880,000 ms or about 31 minutes: more than the 23 that sending takes, less than 35.
test.each([
  ['a form', 10, 59, 61],
  ['85 MB of files, which take 23 minutes at 0.5 Mbit/s', 85e6, 23 * 60, 35 * 60],
])('%s: the call is aborted when it is given up, and no sooner', async (_, letters, stillAt, goneAt) => {
  jest.useFakeTimers()
  let signal: AbortSignal | null | undefined
  // Never settles and only holds on to the signal, so nothing but the time limit can end the call.
  global.fetch = (_, init) => new Promise(() => (signal = init?.signal))
  const asking = requests.postApiCall('/upload', { file: 'x'.repeat(letters) })
  await jest.advanceTimersByTimeAsync(stillAt * 1000)
  expect(signal?.aborted).toBe(false)
  // The clock moves on from where it stood, hence the difference and not the full time.
  await jest.advanceTimersByTimeAsync((goneAt - stillAt) * 1000)
  expect(signal?.aborted).toBe(true)
  expect(await asking).toMatchObject({ error: 'timeout' })
  jest.useRealTimers()
})

test('a call without a body posts none, whatever it is given', async () => {
  // The type allows no argument; the cast passes one all the same, as an untyped caller might.
  await (requests.nocsalefeesApi as (body: object) => unknown)({})
  expect(await last().text()).toBe('')
})

test('the generic calls give the whole answer, or a failure with the server’s words', async () => {
  answerWith(() => Response.json({ status: 'success' }, { status: 201 }))
  expect(await requests.getApiCall('/Amenity/amenitylist')).toMatchObject({
    status: 201,
    data: { status: 'success' },
  })
  // The question mark is there even when no parameters follow.
  expect(path()).toBe('/api/Amenity/amenitylist?')
  await requests.postApiCall('/Inbox/message', { page: 1 })
  // The login is added to generic posts as well; its number depends on the tests before, so any
  // will do.
  expect(await last().json()).toMatchObject({ page: 1, loginhistory_id: expect.anything() })
  answerWith(() => Response.json({ status: 'fail', message: 'Not today' }, { status: 403 }))
  expect(await requests.postApiCall('/Inbox/message')).toMatchObject({
    error: expect.anything(),
    message: 'Not today',
  })
})
