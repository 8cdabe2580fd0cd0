/*
 * Gathers the facts on which the prompts are decided, partly from the store and partly from three
 * loads of its own. Each load is paired with a shape, and `told` turns its state into one of two
 * things: undefined while the first reply is awaited, or a value of that shape. `managed` keeps
 * the same convention with the store's own loading flag, so a reader can tell "not known yet" from
 * "known to be nothing".
 */
import { useEffect } from 'react'
import { read, type Reader } from '@/core/shapes'
import { useAppDispatch, useAppState } from '@/core/store'
import { useHomes } from '@/flows/place/place'
import { forgetAnnouncements, upcoming_events_notifications } from '@/server/actions/community'
import { tenancyContractEx } from '@/server/actions/moving'
import { anyReply, direct } from '@/server/call'
import { indexed, isEmptyAnswer } from '@/server/request'
import { checkLateMoveOut } from '@/server/requests/units'
import { useLoad, type Load } from '@/ui/hooks/useLoad'
import { useSelection } from '@/ui/hooks/useSelection'
import { useWidget } from '../dashboard/useWidget'
import { Announcements, Contracts, Lateness, Managed } from './answers'
import { stepsOf, type Facts } from './conditions'

const checkLateness = direct(checkLateMoveOut, anyReply)

/** What a call told. One that failed, or had nothing to ask for, tells nothing. */
const told = <Data>({ data, loading, reply }: Load<Data>, shape: Reader<Data>) =>
  data ?? (loading && !reply ? undefined : read(shape, undefined))

/** Asks the server what the prompts depend on. */
export function useFacts(): Facts {
  const dispatch = useAppDispatch()
  const { units, unit } = useSelection()
  const { id_user, id_role, update_profile } = useAppState(({ user }) => user.data)
  const homes = useHomes().units
  const isAskingManagers = useAppState(({ myService }) => myService.isPMLoading)
  const isOccupancyKnown = useAppState(({ myService }) => !myService.isTenantLoading)
  const managers = useAppState(({ myService }): unknown => myService.isPM)

  const contracts = useLoad(tenancyContractEx, { id_user }, Contracts)
  // Without homes there is no list of properties to ask about, so null takes the place of the
  // parameters.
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
    Lateness,
  )
  const news = useWidget(
    upcoming_events_notifications,
    () => ({
      id_community: unit?.id_community,
      id_precinct: unit?.id_precinct,
      id_role,
      id_user,
    }),
    Announcements,
  )
  // The store still has those of the home chosen before, and lists them for this one.
  const areOfOtherHome = news.failed && !news.data
  // Dispatching changes the store, so it waits until the render is over. The effect hangs on the
  // boolean and not on `news`, so it does not run again on each render while the failure lasts.
  useEffect(() => {
    if (areOfOtherHome) dispatch(forgetAnnouncements())
  }, [dispatch, areOfOtherHome])

  return {
    steps: stepsOf(update_profile),
    units,
    managed: isAskingManagers ? undefined : read(Managed, managers),
    isOccupancyKnown,
    lateMoveOut: told(lateness, Lateness),
    isLatenessBlank: isEmptyAnswer(lateness.reply),
    announcements: told(news, Announcements),
    contracts: told(contracts, Contracts),
  }
}
