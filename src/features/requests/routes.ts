import { lazy } from 'react'
import type { Screens } from '@/shell/screens'

const TenancyContract = lazy(() => import('./TenancyContract'))

/** The forms of residents' requests. */
export const screens: Screens = { TenancyContract, TenancyExtension: TenancyContract }
