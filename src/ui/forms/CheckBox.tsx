import { StyleSheet, View } from 'react-native'
import Check from 'lucide-react-native/icons/check'
import { theme } from '@/core/theme'
import { Touch } from '../Touch'
import { checkbtn, eventCategories, trackEvent } from '../trackEvent'

const Box = ({ active, size, faded }: { active?: boolean; size: number; faded?: boolean }) => (
  <View style={[styles.box, { width: size, height: size }, active && styles.checked, faded && styles.faded]}>
    {active && <Check size={size - 7} color={theme.colors.white} strokeWidth={3.5} />}
  </View>
)

interface CheckBoxProps {
  active?: boolean
  onChange: () => void
  size?: number
  /** Names the box to a screen reader and in its event; the form draws the words beside it. */
  label?: string
  /** Tells a screen reader which of many boxes with the same label this is. */
  name?: string
  disabled?: boolean
  /** Its tick stays as it is. It looks disabled, though presses are still heard. */
  locked?: boolean
  testID?: string
}

export function CheckBox({
  active,
  onChange,
  size = 25,
  label = '',
  name,
  disabled,
  locked,
  testID,
}: CheckBoxProps) {
  const press = () => {
    const said = label + checkbtn.e
    trackEvent(eventCategories.checkBoxPress, said, said)
    onChange()
  }
  return (
    <Touch
      onPress={press}
      disabled={disabled}
      testID={testID}
      accessibilityRole="checkbox"
      accessibilityLabel={name ?? label}
      aria-checked={Boolean(active)}
      hitSlop={10}
    >
      <Box active={active} size={size} faded={disabled || locked} />
    </Touch>
  )
}

/** A box that cannot be used, and so is nothing to a screen reader or a keyboard. */
export const DisabledCheck = ({ size = 25 }: { size?: number }) => (
  <View style={styles.tint} aria-hidden>
    <Box size={size} />
  </View>
)

const styles = StyleSheet.create({
  box: {
    borderWidth: 2,
    borderRadius: 6,
    borderColor: theme.colors.lightGray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: { borderColor: theme.colors.primary, backgroundColor: theme.colors.primary },
  faded: { opacity: 0.4 },
  tint: { backgroundColor: 'rgba(0, 0, 0, 0.1)', borderRadius: 6, alignSelf: 'center' },
})
