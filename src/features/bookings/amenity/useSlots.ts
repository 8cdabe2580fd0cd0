/*
 * Loads the slots of a day and tells the user once per reply about a failure or a reached booking
 * limit. The load is handed back whole, so the caller draws the slots itself.
 */
import { useEffect, useEffectEvent } from 'react'
import type { Fields } from '@/core/records'
import { getTimeSlot } from '@/server/actions/bookings'
import { isOffline } from '@/server/request'
import { reasonOf } from '@/server/words'
import { showAlert } from '@/ui/dialogs/showAlert'
import { showNotice } from '@/ui/dialogs/showNotice'
import { useLoad } from '@/ui/hooks/useLoad'
import { showFailure } from '@/ui/hooks/useSubmit'
import { Slots } from './amenity'

export const limitReached = 'You have exceeded your maximum limit of two bookings per week for this amenity.'

/** The slots of a day. Each answer says at once what stands in the way of booking one. */
export function useSlots(body: Fields | null) {
  const slots = useLoad(getTimeSlot, body, Slots)
  const { reply, failed, data } = slots
  // An effect event sees the latest failed and data, yet leaves the reply as the only trigger;
  // other renders don't repeat the dialog.
  const tell = useEffectEvent(() => {
    if (!reply) return
    const reason = !isOffline(reply) && reasonOf(reply)
    if (failed) void (reason ? showNotice('warning', reason) : showFailure(reply))
    else if (data?.checkdate === 'Y') void showAlert({ title: limitReached })
  })
  useEffect(() => tell(), [reply])
  return slots
}
