/*
 * Registers the request screen, whose module is imported through `later`.
 */
import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

export const screens = { ServiceRequest: later(() => import('./hub/ServiceRequest')) } satisfies Screens
