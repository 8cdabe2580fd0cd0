/*
 * Maps the screen names of the home feature to components behind `later`, each with its own
 * dynamic import; `satisfies` checks the map against `Screens` but keeps its exact keys.
 */
import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

export const screens = {
  Overview: later(() => import('./dashboard/Overview')),
  SideMenu: later(() => import('./more/SideMenu')),
  CustomDashboard: later(() => import('./more/CustomDashboard')),
  DocumentView: later(() => import('./more/DocumentView')),
  InformManager: later(() => import('./trips/InformManager')),
  InformEditManager: later(() => import('./trips/InformEditManager')),
  Holidays: later(() => import('./trips/Holidays')),
} satisfies Screens
