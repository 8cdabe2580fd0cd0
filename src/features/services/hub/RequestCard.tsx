import { StyleSheet, View } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { mmDateYearWithTime } from '@/core/dates'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { StatusChip } from '@/ui/cards/StatusChip'
import { CustomText } from '@/ui/CustomText'
import type { RequestRow } from './services'

interface RequestCardProps {
  request: RequestRow
  /**
   * Gets the row itself, so the caller need not look it up by a number that may be absent.
   */
  onPress: (request: RequestRow) => void
}

/** A request in the list: what was asked for, and how far it is. */
export function RequestCard({ request, onPress }: RequestCardProps) {
  // Without a request_number its line is left out, and the testID ends after the fixed part
  // instead of in "undefined".
  const { request_number, created_at, serv_status, service_category, community_name } = request
  return (
    <Card
      onPress={() => onPress(request)}
      testID={`ServiceRequestDetails${request_number ?? ''}`}
      viewStyle={styles.card}
    >
      <View style={styles.line}>
        <View style={styles.text}>
          {request_number ? <CustomText style={styles.number}>#{request_number}</CustomText> : null}
          <CustomText look="body2" style={styles.faint}>
            {mmDateYearWithTime(created_at)}
          </CustomText>
        </View>
        <StatusChip status={serv_status} />
      </View>
      <View style={styles.line}>
        <View style={styles.text}>
          <CustomText style={styles.category}>{service_category}</CustomText>
          <CustomText look="subTitle">{community_name}</CustomText>
        </View>
        <ChevronRight size={26} color={theme.colors.lightGray2} />
      </View>
    </Card>
  )
}

/** Holds a card's place until the list is there. */
export const EmptyCard = () => (
  <Card viewStyle={styles.card}>
    {[110, 200].map((width) => (
      <View key={width} style={styles.text}>
        <View style={[styles.bar, { width }]} />
        <View style={[styles.bar, { width: width / 2 }]} />
      </View>
    ))}
  </Card>
)

/**
 * Both kinds of card draw on these styles, so a change to card or text moves the placeholder too.
 * Its two blocks hold bars 110 and 55 wide, then 200 and 100. Each bar takes 15 + 2 × 1 = 17 in
 * height, with the gap of 4 from text between them.
 */
const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, marginHorizontal: 16, marginBottom: 14 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, gap: 4 },
  number: { fontSize: 14, color: theme.colors.black, ...getAppFont('Bold') },
  faint: { color: theme.colors.lightGray2 },
  category: { fontSize: 16, color: theme.colors.black, ...getAppFont('Bold') },
  bar: { height: 15, marginVertical: 1, borderRadius: 6, backgroundColor: theme.colors.lightGray9 },
})
