/*
 * Draws one package as a card that acts as a radio button. The parent decides which card is active
 * and gets told of a press through addToActive; the card keeps no choice of its own. Notes, price
 * and sessions each appear only when the package has them.
 */
import { StyleSheet, View } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { Radio } from '@/ui/forms/Radio'
import { Touch } from '@/ui/Touch'
import { eventCategories, trackEvent } from '@/ui/trackEvent'
import { onTheClock } from '../offer/values'
import type { Package, Session } from './course'

const { primary, red, borderColor, lightGray2 } = theme.colors

/** Kept together, where the line has to break. */
const hoursOf = ({ start_time, end_time }: Session) =>
  `${onTheClock(start_time)} to ${onTheClock(end_time)}`.replaceAll(' ', '\u00a0')

interface MonthlyPackageProps {
  pack: Package
  /**
   * May be empty, and then the card has no list of dates.
   */
  sessions: readonly Session[]
  active: boolean
  addToActive: () => void
}

/** A package to choose: whom it is for, what it costs and when it runs within a week. */
export function MonthlyPackage({ pack, sessions, active, addToActive }: MonthlyPackageProps) {
  // Each press is tracked before the choice is passed on, even a press on the card that is already
  // active.
  const choose = () => {
    trackEvent(eventCategories.checkBoxPress, 'Package', 'Package')
    addToActive()
  }
  // Absent values become falsy entries and are filtered out before joining, so they leave no blank
  // lines. A package with only an age range shows that single line.
  const notes = [
    pack.group_name && `For : ${pack.group_name}`,
    pack.age_range && `Age Range : ${pack.age_range}`,
    pack.no_of_session && `No of Sessions : ${pack.no_of_session}`,
  ]
  // The whole card is the target and carries the radio role and state, so the Radio inside only
  // needs to show the mark. A fee that is the text '0.00' is truthy and still shows a price; an
  // empty one shows none.
  return (
    <Touch
      onPress={choose}
      dim={0.85}
      accessibilityRole="radio"
      aria-checked={active}
      style={[styles.card, active && styles.chosen]}
    >
      <View style={styles.row}>
        <Radio value={active} size={22} />
        <CustomText look="headH6" style={styles.name}>
          {pack.package_name}
        </CustomText>
      </View>
      <View style={[styles.row, styles.top]}>
        <CustomText look="body2" style={styles.notes}>
          {notes.filter(Boolean).join('\n')}
        </CustomText>
        {pack.fees ? (
          <CustomText look="body" style={[getAppFont('SemiBold'), active && styles.price]}>
            Price : {pack.fees} (AED)
          </CustomText>
        ) : null}
      </View>
      {sessions.length > 0 && (
        <CustomText look="body2" style={styles.sessions}>
          {sessions.map((one) => `${one.date.format('dddd: D MMM, YYYY')} - ${hoursOf(one)}`).join('\n')}
        </CustomText>
      )}
    </Touch>
  )
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 16, borderWidth: 1.5, borderRadius: 15, borderColor },
  chosen: { borderColor: primary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  top: { alignItems: 'flex-start' },
  name: { flex: 1, ...getAppFont('Bold') },
  notes: { flex: 1, lineHeight: 19, color: lightGray2 },
  price: { color: red },
  sessions: { lineHeight: 21, ...getAppFont('Medium') },
})
