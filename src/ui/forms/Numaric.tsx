/*
 * Draws a label, a minus button, the count and a plus button, and holds no state of its own. The
 * count comes in as `number`, a press goes out through `onIncrement` or `onDecrement`, and a new
 * count shows once the caller renders again with it. `min` and `max` do no more here than fade a
 * button, so the caller has to clamp.
 */
import { StyleSheet, View } from 'react-native'
import Minus from 'lucide-react-native/icons/minus'
import Plus from 'lucide-react-native/icons/plus'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'
import { eventCategories, numberOfPeople, trackEvent } from '../trackEvent'
import { SetricSign } from './SetricSign'

interface NumaricProps {
  /** What is counted. */
  people: string
  number: number
  min?: number
  max?: number
  onIncrement: () => void
  onDecrement: () => void
  asterisk?: boolean
  testID?: string
}

/** A count with a button on either side. The form keeps it within its bounds. */
export function Numaric({
  people,
  number,
  min = 0,
  max,
  onIncrement,
  onDecrement,
  asterisk,
  testID = '',
}: NumaricProps) {
  // The event is sent before the caller is told, so a press that the caller then clamps away is
  // counted as well.
  const decrement = () => {
    const { e, d } = numberOfPeople.decrement
    trackEvent(eventCategories.buttonPress, people + e, d)
    onDecrement()
  }
  // Minus is locked at 0 but merely faded at `min`: with `min` 2 and a count of 2 it still takes
  // the press and calls `onDecrement`. Plus fades at `max` and is never locked. Keep the order,
  // since the two are taken out by position below.
  const buttons = [
    { name: 'Minus', Icon: Minus, press: decrement, disabled: number === 0, faded: number === min },
    { name: 'Plus', Icon: Plus, press: onIncrement, disabled: false, faded: number === max },
  ]
  const [minus, plus] = buttons.map(({ name, Icon, press, disabled, faded }) => (
    <Touch
      key={name}
      onPress={press}
      disabled={disabled}
      testID={`${testID} ${name}`}
      accessibilityLabel={`${people} ${name}`}
      hitSlop={8}
      style={[styles.button, faded && styles.faded]}
    >
      <Icon size={18} color={theme.colors.black} />
    </Touch>
  ))
  return (
    <View style={styles.row}>
      <CustomText look="headH6" testID={`${testID} ${number}`} style={styles.label}>
        {people}
        {asterisk && <SetricSign />}
      </CustomText>
      {minus}
      <CustomText look="headH5" accessibilityLiveRegion="polite" style={styles.number}>
        {number}
      </CustomText>
      {plus}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  label: { flex: 1 },
  number: { minWidth: 24, textAlign: 'center', ...getAppFont('SemiBold') },
  button: {
    width: 34,
    height: 34,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: theme.colors.lightGray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  faded: { opacity: 0.3 },
})
