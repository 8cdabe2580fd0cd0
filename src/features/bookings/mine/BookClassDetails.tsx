/*
 * Shows one class or rental booking in a detail sheet, with its comments below. The record and the
 * comment thread are loaded separately by the same booking id, and nothing inside the sheet is
 * drawn until the record is there. The thread's load goes to `Comments`, which reloads it after a
 * new comment. The default export is a plain screen for when no booking is given.
 */
import { StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import { dateMonthYear } from '@/core/dates'
import { amount, id as anyId, mapped, record, requiredId, rows, text } from '@/core/shapes'
import { DetailCard, DetailSheet } from '@/flows/details/DetailSheet'
import { markup } from '@/flows/details/values'
import { addClassesComments, getClassesComments } from '@/server/actions/bookings'
import { getClassesDetails } from '@/server/actions/services'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { NoData } from '@/ui/cards/NoData'
import { useLoad } from '@/ui/hooks/useLoad'
import { go } from '@/ui/navigation/go'
import { TopBar } from '@/ui/TopBar'
import { BookingType, orDashes, titleOf, type DetailsProps } from './bookings'
import { Comments } from './Comments'

/**
 * The shape that the loaded reply is read into. Amounts such as `pay_able_amount` and `cfees` are
 * read as text because they are only shown, while the category is a number so that it can be
 * compared with `BookingType`.
 */
const ClassBookingRecord = record({
  id_class_req: requiredId,
  id_user: anyId,
  service_req_num: text,
  id_service_category: amount,
  program_image: text,
  program_name: text,
  program_status: text,
  rental: text,
  venue: text,
  pstart_date: text,
  cstart_time: text,
  cend_time: text,
  package_name: text,
  pay_able_amount: text,
  no_application: text,
  cfees: text,
  descriptions: text,
  tnc: text,
  user_name: text,
})

/**
 * Renames the reply's fields to those the activity list takes: `comments` becomes `message` and
 * `created_on` becomes `created`.
 */
const Thread = rows(
  mapped(
    record({ first_name: text, comments: text, created_on: text }),
    ({ first_name, comments, created_on }) => ({
      first_name,
      message: comments,
      created: created_on,
    }),
  ),
)

/**
 * Empty parts are dropped before joining, so no separator is left hanging: a start of '09:00' with
 * no end gives '09:00', not '09:00 to '. If all are empty, `orDashes` receives an empty string.
 */
const joined = (by: string, ...parts: string[]) => orDashes(parts.filter(Boolean).join(by))

/** The booking of a class or of rented equipment. */
export function BookClassDetails({ id, onClose }: DetailsProps) {
  const load = useLoad(getClassesDetails, { id_class_req: id }, ClassBookingRecord)
  const thread = useLoad(getClassesComments, { id_class_req: id }, Thread)
  const booking = load.data
  // Anything but 'Y' is treated as a class, including a record that is not loaded yet. For a
  // rental, the place, date, time and seat rows below become `false` instead of a pair.
  const isClass = booking?.rental !== 'Y'
  // An empty payable amount stays empty rather than turning into ' AED', so the package row reads
  // 'Gold - 200 AED' with an amount and 'Gold' without. The QR button depends on the service
  // category, not on `isClass`, and passes on the request id as `bookingID`.
  return (
    <DetailSheet title={titleOf(booking?.service_req_num)} onClose={onClose} load={load} firm>
      {booking && (
        <>
          {booking.program_image ? (
            <Image source={booking.program_image} style={styles.picture} transition={200} />
          ) : null}
          <DetailCard
            rows={[
              ['Class Name', orDashes(booking.program_name)],
              ['Program Status', orDashes(booking.program_status)],
              isClass && ['Location', orDashes(booking.venue)],
              isClass && ['Date', orDashes(dateMonthYear(booking.pstart_date))],
              isClass && ['Time', joined(' to ', booking.cstart_time, booking.cend_time)],
              [
                'Selected Package',
                joined(
                  ' - ',
                  booking.package_name,
                  booking.pay_able_amount && `${booking.pay_able_amount} AED`,
                ),
              ],
              isClass && ['No. of Seats', orDashes(booking.no_application)],
              ['Fees (AED)', orDashes(booking.cfees)],
              ['Description', booking.descriptions ? markup(booking.descriptions) : '--'],
              ['Terms & Conditions', booking.tnc ? markup(booking.tnc) : '--'],
              ['Created By', orDashes(booking.user_name)],
            ]}
          >
            {booking.id_service_category === BookingType.class && (
              <KeldButton
                title="QR Code"
                active
                onPress={() => go('QRGeneratedForClass', { bookingID: booking.id_class_req })}
              />
            )}
          </DetailCard>
          <Comments
            load={thread}
            add={addClassesComments}
            body={(comments) => ({ id_class_req: booking.id_class_req, id_user: booking.id_user, comments })}
          />
        </>
      )}
    </DetailSheet>
  )
}

/** Opened by its name alone, it has no booking to show. */
export default function NoClassBooking() {
  return (
    <View style={styles.screen}>
      <TopBar title="Class Booking" />
      <NoData message="No Bookings" />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 }, picture: { height: 200, borderRadius: 20 } })
