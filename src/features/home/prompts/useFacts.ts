import { rowsOf, type ServerReply } from '@/core/records'
import { useAppState } from '@/core/store'
import { upcoming_events_notifications } from '@/server/actions/community'
import { tenancyContractEx } from '@/server/actions/moving'
import { anyReply, direct } from '@/server/call'
import { indexed } from '@/server/request'
import { checkLateMoveOut } from '@/server/requests/units'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSelection } from '@/ui/hooks/useSelection'
import { useWidget, type Load } from '../dashboard/useWidget'
import { stepsOf, type Facts } from './conditions'

const checkLateness = direct(checkLateMoveOut, anyReply)

/** What a call told. One that failed, or had nothing to ask for, tells nothing. */
function told<Part>(load: Load, part: (reply: ServerReply) => Part): Part | undefined {
  return load.loading && !load.reply ? undefined : part(load.failed ? {} : (load.reply ?? {}))
}

/** Asks the server what the prompts depend on. */
export function useFacts(): Facts {
  const { units, unit } = useSelection()
  const { id_user, id_role, update_profile } = useAppState(({ user }) => user.data)
  const homes = useAppState(({ sessions }) => sessions.masterData.units) ?? []
  const managed = useAppState(({ myService }) => (myService.isPMLoading ? undefined : myService.isPM))

  const contracts = useLoad(tenancyContractEx, { id_user })
  const lateness = useLoad(
    checkLateness,
    homes.length
      ? {
          id_role,
          ...indexed(
            'id_property_arr',
            homes.map(({ id_property }) => id_property),
          ),
        }
      : null,
  )
  const news = useWidget(upcoming_events_notifications, () => ({
    id_community: unit?.id_community,
    id_precinct: unit?.id_precinct,
    id_role,
    id_user,
  }))

  return {
    steps: stepsOf(update_profile),
    units,
    managed: managed && (managed.for_pm ?? {}),
    lateMoveOut: told(lateness, ({ data }) => data ?? {}),
    announcements: told(news, ({ data }) => rowsOf(data?.announcement)),
    contracts: told(contracts, (reply) => reply),
  }
}
