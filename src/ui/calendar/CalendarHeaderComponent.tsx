/*
 * Shows the month's title with an arrow on each side that still has a month to offer, and a row of
 * weekday initials below. It keeps no state: the month comes in as a prop and an arrow only calls
 * back, so the caller has to turn the month and render again.
 */
import { StyleSheet, View } from 'react-native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { dayjs } from '@/core/dates'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'

interface CalendarHeaderProps {
  /** Any day of the month that is shown. */
  month: string | Date
  /**
   * A bound that is left out or empty leaves the arrow on its side in place for good.
   */
  minDate?: string
  maxDate?: string
  /** No row of weekdays. */
  horizontal?: boolean
  onPressArrowLeft: () => void
  onPressArrowRight: () => void
}

/** The month's name, the weekdays, and arrows as far as there are days to choose. */
export function CalendarHeaderComponent({
  month,
  minDate,
  maxDate,
  horizontal,
  onPressArrowLeft,
  onPressArrowRight,
}: CalendarHeaderProps) {
  const shown = dayjs(month)
  const title = shown.format('MMMM, YYYY')
  // Whole months are compared, not days. With minDate 2024-03-04 and March shown, the left arrow
  // is gone even on a later day of March; in April it is back, as March still has days to choose.
  const arrows = [
    {
      side: 'left',
      label: 'Previous month',
      Icon: ChevronLeft,
      press: onPressArrowLeft,
      leads: !minDate || shown.isAfter(minDate, 'month'),
    },
    {
      side: 'right',
      label: 'Next month',
      Icon: ChevronRight,
      press: onPressArrowRight,
      leads: !maxDate || shown.isBefore(maxDate, 'month'),
    },
  ]
  // An arrow that leads nowhere leaves an empty box of the same size, so the title and the other
  // arrow stay where they are. The initials are keyed by position because S and T occur twice, and
  // they are hidden from screen readers, to which each day already names its weekday.
  return (
    <View testID="Calendar header">
      <View style={styles.row}>
        <CustomText
          look="headH5"
          role="heading"
          accessibilityLiveRegion="polite"
          testID={`month${title}`}
          style={styles.title}
        >
          {title}
        </CustomText>
        {arrows.map(({ side, label, Icon, press, leads }) =>
          leads ? (
            <Touch
              key={side}
              onPress={press}
              testID={`calendar ${side} Arrow`}
              accessibilityLabel={label}
              style={styles.arrow}
            >
              <Icon size={22} color={theme.colors.primary} />
            </Touch>
          ) : (
            <View key={side} style={styles.arrow} />
          ),
        )}
      </View>
      {!horizontal && (
        <View style={styles.weekdays} aria-hidden>
          {[...'SMTWTFS'].map((initial, i) => (
            <CustomText key={i} look="body2" testID={`${initial}weekday`} style={styles.weekday}>
              {initial}
            </CustomText>
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, paddingLeft: 14, ...getAppFont('SemiBold') },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  weekdays: { flexDirection: 'row', paddingVertical: 6 },
  weekday: { flex: 1, textAlign: 'center', color: theme.colors.lightGray2, ...getAppFont('Medium') },
})
