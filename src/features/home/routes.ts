import { lazy } from 'react'
import type { Screens } from '@/shell/screens'

export const screens: Screens = {
  Overview: lazy(() => import('./dashboard/Overview')),
  SideMenu: lazy(() => import('./more/SideMenu')),
  CustomDashboard: lazy(() => import('./more/CustomDashboard')),
  DocumentView: lazy(() => import('./more/DocumentView')),
}
