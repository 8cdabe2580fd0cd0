import { useRoute } from '@react-navigation/native'
import { useAppState } from '@/core/store'
import type { Mode, MoveInUserType } from './draft'
import { OwnerEnrolment } from './owner/OwnerEnrolment'
import { Wizard } from './Wizard'

const modes: Record<string, Mode> = { MoveInforTenent: 'within', AddUnit_MoveIn: 'addUnit' }

/** Which way in this is follows from the name it was opened by, and from who opened it. */
export default function MoviIn() {
  const { name, params } = useRoute()
  const isSignedIn = useAppState(({ user }) => Boolean(user.data.id_user))
  const userType = params ? (params as { userId?: MoveInUserType }).userId || null : true
  const mode = modes[name] ?? (isSignedIn ? 'moveIn' : 'register')
  return mode === 'register' && userType === 'owner' ? (
    <OwnerEnrolment />
  ) : (
    <Wizard mode={mode} userType={userType} />
  )
}
