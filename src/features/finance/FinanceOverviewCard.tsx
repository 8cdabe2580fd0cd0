import { StyleSheet, View } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { Aed } from './Aed'
import { looks } from './looks'

interface FinanceOverviewCardProps {
  title: string
  cost: number | undefined
  /** With it the card has an arrow. */
  onPress?: () => void
  /** It shares its row with another. */
  isHalf?: boolean
}

/** An amount under its name. */
export const FinanceOverviewCard = ({ title, cost, onPress, isHalf }: FinanceOverviewCardProps) => (
  <Card onPress={onPress} viewStyle={[looks.card, looks.row, isHalf && looks.fill]}>
    <View style={styles.words}>
      <CustomText look="subTitle" style={isHalf && { fontSize: 12 }}>
        {title.trim()}
      </CustomText>
      <Aed amount={cost} size={isHalf ? 16 : 24} />
    </View>
    {onPress && <ChevronRight size={20} color={theme.colors.lightGray2} />}
  </Card>
)

const styles = StyleSheet.create({
  // Side by side, two amounts stand in one line also where only one of the names wraps.
  words: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-between', gap: 4 },
})
