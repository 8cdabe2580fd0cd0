import { lazy } from 'react'
import type { Screens } from '@/shell/screens'

export const screens: Screens = { ServiceRequest: lazy(() => import('./hub/ServiceRequest')) }
