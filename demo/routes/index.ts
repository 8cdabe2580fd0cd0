import type { Routes } from '../route.ts'
import type { Town } from '../town.ts'
import { account } from './account.ts'
import { bookings } from './bookings.ts'
import { certificates } from './certificates.ts'
import { cheques } from './cheques.ts'
import { community } from './community.ts'
import { dashboard } from './dashboard.ts'
import { finance } from './finance.ts'
import { identity } from './identity.ts'
import { issues } from './issues.ts'
import { movein } from './movein.ts'
import { pages } from './pages.ts'
import { places } from './places.ts'
import { profile } from './profile.ts'
import { rental } from './rental.ts'
import { requestForms } from './requestForms.ts'
import { requests } from './requests.ts'
import { signIn } from './signIn.ts'
import { tenancy } from './tenancy.ts'
import { trips } from './trips.ts'
import { visitors } from './visitors.ts'

/** Every feature's calls. A feature keeps rows that only it needs inside its own function. */
export const features: ((town: Town) => Routes)[] = [
  signIn,
  identity,
  account,
  places,
  dashboard,
  finance,
  tenancy,
  requests,
  bookings,
  certificates,
  cheques,
  community,
  issues,
  movein,
  profile,
  rental,
  requestForms,
  trips,
  visitors,
  pages,
]
