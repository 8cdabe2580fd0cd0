/*
 * Shows the resident's documents as cards in a ListSheet, each with its title, an approval chip
 * and its expiry date. UserDocument gives the shape of one such record, and the card's props are
 * typed from it.
 */
import { StyleSheet, View } from 'react-native'
import { dateMonthYear } from '@/core/dates'
import { record, text, type Read } from '@/core/shapes'
import { getAppFont } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { StatusChip } from '@/ui/cards/StatusChip'
import { CustomText } from '@/ui/CustomText'
import { ListSheet, type ListProps } from './ListSheet'

/**
 * The approval is a text flag, and just the exact 'Y' counts: 'N' or an empty text both show "Not
 * Approved". An expiry date that formats to nothing is shown as '---'.
 */
export const UserDocument = record({ document_title: text, is_approved: text, expiry_date: text })

/** The list of the resident's own papers. */
export const ProfileDocument = (list: ListProps<Read<typeof UserDocument>>) => (
  <ListSheet
    {...list}
    title="My Documents"
    add="Add Document"
    isAddOutlined
    none="No Documents"
    card={({ document_title, is_approved, expiry_date }) => (
      <Card viewStyle={styles.card}>
        <CustomText look="headH5" style={getAppFont('SemiBold')}>
          {document_title}
        </CustomText>
        <View style={styles.foot}>
          <StatusChip status={is_approved === 'Y' ? 'Approved' : 'Not Approved'} />
          <CustomText look="body2">Expiry Date: {dateMonthYear(expiry_date) || '---'}</CustomText>
        </View>
      </Card>
    )}
  />
)

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
})
