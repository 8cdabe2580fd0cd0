/*
 * Draws one issue as a card to tap: number and date beside the status, then category and community
 * beside an arrow. It keeps no state of its own, and a tap only hands the id of the issue to the
 * caller, who decides what opens.
 */
import { StyleSheet, View } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { dateMonthYear } from '@/core/dates'
import type { Id } from '@/core/shapes'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { StatusChip } from '@/ui/cards/StatusChip'
import { CustomText } from '@/ui/CustomText'
import type { ReportedIssueItem } from './issues'

const { lightGray2 } = theme.colors

/** An issue in the list: what kind it is, and how far. */
export const IssueRequestCard = ({
  service,
  onPress,
}: {
  /**
   * An issue with an empty service_num shows no number at all, not a lone "#", because the empty
   * text ends the && before the sign is added.
   */
  service: ReportedIssueItem
  onPress: (id: Id) => void
}) => (
  <Card onPress={() => onPress(service.id_service_req)} viewStyle={styles.card}>
    <View style={styles.line}>
      <View style={styles.words}>
        <CustomText look="body" style={styles.bold}>
          {service.service_num && `#${service.service_num}`}
        </CustomText>
        <CustomText look="body2" style={{ color: lightGray2 }}>
          {dateMonthYear(service.created_at)}
        </CustomText>
      </View>
      <StatusChip status={service.serv_status} />
    </View>
    <View style={styles.line}>
      <View style={styles.words}>
        <CustomText look="headH6" style={styles.bold}>
          {service.service_category}
        </CustomText>
        <CustomText look="subTitle">{service.community_name}</CustomText>
      </View>
      <ChevronRight size={26} color={lightGray2} />
    </View>
  </Card>
)

/**
 * The words take all the width that is left in a line, which pushes the chip and the arrow to the
 * right edge.
 */
const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, marginHorizontal: 16, marginBottom: 14 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 4 },
  bold: getAppFont('Bold'),
})
