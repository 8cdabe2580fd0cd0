import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

/** The cheques that a resident has handed in, and those that are held for an owner. */
export const screens = {
  MyCheque: later(() => import('./MyCheque')),
  ChequeOwner: later(() => import('./ChequeOwner')),
} satisfies Screens
