import { StyleSheet, View } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { dateMonthYear } from '@/core/dates'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { StatusChip } from '@/ui/cards/StatusChip'
import { CustomText } from '@/ui/CustomText'

interface RequestCardProps {
  request: { created_at?: string; serv_status?: string; service_category?: string; community_name?: string }
  number?: string
  onPress: () => void
  testID?: string
}

/** A request or an issue in its list: what it is about, and how far it is. */
export const RequestCard = ({ request, number, onPress, testID }: RequestCardProps) => (
  <Card onPress={onPress} testID={testID} viewStyle={styles.card}>
    <View style={styles.line}>
      <View style={styles.text}>
        {number ? <CustomText style={styles.number}>#{number}</CustomText> : null}
        <CustomText look="body2" style={styles.faint}>
          {dateMonthYear(request.created_at)}
        </CustomText>
      </View>
      <StatusChip status={request.serv_status} />
    </View>
    <View style={styles.line}>
      <View style={styles.text}>
        <CustomText style={styles.category}>{request.service_category}</CustomText>
        <CustomText look="subTitle">{request.community_name}</CustomText>
      </View>
      <ChevronRight size={20} color={theme.colors.lightGray2} />
    </View>
  </Card>
)

/** Hold the place of the cards until the list is there. */
export const EmptyCards = () =>
  [1, 2, 3, 4].map((card) => (
    <Card key={card} viewStyle={styles.card}>
      {[110, 200].map((width) => (
        <View key={width} style={styles.text}>
          <View style={[styles.bar, { width }]} />
          <View style={[styles.bar, { width: width / 2 }]} />
        </View>
      ))}
    </Card>
  ))

const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, marginHorizontal: 16, marginBottom: 14 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, gap: 4 },
  number: { fontSize: 14, color: theme.colors.black, ...getAppFont('Bold') },
  faint: { color: theme.colors.lightGray2 },
  category: { fontSize: 16, color: theme.colors.black, ...getAppFont('Bold') },
  bar: { height: 15, marginVertical: 1, borderRadius: 6, backgroundColor: theme.colors.lightGray9 },
})
