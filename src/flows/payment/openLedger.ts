import type { Thunk } from '@/core/store'
import { createLedger, type Ledger } from './ledger'

let current: { ledger: Ledger; isInSession: () => boolean } | undefined

/** The ledger of whoever is signed in. What it knows goes with the session. */
export const openLedger = (): Thunk<Ledger> => (_dispatch, _getState, calls) => {
  if (!current?.isInSession()) current = { ledger: createLedger(), isInSession: calls.inSession() }
  return current.ledger
}
