/*
 * Draws a pressable card with a green border and a check when done, a red border and a fault mark
 * when asked for but not done, and a grey border otherwise. It keeps no state: the caller supplies
 * both flags, and isDone wins when both are true.
 */
import { StyleSheet, View } from 'react-native'
import CircleCheck from 'lucide-react-native/icons/circle-check'
import { getAppFont, theme } from '@/core/theme'
import { RowCard } from '@/ui/cards/RowCard'
import { CustomText } from '@/ui/CustomText'
import { FaultMark } from '@/ui/forms/FieldScroll'

interface ChequeCardProps {
  title: string
  isDone: boolean
  /** It is time to say that it is not done. */
  isAskedFor: boolean
  onPress: () => void
}

/** Opens the form of a cheque, and shows whether that is filled in. */
export const ChequeCard = ({ title, isDone, isAskedFor, onPress }: ChequeCardProps) => (
  <RowCard
    onPress={onPress}
    viewStyle={[styles.card, isDone ? styles.done : isAskedFor && styles.missing]}
    mark={
      isDone && (
        <View role="img" aria-label="Saved">
          <CircleCheck size={22} color={theme.colors.green} />
        </View>
      )
    }
  >
    <CustomText look="headH6" style={styles.title}>
      {title}
    </CustomText>
    {isAskedFor && !isDone && <FaultMark />}
  </RowCard>
)

/**
 * The done and missing styles replace just the border colour, so they must come after card in the
 * style list.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: theme.colors.lightGray9,
  },
  done: { borderColor: theme.colors.green },
  missing: { borderColor: theme.colors.red },
  title: { flex: 1, ...getAppFont('Medium') },
})
