import { payTypeAction } from '@/server/actions/finance'
import { nocPMChrgeDetail } from '@/server/actions/noc'
import { getAllComunityHandbook } from '@/server/actions/units'
import { useLoad } from '@/ui/hooks/useLoad'
import { useWidget } from './useWidget'

/** Fetches what other screens want at hand when they open. There is nothing to see. */
export function Provisions() {
  useLoad(getAllComunityHandbook)
  useLoad(payTypeAction, {})
  useWidget(nocPMChrgeDetail, ({ communities, units, user }) => ({
    id_community: communities[0],
    id_unit: units[0],
    id_user: user.id_user,
  }))
  return null
}
