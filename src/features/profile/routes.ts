/*
 * Ties two route names to screens whose modules are imported dynamically.
 */
import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

export const screens = {
  MyProfile: later(() => import('./Profile')),
  Inbox: later(() => import('./inbox/Inbox')),
} satisfies Screens
