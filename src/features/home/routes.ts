import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

export const screens: Screens = {
  Overview: later(() => import('./dashboard/Overview')),
  SideMenu: later(() => import('./more/SideMenu')),
  CustomDashboard: later(() => import('./more/CustomDashboard')),
  DocumentView: later(() => import('./more/DocumentView')),
}
