import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

export const screens: Screens = { ServiceRequest: later(() => import('./hub/ServiceRequest')) }
