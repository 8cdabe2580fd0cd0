/*
 * Draws one entry of the bookings list and reports taps to its parent without changing anything
 * itself. The face opens the booking, while a class that is not closed also gets a button to
 * reschedule it.
 */
import { StyleSheet, View } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { dateMonthYear } from '@/core/dates'
import { getAppFont, theme } from '@/core/theme'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { Card } from '@/ui/cards/Card'
import { StatusChip } from '@/ui/cards/StatusChip'
import { CustomText } from '@/ui/CustomText'
import { Touch } from '@/ui/Touch'
import { BookingType, type Booking } from './bookings'

interface MyBookingCardProps {
  booking: Booking
  /**
   * Both callbacks receive the whole booking, so one pair of functions can serve every card in the
   * list.
   */
  onPress: (booking: Booking) => void
  onReschedule: (booking: Booking) => void
}

/** A booking in the list: what, when, and how it stands. */
export function MyBookingCard({ booking, onPress, onReschedule }: MyBookingCardProps) {
  const { request_number, id_service_category: kind, serv_status } = booking
  // When this comes out empty, the second line under the number is left out altogether.
  const day = dateMonthYear(booking.check_in)
  // A number that is missing or '0' is shown as '#NA'. The chip reads `storage_status` for storage
  // and `serv_status` for the other kinds, and a booking without an asset name falls back to its
  // community's name. The reschedule button sits outside the touchable face, so pressing it does
  // not also open the details.
  return (
    <Card viewStyle={styles.card}>
      <Touch onPress={() => onPress(booking)} style={styles.face}>
        <View style={styles.line}>
          <CustomText look="body" style={styles.name}>
            #{request_number && request_number !== '0' ? request_number : 'NA'}
            {day ? <CustomText look="body2" style={styles.faint}>{`\n${day}`}</CustomText> : null}
          </CustomText>
          <StatusChip status={kind === BookingType.storage ? booking.storage_status : serv_status} />
        </View>
        <View style={styles.line}>
          <CustomText look="headH6" style={styles.name}>
            {booking.assets_name || booking.community_name}
            <CustomText look="subTitle">{`\n${booking.service_category}`}</CustomText>
          </CustomText>
          <ChevronRight size={20} color={theme.colors.lightGray2} />
        </View>
      </Touch>
      {kind === BookingType.class && serv_status !== 'Closed' && (
        <KeldButton
          title="Reschedule"
          onPress={() => onReschedule(booking)}
          parentStyle={styles.button}
          parentText={styles.buttonText}
        />
      )}
    </Card>
  )
}

/**
 * `name` takes the free width of its line, which leaves the chip or the chevron at its own size on
 * the right.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 14 },
  face: { gap: 12, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, lineHeight: 21, ...getAppFont('Bold') },
  faint: { color: theme.colors.lightGray2 },
  button: { minHeight: 40, paddingVertical: 6, marginHorizontal: 16, marginBottom: 16 },
  buttonText: { fontSize: 14, ...getAppFont('SemiBold') },
})
