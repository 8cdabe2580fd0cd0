/*
 * Checks what the phone keeps of a user: the scrambled record and the dashboard order. The tests
 * go through the real store and the storage module, and replace fetch where the server's answer
 * matters.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import { store } from '@/core/store'
import { userEntry } from '../session/phoneStorage'
import { decrypt, encrypt } from '../session/scrambler'
import { getDashboardOrder, getUserData, saveDashboardOrder, saveUserData } from './storedRecord'

/**
 * One store serves all tests, and its state carries over from one to the next. Only the phone's
 * storage is emptied between them, so each test sets up the state it looks at.
 */
const act = store.dispatch
beforeEach(() => AsyncStorage.clear())

// Covers no text, text shorter and longer than the key, and letters and an emoji outside the Latin
// range.
test.each(['', 'short', 'longer than the nineteen letters of the key', 'دبي 🏙️'])(
  '"%s" comes back unchanged',
  (text) => {
    expect(decrypt(encrypt(text))).toBe(text)
  },
)

test('the user record comes back from the phone, unreadable there and without its code', async () => {
  await act(saveUserData({ id_user: 7, email: 'sara@keldra.example', otp: '4711' }))
  // The entry must be a bracketed list of whole numbers, such as [12,7]. Readable text or an empty
  // list would not match.
  expect(await AsyncStorage.getItem(userEntry)).toMatch(/^\[\d+(,\d+)*\]$/)
  expect(await act(getUserData())).toMatchObject({ id_user: 7, email: 'sara@keldra.example', otp: null })
})

test('an entry that is not a scrambled record counts as none', async () => {
  // Valid JSON, but not the list of numbers that saving writes.
  await AsyncStorage.setItem(userEntry, '{"email":"x"}')
  expect(await act(getUserData())).toBeNull()
  expect(store.getState().user.error).toEqual({ status: true, message: 'get failure' })
})

test('an order saved without a connection holds on this phone, now and at the next start', async () => {
  global.fetch = () => Promise.reject(new TypeError('Network request failed'))
  // Not awaited on purpose: the next line shows that the order is in the store before the server
  // has answered.
  const saving = act(saveDashboardOrder({ id_user: 7, order: '3,1,2' }))
  expect(store.getState().user.dashboardOrder).toEqual({ loading: false, order: '3,1,2' })
  expect((await saving).ok).toBe(false)
  // fetch still fails here, so the order can only come from the phone.
  await act(getDashboardOrder(7))
  expect(store.getState().user.dashboardOrder.order).toBe('3,1,2')
  // Another user has no entry of their own, and must not see the order of user 7.
  await act(getDashboardOrder(8))
  expect(store.getState().user.dashboardOrder.order).toBeNull()
})

test.each([[[]], [{}], [false], ['']])('an order of %j is none', async (order) => {
  // Storage is empty, so the read goes on to the server. Each call gets a new Response because a
  // body can be read only once.
  global.fetch = async () => new Response(JSON.stringify({ order }))
  await act(getDashboardOrder(7))
  expect(store.getState().user.dashboardOrder.order).toBeNull()
})
