import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

const ChooseUserType = later(() => import('./ChooseUserType'))
const MoveInScreen = later(() => import('./MoveInScreen'))

/** How a resident gets in: registering, moving in, moving within the community, adding a unit. */
export const screens = {
  Register: ChooseUserType,
  AddUnit_MoveInUserType: ChooseUserType,
  MoveInAuth: MoveInScreen,
  MoveIn: MoveInScreen,
  MoveInReq: MoveInScreen,
  MoveInMore: MoveInScreen,
  MoveInforTenent: MoveInScreen,
  AddUnit_MoveIn: MoveInScreen,
} satisfies Screens
