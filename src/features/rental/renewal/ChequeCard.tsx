import { StyleSheet, View } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import CircleCheck from 'lucide-react-native/icons/circle-check'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'

interface ChequeCardProps {
  title: string
  isDone: boolean
  /** It is time to say that it is not done. */
  isAskedFor: boolean
  onPress: () => void
}

/** Opens the form of a cheque, and shows whether that is filled in. */
export const ChequeCard = ({ title, isDone, isAskedFor, onPress }: ChequeCardProps) => (
  <Card onPress={onPress} viewStyle={[styles.card, isDone ? styles.done : isAskedFor && styles.missing]}>
    <CustomText look="headH6" style={styles.title}>
      {title}
    </CustomText>
    {isDone ? (
      <View role="img" aria-label="Saved">
        <CircleCheck size={22} color={theme.colors.green} />
      </View>
    ) : (
      <ChevronRight size={22} color={theme.colors.lightGray2} />
    )}
  </Card>
)

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: theme.colors.lightGray9,
  },
  done: { borderColor: theme.colors.green },
  missing: { borderColor: theme.colors.red },
  title: { flex: 1, ...getAppFont('Medium') },
})
