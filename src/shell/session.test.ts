/*
 * Follows a session through the app's store and a test back end: signing in, opening, resuming
 * after a restart, asking for units again and signing out. What is checked lives in two places,
 * the store and the phone's storage; a restart is played by reading the stored record again
 * through resumeSession or getUserData. Much of the tested work is awaited by nobody, so sent
 * pauses before it looks. Its lists grow throughout a test, so the expected counts are totals.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import { asIs, read, within } from '@/core/shapes'
import { store } from '@/core/store'
import { userLogin } from '@/server/actions/signIn'
import { getUserData } from '@/server/actions/storedRecord'
import { selectUnits } from '@/server/session/choose'
import { forget, notifiedUnitEntry, saveText, unitsEntry, userEntry } from '@/server/session/phoneStorage'
import { connectBackEnd } from '@/testing/inApp'
import { resumeSession } from './resumeSession'
import { rootFor } from './RouteSwitch'
import { closeSession, finishSignIn, openSession, reloadUnits, retryUnits } from './session'

const backEnd = connectBackEnd()
const act = store.dispatch
const root = () => rootFor(store.getState().user)
/** What nobody waits for has arrived a moment later. */
const sent = async (ending: string) => {
  await new Promise((done) => setTimeout(done, 20))
  return backEnd.sent(ending)
}

beforeEach(() => AsyncStorage.clear())

const signIn = async (username: string, password: string) => {
  const { reply } = await act(userLogin({ username, password, logic_source: 'ios' }, 'login'))
  // Starts saving the record without waiting for it, so a test that reads the storage has to allow
  // for a delay.
  act(finishSignIn(reply, username))
  return reply
}

test('a sign-in lasts over restarts until the user signs out, which a failing storage cannot prevent', async () => {
  await signIn('mariam@example.com', 'marina1')
  expect(root()).toBe('MainTab')
  await act(openSession())
  const { units } = store.getState().sessions.masterData
  const id_unit = units!.map(({ id_property }) => String(id_property))
  expect(id_unit).toHaveLength(3)
  // No units were known before this first opening, so the check at its start is skipped and only
  // the one after their arrival goes out, with all three at once.
  expect(await sent('forPMunitCheck')).toEqual([expect.objectContaining({ id_unit })])

  expect(await act(resumeSession())).toBe('MainTabRoute')

  // Only the next removal fails; later ones work again.
  jest.mocked(AsyncStorage.removeItem).mockRejectedValueOnce(new Error('full'))
  await act(closeSession())
  expect(root()).toBe('Auth')
  expect(store.getState().sessions.masterData).toEqual({})
  // One removal was made to fail above, so the entries are removed again before the restart is
  // tried.
  await forget(userEntry, unitsEntry)
  expect(await act(resumeSession())).toBe('Auth')
})

test('the occupancy is known for every unit: whichever is chosen, before the units come, and for a new one', async () => {
  const homes = () => store.getState().sessions.masterData.units!
  // The ids of the units whose occupancy has been answered; none while the store holds no readable
  // answer.
  const known = () => Object.keys(read(within('units', asIs), store.getState().myService.isTenant) ?? {})
  const asked = async () => (await sent('unitOccupancyCheck')).map(({ id_unit }) => id_unit)
  await signIn('mariam@example.com', 'marina1')
  // The unit of a notification is saved before the opening, so that one alone is chosen. The check
  // must still name every unit the user has.
  await saveText({ id_unit: '1223' }, notifiedUnitEntry)
  backEnd.town.tenures.push({ id_user: '1001', id_property: '1223', as: 'tenant', start: '2026-01-01' })
  await act(openSession())
  expect(store.getState().sessions.filteredData.units).toHaveLength(1)
  expect(await asked()).toEqual([homes().map(({ id_property }) => String(id_property))])

  await act(openSession())
  // The units are known now, so they are checked at once. The same ones come back from the server,
  // so no further check follows: one and one make two.
  expect(await asked()).toHaveLength(2)

  const { id_property } = backEnd.town.units.find((unit) => !known().includes(unit.id_property))!
  backEnd.town.tenures.push({ id_user: '1001', id_property, as: 'tenant', start: '2026-01-01' })
  // 300 ms is far more than the 20 ms that sent waits, so the third check is seen while the units
  // are still on their way.
  backEnd.faults.next('getuserunits', { delay: 300 })
  const opening = act(openSession())
  expect(await asked()).toHaveLength(3)
  await opening
  // The list that arrives has one unit more than the known one, which calls for the fourth check.
  expect(await asked()).toHaveLength(4)
  expect(known()).toContain(id_property)
})

test('who was asked for a code signs in again after a restart', async () => {
  await signIn('omar@example.com', 'marina4')
  expect(root()).toBe('OtpVerificationScreen')
  // The key is there although its value is null. resumeSession looks for the key alone, so this
  // record does not count as signed in until the code has been verified.
  expect(await act(getUserData())).toMatchObject({ otp: null })
  expect(await act(resumeSession())).toBe('Auth')
  expect(root()).toBe('Auth')
})

test('a damaged record is nobody: the server hears of it and sign-in shows', async () => {
  await AsyncStorage.setItem(userEntry, '[1,2')
  expect(await act(resumeSession())).toBe('Auth')
  // One logout names the user and the phone, the other carries nothing.
  expect(await sent('logout')).toHaveLength(2)
})

const sara = { id_user: 7, email: 'sara@keldra.example' }
// On the left is what the server sends, on the right what must stand in the store and in the
// storage. A numeric phone becomes text, null, false or a list becomes empty text, and an object
// becomes its JSON. The id '07' keeps its zero, and fields such as cars pass unchanged.
test.each([
  [
    { phone: 971501234567, first_name: null, last_name: [] },
    { phone: '971501234567', first_name: '', last_name: '' },
  ],
  [
    { user_icon: false, update_profile: { tnc: 0 } },
    { phone: '', user_icon: '', update_profile: '{"tnc":0}' },
  ],
  [
    { id_role: 3, id_partners: '07', cars: [null] },
    { id_role: 3, id_partners: '07', cars: [null] },
  ],
])('a user with %j is sound, now and after a restart', async (odd, sound) => {
  backEnd.faults.next('checklogin', { body: { status: 'success', data: { ...sara, ...odd } } })
  await signIn(sara.email, 'secret')
  expect(store.getState().user.data).toMatchObject({ ...sara, ...sound })
  // Called for its pause only: the record is saved in the background and has to be there before it
  // is read.
  await sent('checklogin')
  expect(await act(getUserData())).toMatchObject({ ...sara, ...sound })
})

// Each row is a list of arguments, so [[]] hands over one empty list. The last two look like users
// but lack an email or have one that is not text.
test.each([[null], [[]], ['Welcome'], [{ id_user: 7 }], [{ ...sara, email: {} }]])(
  'a yes with %j signs nobody in',
  async (data) => {
    backEnd.faults.next('checklogin', { body: { status: 'success', data } })
    expect((await act(userLogin({}, 'login'))).ok).toBe(false)
    expect(root()).toBe('Auth')
  },
)

test('units that did not come are asked for until they do, and what the user chose meanwhile stays', async () => {
  const sessions = () => store.getState().sessions
  // Asks twice in a row. The first call sets the units loading, so the second sends nothing, and
  // each retry adds one request at most.
  const retry = async () => {
    act(retryUnits())
    act(retryUnits())
    return (await sent('getuserunits')).length
  }
  await signIn('mariam@example.com', 'marina1')
  await act(openSession())
  backEnd.faults.next('getuserunits', { drop: true })
  await act(openSession())
  // The failed second opening has left the units of the first in place, so there is still
  // something to choose from.
  const villa = sessions().masterData.units!.slice(-1)
  act(selectUnits(villa))

  backEnd.faults.next('getuserunits', { body: { status: 'fail' } })
  // Two openings made two requests. The first retry is refused (3), which permits another (4);
  // that one succeeds, so the third has no reason to ask and the total stays at 4.
  expect([await retry(), await retry(), await retry()]).toEqual([3, 4, 4])
  expect(sessions().filteredData.units).toEqual(villa)
})

test('whoever has no unit is asked for one again and again, the others only when they wish; what was chosen stays', async () => {
  const sessions = () => store.getState().sessions
  // Units that nobody holds, so that each grant gives the user one that is new.
  const free = backEnd.town.units.filter(({ id_property }) =>
    backEnd.town.tenures.every((held) => held.id_property !== id_property),
  )
  const grant = () => {
    const { id_property } = free.pop()!
    const id_user = String(store.getState().user.data.id_user)
    backEnd.town.tenures.push({ id_user, id_property, as: 'tenant', start: '2026-01-01' })
  }
  // Gives the requests so far, the units the user has and the units chosen among them.
  const after = async (ask: typeof retryUnits) => {
    act(ask())
    const asked = (await sent('getuserunits')).length
    return [asked, sessions().masterData.units?.length, sessions().filteredData.units?.length]
  }
  await signIn('priya@example.com', 'marina3')
  await act(openSession())
  expect(await after(retryUnits)).toEqual([2, 0, 0])
  grant()
  expect(await after(retryUnits)).toEqual([3, 1, 1])
  grant()
  // The second unit is not seen: with one unit and no error, retryUnits does nothing.
  expect(await after(retryUnits)).toEqual([3, 1, 1])
  // Every unit was chosen before, and the new one joins the choice.
  expect(await after(reloadUnits)).toEqual([4, 2, 2])
  act(selectUnits(sessions().masterData.units!.slice(0, 1)))
  grant()
  // Here one of two was chosen, so the third unit is added to the list but not to the choice.
  expect(await after(reloadUnits)).toEqual([5, 3, 1])
})
