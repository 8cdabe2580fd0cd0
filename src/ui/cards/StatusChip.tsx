/*
 * Shows a status in a small rounded chip whose background and text colours are both looked up from
 * the status itself. A missing or empty status draws nothing, so callers need not check first.
 */
import { StyleSheet, View } from 'react-native'
import { getBackgroundColor, getTextColor } from '@/core/statusColors'
import { getAppFont } from '@/core/theme'
import { CustomText } from '../CustomText'

/** How far something is, in the colours of its status. */
export const StatusChip = ({ status }: { status?: string }) =>
  status ? (
    <View style={[styles.chip, getBackgroundColor(status)]}>
      <CustomText style={[styles.status, getTextColor(status)]}>{status}</CustomText>
    </View>
  ) : null

const styles = StyleSheet.create({
  chip: { paddingVertical: 5, paddingHorizontal: 12, borderRadius: 14 },
  status: { fontSize: 12, ...getAppFont('SemiBold') },
})
