/*
 * Checks the action creators through the real store, with a demo back end answering their
 * requests. Tests queue answers or faults, some of them delayed, so that calls overlap in a known
 * order. They then compare the outcome given to the caller with what the slice holds. Signing out
 * before each test clears the state and cuts off calls left over from the one before.
 */
import { ActionTypes } from '@/core/actionTypes'
import { store, type AppState } from '@/core/store'
import { createBackEnd } from '../../demo/backEnd'
import * as actions from './actions'
import { isFailure } from './request'

const backEnd = createBackEnd()
const { faults } = backEnd
const act = store.dispatch

beforeEach(() => {
  global.fetch = (url, init) => backEnd.fetch(new Request(url as string, init))
  backEnd.reset()
  act({ type: ActionTypes.GET_LOGOUT_START })
})

const lifestyle = () => store.getState().lifestyle

test('a creator tells its caller how the call ended, and the store what came', async () => {
  const { ok, reply } = await act(actions.communitylifestyle({ id_community_arr: [1], id_precinct_arr: [] }))
  expect(ok).toBe(true)
  expect(lifestyle()).toMatchObject({ loading: false, data: reply.data })
})

test('only the newest call of a family writes, whatever the order of the answers', async () => {
  faults.next('getcommunitylifestyle', { delay: 40, body: { data: ['old'] } })
  faults.next('getcommunitylifestyle', { body: { data: ['new'] } })
  // Both start in the same turn, so the first gets the slow answer 'old' and the second 'new',
  // which arrives about 40 ms earlier.
  const [first, second] = [
    act(actions.communitylifestyle({ a: 1 })),
    act(actions.communitylifestyle({ a: 2 })),
  ]
  await second
  // An overtaken call still gives its caller its own reply; only the writing to the store is left
  // out.
  expect((await first).reply.data).toEqual(['old'])
  expect(lifestyle()).toMatchObject({ data: ['new'], loading: false })
})

test('an answer to a call that a signed-out user began changes nothing', async () => {
  faults.next('getcommunitylifestyle', { delay: 20, body: { data: ['hers'] } })
  const late = act(actions.communitylifestyle({}))
  act({ type: ActionTypes.GET_LOGOUT_START })
  await late
  expect(lifestyle().data).toEqual([])
})

test('the same submit twice in flight is sent once; a different one is sent', async () => {
  // Answers are laid in for three calls, so a second 'lift' would be answered too, and only the
  // count of calls below gives it away.
  faults.next('addcomplaint', { delay: 10, body: { data: {} } }, 3)
  const tap = (text: string) => act(actions.addComplaintAction({ text }))
  const outcomes = await Promise.all([tap('lift'), tap('lift'), tap('gate')])
  expect(outcomes.every(({ ok }) => ok)).toBe(true)
  expect(backEnd.calls.map(({ body }) => body.text)).toEqual(['lift', 'gate'])
  faults.next('addcomplaint', { body: { data: {} } })
  // Sharing ends with the call: once the first 'lift' is answered, the same body is sent again and
  // makes the third call.
  await tap('lift')
  expect(backEnd.calls).toHaveLength(3)
})

test('a page of a former list does not join the new one', async () => {
  faults.next('myservicereqlist', { body: { data: ['a'] } })
  faults.next('myservicereqlist', { delay: 20, body: { data: ['old page 2'] } })
  faults.next('myservicereqlist', { body: { data: ['b'] } })
  await act(actions.srvRequest({ unit: 1 }))
  // Not awaited, so page 2 of unit 1 is still on its way when the list of unit 2 begins. Its late
  // answer must not be appended to 'b'.
  const late = act(actions.srvRequest({ unit: 1 }, 2))
  await act(actions.srvRequest({ unit: 2 }, 'FIRST'))
  await late
  expect(store.getState().myService.data).toEqual(['b'])
})

/** Where a slice holds its flags: true at first in screens that wait for their first answer. */
const raised = (state: AppState) =>
  Object.values(state).flatMap((slice) =>
    Object.entries(slice).filter(([field, on]) => /loading|info$/i.test(field) && on === true),
  )

/**
 * Creators whose names begin with one of these words are left out of the sweep below, so a new one
 * that sends a request needs another name to be covered.
 */
const requestless =
  /^(set|show|clear|delete|reset|update(Select|Userdata)|userOtp|expressPayClear|totalPayReset|searchInpox)/

test.each([
  ['no connection', { drop: true }],
  ['an answer that is no JSON', { text: '<html>' }],
  ['an empty body', { text: '' }],
  ['HTTP 500', { status: 500, body: { message: 'Down' } }],
  ['HTTP 502 without JSON', { status: 502, text: '<html>' }],
  ['HTTP 400', { status: 400, body: { status: 'fail', msg: 'No' } }],
])('whatever is called, %s is a failure that lowers its flag', async (_, fault) => {
  // Infinity keeps the fault in force for the whole loop, however many requests the creators make.
  faults.next('', fault, Infinity)
  const before = raised(store.getState()).length
  // Taken from the exports themselves, so a new creator is tested without being listed here.
  const creators = Object.entries(actions).filter(
    ([name]) => !requestless.test(name) && name !== 'transactionOf',
  )
  // One after another, because the count of raised flags can be laid at a creator's door only when
  // no other call is running.
  for (const [name, creator] of creators) {
    const began = raised(store.getState()).length
    const outcome = await act((creator as (body: object) => never)({ id_user: 1 }))
    const left = raised(store.getState()).length
    // Some flags are up from the start and earlier creators may have lowered them. With 5 at first
    // and 3 before this call, 4 afterwards is allowed and 6 is not.
    if (left > Math.max(began, before)) throw new Error(`${name} leaves a loading flag up`)
    // A creator that gives no outcome passes the two checks below and is judged by its flags
    // alone.
    const { ok, reply } = (outcome ?? {}) as { ok?: boolean; reply?: object }
    if (ok && isFailure(reply)) throw new Error(`${name} calls a failure a success`)
    if (ok === false && !reply) throw new Error(`${name} fails without a record`)
  }
})
