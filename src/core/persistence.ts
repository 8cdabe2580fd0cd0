import type { Store } from '@reduxjs/toolkit'
import { RESTORED, slices, type AppState } from './rootReducer'
import type { Action } from './slices/slice'
import type { Fields, UserRecord } from './records'

export interface TextStorage {
  getItem(key: string): Promise<string | null>
  setItem(key: string, text: string): Promise<void>
}

export const persistConfig = {
  key: '@Morlen-v1.4.8',
  whitelist: ['user', 'sessions', 'domainStatus'] as const,
}
type Kept = Pick<AppState, (typeof persistConfig.whitelist)[number]>

/** A one-time code never reaches the disk: only that one was sent. */
export const withoutCode = (user: UserRecord): UserRecord =>
  user && 'otp' in user ? { ...user, otp: null } : user

/** What is worth keeping of a slice: neither its loading flags nor its errors, and no secret. */
function toKeep(state: AppState) {
  const kept = persistConfig.whitelist.map((name) => {
    const { passing } = slices[name]
    const fields = Object.entries(state[name]).filter(([field]) => !passing.includes(field))
    return [name, Object.fromEntries(fields)] as const
  })
  const record = Object.fromEntries(kept)
  const { uaePassToken: _, ...user } = record.user as AppState['user']
  return { ...record, user: { ...user, data: withoutCode(user.data) } }
}

function parse(text: string | null): Partial<Kept> {
  try {
    const record = JSON.parse(text ?? '{}')
    return typeof record === 'object' && record ? record : {}
  } catch {
    return {}
  }
}

const isRecord = (value: unknown) => typeof value === 'object' && value !== null

/** The stored fields, except damaged ones and those that something has changed since the start: what is new wins. */
function restoredSlices(now: AppState, first: AppState, stored: Partial<Kept>) {
  const names = persistConfig.whitelist.filter((name) => stored[name])
  return Object.fromEntries(
    names.map((name) => {
      const [held, begun] = [now[name] as Fields, first[name] as Fields]
      const fields = Object.entries(stored[name]!).filter(
        ([field, value]) => held[field] === begun[field] && (isRecord(value) || !isRecord(begun[field])),
      )
      return [name, { ...held, ...Object.fromEntries(fields) }]
    }),
  )
}

/**
 * Brings back what the last run kept and, from then on, keeps every change.
 * `sameUser` says whether anybody has signed out meanwhile: then the stored record is nobody's any more.
 */
export async function persist(store: Store<AppState, Action>, storage: TextStorage, sameUser: () => boolean) {
  const first = store.getState()
  const stored = parse(await storage.getItem(persistConfig.key).catch(() => null))
  if (sameUser()) store.dispatch({ type: RESTORED, payload: restoredSlices(store.getState(), first, stored) })

  let seen: AppState | undefined
  let written = ''
  const write = () => {
    const state = store.getState()
    if (persistConfig.whitelist.every((name) => seen?.[name] === state[name])) return
    seen = state
    const text = JSON.stringify(toKeep(state))
    if (text === written) return
    written = text
    // A write that failed is tried again with whatever happens next: the kept slices may not change for long.
    storage.setItem(persistConfig.key, text).catch(() => {
      seen = undefined
      written = ''
    })
  }
  store.subscribe(write)
  write()
}
