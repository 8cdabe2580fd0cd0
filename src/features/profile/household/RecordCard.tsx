import { StyleSheet, View } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'

interface RecordCardProps {
  title: string
  lines: readonly string[]
  onPress: () => void
}

/** A member or a vehicle in its list. */
export const RecordCard = ({ title, lines, onPress }: RecordCardProps) => (
  <Card onPress={onPress} viewStyle={styles.card}>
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
    <ChevronRight size={20} color={theme.colors.lightGray2} />
  </Card>
)

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  words: { flex: 1, gap: 3 },
})
