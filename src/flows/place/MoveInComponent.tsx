/*
 * Draws a pressable card with the community and unit names, and marks it when the choice is at
 * fault. It keeps no state: the parent supplies both names and the fault flag, and a press is
 * tracked before it is handed back to the parent.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { FaultMark } from '@/ui/forms/FieldScroll'
import { eventCategories, trackEvent } from '@/ui/trackEvent'

interface MoveInComponentProps {
  /**
   * Also the label under which a press is tracked; the unit's name is not part of that.
   */
  community_name: string
  /** What stands after the community: the unit's name. */
  community_id: string
  onTapMoveInComponent: () => void
  inValid?: boolean
  parentStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** The card that shows which unit a form is about, and opens the choice. */
export function MoveInComponent({
  community_name,
  community_id,
  onTapMoveInComponent,
  inValid,
  parentStyle,
  testID,
}: MoveInComponentProps) {
  const press = () => {
    trackEvent(eventCategories.buttonPress, community_name, community_name)
    onTapMoveInComponent()
  }
  // Later styles win, so the red border of a fault overrides whatever border `parentStyle` sets.
  return (
    <Card onPress={press} testID={testID} viewStyle={[styles.card, parentStyle, inValid && styles.wrong]}>
      <CustomText look="headH6" style={styles.name}>
        {`${community_name} - ${community_id}`}
      </CustomText>
      <ChevronRight size={20} color={theme.colors.lightGray2} />
      {inValid && <FaultMark />}
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 16 },
  name: { flex: 1 },
  wrong: { borderWidth: 1, borderColor: theme.colors.red },
})
