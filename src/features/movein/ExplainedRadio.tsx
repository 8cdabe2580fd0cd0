/*
 * Draws one radio row and, when an explanation is given, a question mark beside it that opens an
 * info dialog. Choosing and asking are separate touch targets, so reading an explanation leaves
 * the choice as it was. The row keeps no state: the parent passes `isChosen` and has to update it
 * in `onChoose`.
 */
import { StyleSheet, View } from 'react-native'
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark'
import { theme } from '@/core/theme'
import { showResult } from '@/ui/dialogs/showResult'
import { ServiceRadio } from '@/ui/forms/RadioRow'
import { Touch } from '@/ui/Touch'

interface ExplainedRadioProps {
  title: string
  isChosen: boolean
  onChoose: () => void
  /** What the question mark at the row's end tells. */
  explanation?: { title: string; message: string }
  /**
   * The question mark derives its own id from this one: `userType-tenant` gives
   * `userType-tenant-Popup`.
   */
  testID?: string
}

/** One of several answers, of which a newcomer may not know what it means. */
export const ExplainedRadio = ({ title, isChosen, onChoose, explanation, testID }: ExplainedRadioProps) => (
  <View style={styles.row}>
    <View style={styles.radio}>
      <ServiceRadio title={title} value={isChosen} change={onChoose} testID={testID} />
    </View>
    {explanation && (
      <Touch
        onPress={() => showResult({ icon: 'info', ...explanation })}
        accessibilityLabel={`About: ${title.trim()}`}
        testID={testID && `${testID}-Popup`}
        hitSlop={12}
      >
        <CircleQuestionMark size={20} color={theme.colors.lightGray2} />
      </Touch>
    )}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  radio: { flex: 1 },
})
