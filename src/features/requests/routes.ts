import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

const TenancyContract = later(() => import('./TenancyContract'))

/** The forms of residents' requests. */
export const screens: Screens = { TenancyContract, TenancyExtension: TenancyContract }
