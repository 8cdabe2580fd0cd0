import { configureStore, type Middleware, type ThunkAction } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'
import { fileStorage } from '@/platform/fileStorage'
import { ActionTypes } from './actionTypes'
import { createCallLedger, type CallLedger } from './callLedger'
import { persist, persistConfig, type TextStorage } from './persistence'
import { rootReducer, type AppState } from './rootReducer'
import type { Action } from './slices/slice'

const signOuts = [ActionTypes.GET_LOGOUT_START, ActionTypes.DELETE_USER_DATA]

/** A store of its own for each test; the app has one. `restored` resolves when the last run's state is back. */
export function createAppStore(storage: TextStorage) {
  const ledger = createCallLedger()
  const endSessions: Middleware = () => (next) => (action) => {
    if (signOuts.includes((action as Action).type)) ledger.endSession()
    return next(action)
  }
  const store = configureStore({
    reducer: rootReducer,
    middleware: (defaults) =>
      defaults({ thunk: { extraArgument: ledger }, serializableCheck: false, immutableCheck: false }).concat(
        endSessions,
      ),
  })
  return { store, restored: persist(store, storage, ledger.inSession()) }
}

export const { store, restored } = createAppStore(fileStorage)

/** Resolves once all that has changed until now is kept: the storage reads a text after it has written it. */
export const written = () => fileStorage.getItem(persistConfig.key).catch(() => null)

export type { AppState }
export type Thunk<Result> = ThunkAction<Result, AppState, CallLedger, Action>
export type Dispatch = typeof store.dispatch

export const useAppState = useSelector.withTypes<AppState>()
export const useAppDispatch = useDispatch.withTypes<Dispatch>()
