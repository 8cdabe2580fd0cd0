/*
 * Plays runs of actions through the whole root reducer and checks the state that comes out.
 * `after` begins from no state at all, so a test depends on nothing that another has done. `first`
 * is the untouched state to compare with, and `none` is the error record of a request that has not
 * failed.
 */
import { ActionTypes, type ActionName } from './actionTypes'
import type { Value } from './records'
import { rootReducer, type AppState } from './rootReducer'

/**
 * A payload that is left out arrives as null, not undefined. The `!` holds only with at least one
 * action, since an empty run would give back the undefined seed.
 */
const after = (...actions: [ActionName, Value?][]) =>
  actions.reduce<AppState | undefined>(
    (state, [name, payload = null]) => rootReducer(state, { type: ActionTypes[name], payload }),
    undefined,
  )!
const first = rootReducer(undefined, { type: '' })
const none = { status: false, message: '' }

test('a request raises its flag, keeps the last data while it runs, and ends either way', () => {
  const loaded: [ActionName, Value] = ['GET_MYPROFILE_SUCCESS', { data: { user: 'Sara' } }]
  const fields = ({ profile }: AppState) => [
    profile.loadingProfile,
    profile.profiledetails,
    profile.profileError,
  ]

  // The second start must not wipe the user loaded before it, and must not count as an error.
  expect(fields(after(loaded, ['GET_MYPROFILE_START']))).toEqual([true, { user: 'Sara' }, none])
  expect(fields(after(loaded, ['GET_MYPROFILE_START'], ['GET_MYPROFILE_FAIL', { msg: 'Later' }]))).toEqual([
    false,
    { user: 'Sara' },
    { status: true, message: 'Later' },
  ])
})

test('an action that a slice does not know returns the very same record', () => {
  // `toBe` compares identity: the combined reducer hands back the old state only if every slice
  // returned its old record, so a single needless copy in any slice fails here.
  const state = rootReducer(first, { type: ActionTypes.NOTIFICATION_ANALYTIC_SUCCESS, payload: {} })
  expect(state).toBe(first)
  // Both sides grew from an undefined state, so the slice must also give the same initial record
  // each time, not build a new one.
  expect(after(['GET_WALL_START']).tutorialsListData).toBe(first.tutorialsListData)
})

test('one move-in status changes both slices that show it', () => {
  const state = after(['MOVEIN_GET_STATUS_SUCCESS', { status: 'success' }])
  expect([state.moveIn.moveInStatus, state.myService.moveInStatus]).toEqual([
    { status: 'success' },
    { status: 'success' },
  ])
})

test('a value that should be a list and is none leaves the old rows and is a failure', () => {
  // The second answer is a success action whose data is `{}`. It has to end as an error with its
  // `msg`, while the row from the first answer stays.
  const state = after(
    ['GET_VEHICLE_SUCCESS', { data: ['car'] }],
    ['GET_VEHICLE_SUCCESS', { data: {}, msg: 'Odd' }],
  )
  expect(state.profile.vehicle).toEqual(['car'])
  expect(state.profile.vehicleError).toEqual({ status: true, message: 'Odd' })
})

describe('lists that arrive page by page', () => {
  // The page marker travels beside the answer in the payload; a start action carries the marker
  // alone.
  const page = (number: Value, ...data: Value[]): [ActionName, Value] => [
    'SERVICE_REQUEST_SUCCESS',
    { res: { data }, page: number },
  ]
  // The marker decides when old rows go. A start with "FIRST" empties the list before any answer,
  // a start with 1 leaves ['a'] standing, and an answer for page 2 makes it ['a', 'b'].
  test.each<[string, [ActionName, Value?][], Value[]]>([
    ['page 1 replaces', [page(1, 'a'), page(1, 'b')], ['b']],
    ['further pages are appended', [page(1, 'a'), page(2, 'b')], ['a', 'b']],
    ['"FIRST" empties at once', [page(1, 'a'), ['SERVICE_REQUEST_START', 'FIRST']], []],
    ['"FIRST" replaces', [page(1, 'a'), page('FIRST', 'b')], ['b']],
    ['a refresh keeps the rows until its answer', [page(1, 'a'), ['SERVICE_REQUEST_START', 1]], ['a']],
    ['a failure keeps them', [page(1, 'a'), ['SERVICE_REQUEST_FAIL', {}]], ['a']],
  ])('%s', (_, actions, rows) => expect(after(...actions).myService.data).toEqual(rows))

  test.each<[string, Value, Value[], boolean]>([
    ['join the services of the first page', ['b'], ['a', 'b'], true],
    ['that are no list change nothing and end the list', { 1: 'b' }, ['a'], false],
  ])('further issues %s', (_, services, together, mayHaveMore) => {
    // Only the first answer has a total, so the 2 expected below proves that the later one is
    // merged into the record and does not replace it.
    const { issues, isIssuesEmpty } = after(
      ['ISSUES_REPORTED_SUCCESS', { res: { data: { total: 2, services: ['a'] } }, type: 'FIRST' }],
      ['ISSUES_REPORTED_SUCCESS', { res: { data: { services } }, type: 'CALLED' }],
    ).myService
    expect(issues).toEqual({ total: 2, services: together })
    expect(isIssuesEmpty).toBe(mayHaveMore)
  })
})

test('a payment begun forgets the page, transaction and verdict of the last one', () => {
  const ended: [ActionName, Value?][] = [
    ['EXPRESS_PAY_SUCCESS', { data: { status: 'success' } }],
    ['MAKE_PAYMENT_SUCCESS', { data: { url: 'https://gateway' } }],
  ]
  // Shows that the fields are filled to begin with; otherwise finding them undefined below would
  // prove nothing.
  expect(after(...ended).payment).toMatchObject({
    type: ActionTypes.MAKE_PAYMENT_SUCCESS,
    data: { url: 'https://gateway' },
  })
  const { type, data, express } = after(...ended, ['EXPRESS_PAY_START']).payment
  expect([type, data, express]).toEqual([undefined, undefined, undefined])
})

test('a charge of another city or date never stands for the one asked for now', () => {
  // The start must already drop the 120. The failure brings no figure of its own, so a charge left
  // standing would pass for the new one.
  const state = after(
    ['FINANCE_ARAMEX_CHARGES_SUCCESS', { total: 120 }],
    ['FINANCE_ARAMEX_CHARGES_START'],
    ['FINANCE_ARAMEX_CHARGES_FAIL', {}],
  )
  expect(state.finance.aramex).toEqual({})
})

test('the selection toggle gives a new list', () => {
  const once = after(['UPDATE_SELECT', { id: 'DEBIT', type: 'outstanding' }])
  const twice = rootReducer(once, {
    type: ActionTypes.UPDATE_SELECT,
    payload: { id: 'DEBIT', type: 'outstanding' },
  })
  // Both lists are read after the second toggle. Had it changed the list in place, `once` would
  // show [] as well.
  expect([once.finance.selected.outstanding, twice.finance.selected.outstanding]).toEqual([['DEBIT'], []])
})

test('a refused sign-in leaves nobody signed in, and says why', () => {
  const { user } = after([
    'GET_LOGIN_FINISH_FAIL',
    { status: 'fail', message: 'No', email: 'sara@keldra.example', data: { email: 'N' } },
  ])
  // The payload carries an email, but that must not make its owner the user.
  expect(user.data).toMatchObject({ id_user: null, email: '' })
  // The refusal's `data` is expected under `email` in the error, beside the message.
  expect(user.error).toEqual({ status: true, message: 'No', email: { email: 'N' } })
})

test('signing out empties every slice, whatever they hold', () => {
  const state = after(
    ['SET_MASTER_SUCCESS', { communities: [1] }],
    ['GET_LOGIN_FINISH_SUCCESS', { data: { email: 'sara@keldra.example' } }],
    ['UPDATE_SELECT', { id: 1, type: 'invoice' }],
    ['GET_LOGOUT_START'],
  )
  // The sign-out action itself still reaches the fresh user slice, which is why one flag differs
  // from the first state.
  expect(state).toEqual({ ...first, user: { ...first.user, userLogoutInfo: true } })
})
