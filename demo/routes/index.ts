import type { Routes } from '../route.ts'
import type { Town } from '../town.ts'
import { account } from './account.ts'
import { dashboard } from './dashboard.ts'
import { finance } from './finance.ts'
import { identity } from './identity.ts'
import { pages } from './pages.ts'
import { places } from './places.ts'
import { requests } from './requests.ts'
import { signIn } from './signIn.ts'
import { tenancy } from './tenancy.ts'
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
  visitors,
  pages,
]
