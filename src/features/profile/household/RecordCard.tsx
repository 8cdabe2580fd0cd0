/*
 * Draws one pressable card with a bold title and smaller lines under it, shared by the member list
 * and the vehicle list.
 */
import { StyleSheet, View } from 'react-native'
import { getAppFont } from '@/core/theme'
import { RowCard } from '@/ui/cards/RowCard'
import { CustomText } from '@/ui/CustomText'

interface RecordCardProps {
  title: string
  /**
   * Empty lines are dropped and leave no gap: ['Male', '', 'Son'] shows two lines.
   */
  lines: readonly string[]
  onPress: () => void
}

/** A member or a vehicle in its list. */
export const RecordCard = ({ title, lines, onPress }: RecordCardProps) => (
  <RowCard onPress={onPress}>
    <View style={styles.words}>
      <CustomText look="headH6" style={getAppFont('SemiBold')}>
        {title}
      </CustomText>
      {lines.filter(Boolean).map((line, i) => (
        <CustomText key={i} look="subTitle">
          {line}
        </CustomText>
      ))}
    </View>
  </RowCard>
)

const styles = StyleSheet.create({
  words: { flex: 1, gap: 3 },
})
