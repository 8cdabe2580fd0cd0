/*
 * Runs the store against a storage held in memory, to check what reaches the disk and what comes
 * back. Starting a second store on the same storage stands for a restart of the app.
 */
import { ActionTypes, type ActionName } from './actionTypes'
import { persistConfig } from './persistence'
import type { Value } from './records'
import { createAppStore } from './store'

/**
 * Without a text the storage is empty, as at a first start.
 */
function phone(text: string | null = null) {
  const files = new Map(text === null ? [] : [[persistConfig.key, text]])
  return {
    getItem: async (key: string) => files.get(key) ?? null,
    setItem: async (key: string, value: string) => void files.set(key, value),
    kept: () => JSON.parse(files.get(persistConfig.key) ?? 'null'),
  }
}
const signedIn = { data: { id_user: 7, email: 'sara@keldra.example', otp: '4711' } }

/**
 * Hands back `restored` unawaited, so a test can act before the stored record has arrived.
 */
const start = (storage: ReturnType<typeof phone>) => {
  const { store, restored } = createAppStore(storage)
  const act = (name: ActionName, payload: Value = null) =>
    store.dispatch({ type: ActionTypes[name], payload })
  return { store, restored, act }
}

test('who is signed in survives a restart; loading flags, errors and secrets do not', async () => {
  const storage = phone()
  const run = start(storage)
  await run.restored
  run.act('GET_LOGIN_FINISH_SUCCESS', signedIn)
  run.act('GET_UAE_PASS_ACCESS_TOKEN_SUCCESS', { access_token: 'secret' })
  run.act('PASSWORD_UPDATE_START')

  const kept = JSON.stringify(storage.kept())
  // Looks through the whole text, so neither secret may turn up under any field.
  expect(kept).not.toMatch(/4711|secret/)

  const next = start(storage)
  await next.restored
  const { user } = next.store.getState()
  expect(user.data).toMatchObject({ id_user: 7, otp: null })
  expect(user.loadingPasswordUpdate).toBe(false)
})

test('what has changed since the start wins over the stored record', async () => {
  const storage = phone(JSON.stringify({ user: { data: { email: 'old' }, showOtp: true } }))
  const { store, restored, act } = start(storage)
  // Comes before the wait on purpose: `data` no longer equals its first value, so the stored one
  // is dropped, while the untouched `showOtp` is taken from the record.
  act('GET_LOGIN_FINISH_SUCCESS', signedIn)
  await restored
  expect(store.getState().user.data.email).toBe('sara@keldra.example')
  expect(store.getState().user.showOtp).toBe(true)
})

test('a sign-out empties the disk too, also when the stored record was still on its way', async () => {
  const storage = phone(JSON.stringify({ user: signedIn }))
  const { store, restored, act } = start(storage)
  act('GET_LOGOUT_START')
  await restored
  expect(store.getState().user.data.email).toBeNull()
  // The first write after the start replaces the old record, even though it was never restored.
  expect(storage.kept().user.data.email).toBeNull()
})

// The first text does not parse, the next three hold no slices, and the last has a text where
// `data` should be a record, so that field is skipped.
test.each(['{"user":', '[]', 'null', '""', '{"user":{"data":"?"}}'])(
  'a damaged record (%s) starts the app afresh',
  async (text) => {
    const { store, restored } = start(phone(text))
    await restored
    expect(store.getState().user.data.id_user).toBeNull()
  },
)
