import { screens as bookings } from '@/features/bookings/routes'
import { screens as certificates } from '@/features/certificates/routes'
import { screens as cheques } from '@/features/cheques/routes'
import { screens as community } from '@/features/community/routes'
import { screens as finance } from '@/features/finance/routes'
import { screens as help } from '@/features/help/routes'
import { screens as home } from '@/features/home/routes'
import { screens as issues } from '@/features/issues/routes'
import { screens as movein } from '@/features/movein/routes'
import { screens as profile } from '@/features/profile/routes'
import { screens as rental } from '@/features/rental/routes'
import { screens as requests } from '@/features/requests/routes'
import { screens as services } from '@/features/services/routes'
import { screens as payment } from '@/flows/payment/routes'
import type { FeatureScreens } from '@/shell/routes'

/** A name without a screen does not compile. */
export const featureScreens: FeatureScreens = {
  ...payment,
  ...bookings,
  ...certificates,
  ...cheques,
  ...community,
  ...finance,
  ...help,
  ...home,
  ...issues,
  ...movein,
  ...profile,
  ...rental,
  ...requests,
  ...services,
}
