/*
 * Shows an amenity booking with its comments and lets the user cancel or confirm it. The helpers
 * from `./bookings` decide from the loaded record which action is offered. After an accepted
 * action the record is loaded again and `onChanged` tells the parent, so the sheet and the list
 * behind it both catch up. The comments have their own load and do not take part in that refresh.
 */
import { useState } from 'react'
import { dateMonthYear, readDate } from '@/core/dates'
import { id as anyId, mapped, record, rows, text, within } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { getAppFont } from '@/core/theme'
import { DetailCard, DetailSheet, StatusLine } from '@/flows/details/DetailSheet'
import { markup } from '@/flows/details/values'
import { amenityConfirmApi } from '@/server/actions/bookings'
import {
  addBookComments,
  cancelAmenityBooking,
  getBookComments,
  getBookingDetails,
} from '@/server/actions/services'
import { isGranted } from '@/server/words'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSubmit } from '@/ui/hooks/useSubmit'
import {
  AmenityBooking,
  amenityStatus,
  canCancel,
  canConfirm,
  confirmationOf,
  isCancelled,
  orDashes,
  titleOf,
  type DetailsProps,
} from './bookings'
import { Comments } from './Comments'

/**
 * Adds `message` and `created`, the names the activity list reads, and keeps the original fields
 * beside them.
 */
const Comment = mapped(
  record({ id_user_type: anyId, first_name: text, comments: text, created_at: text }),
  (comment) => ({
    ...comment,
    message: comment.comments,
    created: comment.created_at,
  }),
)
const Thread = within('comments', rows(Comment))

/**
 * The date is tested first, so an empty result passes through unformatted and the caller's filter
 * can drop it. With only a check-in, the row shows that one moment without ' to '.
 */
const moment = (time: string) => dateMonthYear(time) && readDate(time).format('D MMMM, YYYY HH:mm')

/**
 * Draws nothing for `false`, undefined or an empty string, so callers can pass a condition
 * directly. The live region lets Android screen readers announce the text when it changes after an
 * action.
 */
const Note = ({ children }: { children?: string | false }) =>
  children ? (
    <CustomText look="body" accessibilityLiveRegion="polite" style={getAppFont('SemiBold')}>
      {children}
    </CustomText>
  ) : null

/** The booking of an amenity, which can be cancelled or confirmed here. */
export function MyBookingDetails({ id, onClose, onChanged }: DetailsProps) {
  const user = useAppState((state) => state.user.data)
  const load = useLoad(getBookingDetails, { id_booking_request: id }, AmenityBooking)
  const thread = useLoad(getBookComments, { id_booking_request: id, id_user: user.id_user }, Thread)
  // `isGranted` decides from the reply whether the action counts as done, and the `ok` tested
  // below follows from it.
  const cancellation = useSubmit(cancelAmenityBooking, { accepts: isGranted })
  const confirmation = useSubmit(amenityConfirmApi, { accepts: isGranted })
  // Remembers a cancellation made in this sheet, since the loaded record still shows the old
  // status until the reload ends.
  const [hasCancelled, setHasCancelled] = useState(false)
  const booking = load.data
  // Is built before the record arrives, hence the optional reads; the buttons that send it are
  // drawn only once there is a booking.
  const whose = { id_asset_booking: booking?.id_asset_booking, id_user: booking?.id_user }

  const refresh = () => {
    load.reload()
    onChanged()
  }
  const cancelBooking = async () => {
    // A refused cancellation stops here: the button stays and nothing is reloaded.
    if (!(await cancellation.send(whose)).ok) return
    // Set before the refresh, so the button gives way to the note at once and cannot be pressed
    // again while the old record is on screen.
    setHasCancelled(true)
    refresh()
  }
  const confirmBooking = async () => {
    // Confirming keeps no local flag, so its button goes only when the reloaded record no longer
    // passes `canConfirm`.
    if ((await confirmation.send({ ...whose, confirm_status_value: 2 })).ok) refresh()
  }

  // When the load has failed, both buttons are withheld even if an earlier record is still shown,
  // because its status may be out of date. Each then falls back to its note, which may be empty.
  return (
    <DetailSheet title={titleOf(booking?.service_req_num)} onClose={onClose} load={load} firm>
      {booking && (
        <>
          <StatusLine status={amenityStatus(Number(booking.status))} date={booking.check_in} />
          <DetailCard
            rows={[
              ['Amenity Name', orDashes(booking.asset_name)],
              ['Event', booking.event_name],
              ['User', orDashes(booking.user_name)],
              ['Attendees', booking.attendees || '--'],
              [
                'Date Time',
                orDashes([booking.check_in, booking.check_out].map(moment).filter(Boolean).join(' to ')),
              ],
              ['Description', booking.description && markup(booking.description)],
              ['Community', orDashes(booking.community_code)],
            ]}
          >
            {canCancel(booking) && !hasCancelled && !load.failed ? (
              <KeldButton title="Cancel Your Booking" active onPress={() => void cancelBooking()} />
            ) : (
              <Note>{(hasCancelled || isCancelled(booking)) && 'You have Cancelled this Booking.'}</Note>
            )}
            {canConfirm(booking) && !load.failed ? (
              <KeldButton title="Confirm Your Booking" active onPress={() => void confirmBooking()} />
            ) : (
              <Note>{confirmationOf(booking)}</Note>
            )}
          </DetailCard>
          <Comments
            load={thread}
            add={addBookComments}
            isClosed={Number(booking.status) === 61}
            body={(comment) => ({
              id_booking_request: booking.id_asset_booking,
              id_user: booking.id_user,
              comment,
              status: booking.status,
            })}
          />
        </>
      )}
    </DetailSheet>
  )
}
