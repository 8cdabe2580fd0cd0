import { useEffect, useState } from 'react'
import { restored, useAppDispatch, useAppState, type Thunk } from '@/core/store'
import { listenToLinks } from '@/platform/appLinks'
import { listenToPushNotifications } from '@/platform/pushNotifications'
import { notificationAnalytics } from '@/server/actions/signIn'
import { Disconnected } from './Disconnected'
import { NotificationBanner } from './links/NotificationBanner'
import { linkedTarget, notifiedTarget, payloadOf, type PushPayload } from './links/targets'
import { openTarget, useWaitingTarget } from './links/waiting'
import { AppUpdate } from './updates/AppUpdate'

/** Tells the server that a notification was opened, as soon as the phone knows whose it is. */
const reportOpened = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  await restored
  const { data, token_key } = getState().user
  const { id_user, loginhistory_id } = data
  void dispatch(notificationAnalytics({ id_user, loginhistory_id, device_token: token_key }))
}

/** Stands beside the screens all the time and hears what comes from outside the app. */
export function CommonComponent() {
  const dispatch = useAppDispatch()
  const [arrived, setArrived] = useState<PushPayload>()
  useWaitingTarget()

  // It speaks of the user's own affairs, so it leaves with the user.
  const id_user = useAppState(({ user }) => user.data.id_user)
  useEffect(() => (id_user ? () => setArrived(undefined) : undefined), [id_user])

  useEffect(() => {
    const stopLinks = listenToLinks((link) => dispatch(openTarget(linkedTarget(link))))
    const stopNotifications = listenToPushNotifications({
      onArrive: (data) => setArrived(payloadOf(data)),
      onTap: (payload) => {
        setArrived(undefined)
        void dispatch(reportOpened())
        dispatch(openTarget(notifiedTarget(payload)))
      },
    })
    return () => {
      stopLinks()
      stopNotifications()
    }
  }, [dispatch])

  const close = () => setArrived(undefined)
  const open = () => {
    close()
    dispatch(openTarget(notifiedTarget(arrived)))
  }
  return (
    <>
      {arrived && <NotificationBanner payload={arrived} onPress={open} onClose={close} />}
      <Disconnected />
      <AppUpdate />
    </>
  )
}
