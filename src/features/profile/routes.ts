import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

export const screens: Screens = {
  MyProfile: later(() => import('./Profile')),
  Inbox: later(() => import('./inbox/Inbox')),
}
