/*
 * Shows the QR code of a class booking, the count of attended sessions and a button that opens the
 * code. The booking id comes from the route parameters; the reply is split into its session rows
 * and the attendance figure before it is drawn.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import { amount, asIs, id, mapped, part, read, record, rows, text, within } from '@/core/shapes'
import { theme } from '@/core/theme'
import { getQRCode } from '@/server/actions/bookings'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { NoData } from '@/ui/cards/NoData'
import { CustomText } from '@/ui/CustomText'
import { useLoad } from '@/ui/hooks/useLoad'
import { Loaded } from '@/ui/Loaded'
import { useParams } from '@/ui/navigation/useParams'
import { openLink } from '@/ui/openLink'
import { BookingBar } from '../BookingBar'

/** One record holds a row for each session and, among them, how many were attended. */
const Codes = mapped(within('qrDetails', asIs), (details) => ({
  sessions: read(rows(record({ qr_code: text })), details),
  attended: read(within('attendSession', amount), details) ?? 0,
}))

/** The code that is shown at the door of a class. */
export default function QRGeneratedForClass() {
  const { bookingID } = read(part({ bookingID: id }), useParams())
  // Without an id there is nothing to ask for, so null takes the place of the request and the note
  // is drawn directly below.
  const load = useLoad(getQRCode, bookingID ? { id_programs: bookingID } : null, Codes)
  // Shared by three cases: no booking id, a refused request, and a reply without a usable code.
  const none = <NoData message="QR Code Not Generated" />
  return (
    <View style={styles.screen}>
      <BookingBar title="QR Code" />
      {!bookingID && none}
      <Loaded load={load} refused={none}>
        {({ sessions, attended }) => {
          // The first row supplies the code, while all rows count towards the total: 10 rows with
          // 3 attended read 'Session Days - 3/10'. An empty list gives undefined here and ends in
          // the note.
          const code = sessions[0]?.qr_code
          if (!code) return none
          // The same value is the image source and the target of the Download button, so it has to
          // work as a link too.
          return (
            <ScrollView contentContainerStyle={styles.page}>
              <Image source={code} accessibilityLabel="QR code" contentFit="contain" style={styles.code} />
              <CustomText
                look="headH5"
                style={styles.count}
              >{`Session Days - ${attended}/${sessions.length}`}</CustomText>
              <KeldButton title="Download" active onPress={() => void openLink(code)} />
            </ScrollView>
          )
        }}
      </Loaded>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  page: { gap: 24, padding: 36 },
  code: { width: '100%', maxHeight: 350, aspectRatio: 1, alignSelf: 'center' },
  count: { textAlign: 'center' },
})
