import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

const ChooseUserType = later(() => import('./ChooseUserType'))
const MoviIn = later(() => import('./MoviIn'))

/** How a resident gets in: registering, moving in, moving within the community, adding a unit. */
export const screens = {
  Register: ChooseUserType,
  AddUnit_MoveInUserType: ChooseUserType,
  MoveInAuth: MoviIn,
  MoveIn: MoviIn,
  MoveInReq: MoviIn,
  MoveInMore: MoviIn,
  MoveInforTenent: MoviIn,
  AddUnit_MoveIn: MoviIn,
} satisfies Screens
