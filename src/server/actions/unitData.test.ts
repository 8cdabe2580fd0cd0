/*
 * Runs the loading of a user's units against the real store and the phone's storage, with a demo
 * back end in place of the network. A test lays down what the phone kept, queues the server's
 * answer, loads, and then reads which units are chosen. Store and storage are shared by the tests,
 * so both are emptied before each one. What the phone kept has to be written before the load
 * starts, because the load reads it at once.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import { ActionTypes } from '@/core/actionTypes'
import { store } from '@/core/store'
import { createBackEnd } from '../../../demo/backEnd'
import { forget, notifiedUnitEntry, unitsEntry } from '../session/phoneStorage'
import { allOf, selectionOf } from '../session/selection'
import { getFullUnitData, setFilterData } from './unitData'

const backEnd = createBackEnd()
const act = store.dispatch
/**
 * Community 3 holds no unit, so the store is to know two communities of the three.
 */
const answer = {
  community: [
    { id_community: 1, reference_number: 'Marina', owner_type: 'U' },
    { id_community: 2, reference_number: 'Tarfa' },
    { id_community: 3, reference_number: 'Nobody lives here' },
  ],
  precinct: [
    { id_precinct: 10, id_community: 1 },
    { id_precinct: 20, id_community: 2 },
  ],
  units: [
    { id_property: 100, id_community: 1, id_precinct: 10 },
    { id_property: 200, id_community: 2, id_precinct: 20 },
  ],
}
const load = () => act(getFullUnitData({ id_user: 7, email: 'sara@keldra.example' }))
/**
 * Gives undefined, not an empty list, while no choice has been made.
 */
const chosen = () => store.getState().sessions.filteredData.units?.map((unit) => unit.id_property)
/**
 * Acts as the user picking one unit. The empty lists stand in where the store holds no master data
 * yet; the id must be among the units loaded so far, or there is no selection to set.
 */
const choose = (id: number) => {
  const master = store.getState().sessions.masterData
  act(setFilterData(selectionOf({ communities: [], precincts: [], units: [], ...master }, [id])!))
}

beforeEach(async () => {
  global.fetch = (url, init) => backEnd.fetch(new Request(url as string, init))
  backEnd.reset()
  act({ type: ActionTypes.GET_LOGOUT_START })
  await AsyncStorage.clear()
})

// The kept record is valid JSON with texts where lists belong, so it must neither stop the load
// nor spoil the choice.
test('a load knows the communities that hold units, and chooses everything, whatever the phone kept', async () => {
  await AsyncStorage.setItem(unitsEntry, '{"community":"?","units":"?"}')
  backEnd.faults.next('getuserunits', { body: { data: answer } })
  expect((await load()).ok).toBe(true)
  expect(store.getState().sessions.masterData.communities).toHaveLength(2)
  expect(chosen()).toEqual([100, 200])
  // The phone keeps the answer as it came, community 3 included; it is sifted anew at each
  // reading.
  expect(JSON.parse((await AsyncStorage.getItem(unitsEntry))!)).toEqual(answer)
})

// The outcome tells of the server's call alone: it is false although the kept units are on show.
test('without a connection the units of the last run are there, and the failure is told', async () => {
  await AsyncStorage.setItem(unitsEntry, JSON.stringify(answer))
  backEnd.faults.next('getuserunits', { drop: true })
  expect((await load()).ok).toBe(false)
  expect(chosen()).toEqual([100, 200])
  expect(store.getState().sessions.comUnitsError.status).toBe(true)
})

// The pause of 15 ms falls after the kept units are shown and before the answer at 30 ms. The
// choice is then another object than the one the load left behind, which marks it as the user's
// own.
test('a unit that the user chose while the load ran stays chosen, as long as it exists', async () => {
  await AsyncStorage.setItem(unitsEntry, JSON.stringify(answer))
  backEnd.faults.next('getuserunits', { delay: 30, body: { data: answer } })
  const loading = load()
  await new Promise((resolve) => setTimeout(resolve, 15))
  choose(200)
  await loading
  expect(chosen()).toEqual([200])

  // Now the answer holds unit 100 alone. The user's 200 is not in it, no selection can be made of
  // it, and so everything there is gets chosen: [100].
  backEnd.faults.next('getuserunits', {
    delay: 30,
    body: { data: { ...answer, units: answer.units.slice(0, 1) } },
  })
  const again = load()
  await new Promise((resolve) => setTimeout(resolve, 15))
  choose(200)
  await again
  expect(chosen()).toEqual([100])
})

// An id matches whether it is written as a text or a number; 999 matches nothing, which falls back
// to all units.
test.each([
  ['its unit, known by its id as text', '200', [200]],
  ['everything when the unit is not the user’s', 999, [100, 200]],
])('a tapped notification selects %s', async (_, id_unit, units) => {
  await AsyncStorage.setItem(notifiedUnitEntry, JSON.stringify({ id_unit }))
  backEnd.faults.next('getuserunits', { body: { data: answer } })
  await load()
  expect(chosen()).toEqual(units)
  // The entry is used up by the load, so that a later one does not choose the same unit again.
  expect(await AsyncStorage.getItem(notifiedUnitEntry)).toBeNull()
})

test('the unit of a notification stays chosen when its screen opens before the server answers', async () => {
  await AsyncStorage.setItem(unitsEntry, JSON.stringify(answer))
  await AsyncStorage.setItem(notifiedUnitEntry, JSON.stringify({ id_unit: 200 }))
  backEnd.faults.next('getuserunits', { delay: 30, body: { data: answer } })
  const loading = load()
  await new Promise((resolve) => setTimeout(resolve, 15))
  // Does what the notification's screen does on opening. The load read the entry when it began, so
  // the unit still counts when the answer comes.
  await forget(notifiedUnitEntry)
  await loading
  expect(chosen()).toEqual([200])
})

test('an answer for somebody who has signed out is neither shown nor kept', async () => {
  backEnd.faults.next('getuserunits', { delay: 10, body: { data: answer } })
  const loading = load()
  // The load has already begun at this point, since it runs up to its first wait as soon as it is
  // dispatched. Signing out makes its answer unwanted, and it returns before saving anything.
  act({ type: ActionTypes.GET_LOGOUT_START })
  await loading
  expect(store.getState().sessions.masterData).toEqual({})
  expect(await AsyncStorage.getItem(unitsEntry)).toBeNull()
})

const home = { id_property: 100, id_community: 1, id_precinct: 10 }
// Rows without a usable id drop out, and a record in place of a list gives its values. Names
// become texts, so 1204 turns into '1204', while the floor stays the number 12. A community with
// the id '1' still belongs to a unit that says 1.
test.each([
  [
    'rows that are none',
    {
      community: [null, 'x', ...answer.community],
      precinct: [null, [], {}],
      units: [null, false, { unit_name: 'No id' }, home],
    },
    { communities: [{ id_community: 1 }], precincts: [], units: [home] },
  ],
  [
    'records for lists',
    { community: { 3: answer.community[0] }, precinct: false, units: { 5: home } },
    { communities: [{ id_community: 1 }], precincts: [], units: [home] },
  ],
  [
    'names that are no texts',
    {
      community: [{ id_community: '1', reference_number: { en: 'Marina' }, comm_icon: false }],
      precinct: [{ id_precinct: 10, precinct_name: null }],
      units: [{ ...home, unit_name: 1204, floor: 12, tenancy: null }],
    },
    {
      communities: [{ id_community: '1', reference_number: '', comm_icon: '' }],
      precincts: [{ precinct_name: '' }],
      units: [{ ...home, unit_name: '1204', floor: 12, tenancy: null }],
    },
  ],
  ['nothing, written as a list', [], { communities: [], precincts: [], units: [] }],
])('an answer with %s is sound for every screen', async (_, data, sound) => {
  backEnd.faults.next('getuserunits', { body: { data } })
  expect((await load()).ok).toBe(true)
  const { sessions } = store.getState()
  // With nothing picked by the user all three hold the same units. Lists must match in length
  // here, so a bad row left in would fail the test; further fields in a row are allowed.
  for (const held of [sessions.masterData, sessions.filteredData, allOf(sessions)])
    expect(held).toMatchObject(sound)
})

// The first is a refusal with an empty list, the others bring no record at all. None of them says
// that the user has no units, so the kept ones stay.
test.each([{ status: 'fail', data: [] }, { status: 'fail', data: null }, { data: 'Busy' }])(
  'the answer %j takes no unit away',
  async (body) => {
    await AsyncStorage.setItem(unitsEntry, JSON.stringify(answer))
    backEnd.faults.next('getuserunits', { body })
    expect((await load()).ok).toBe(false)
    expect(chosen()).toEqual([100, 200])
  },
)
