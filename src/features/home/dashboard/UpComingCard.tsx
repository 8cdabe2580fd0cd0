/*
 * Lists events in one card under the name of a month, each with its day on the left and its time
 * and title on the right. The rows arrive already formatted as text, so the card only splits the
 * day from the weekday. Pressing a title opens that event.
 */
import { StyleSheet, View } from 'react-native'
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { Touch } from '@/ui/Touch'
import type { EventRow } from './events'
import { Nothing } from './Nothing'
import { openItem } from './openItem'

interface UpComingCardProps {
  /** The first is the heading. */
  month: readonly string[]
  /**
   * Drawn in the order given and without a limit; eventsOf hands over two at most.
   */
  information: readonly EventRow[]
  testID?: string
}

/**
 * The least height of the card and the height of its empty state, so both take the same room.
 */
export const upComingHeight = 200

/** The next events of the community, as in a diary. */
export function UpComingCard({ month, information, testID = '' }: UpComingCardProps) {
  if (!information.length) return <Nothing sign={CalendarDays} message="No Events" height={upComingHeight} />
  return (
    <Card viewStyle={styles.card}>
      {month[0] ? (
        <CustomText look="headH5" style={styles.month}>
          {month[0]}
        </CustomText>
      ) : null}
      {information.map((event, i) => {
        const [day, weekday] = event.data.split(/\s+/)
        // Two events may share a title, so this serves for tests only, and the key is the index.
        const rowID = `${testID}-${event.title ?? ''}`
        return (
          <View key={i} style={[styles.row, i > 0 && styles.next]} testID={rowID}>
            <View style={styles.day}>
              <CustomText look="headH5" style={getAppFont('Bold')}>
                {day}
              </CustomText>
              <CustomText look="body2" style={getAppFont('Bold')}>
                {weekday}
              </CustomText>
            </View>
            <View style={styles.rule} />
            <View style={styles.what}>
              <CustomText look="body2" style={styles.time}>
                {event.timing}
              </CustomText>
              <Touch testID={rowID} onPress={() => openItem(event.id, undefined, event)}>
                <CustomText look="headH6" numberOfLines={2} style={getAppFont('Medium')}>
                  {event.title || '---'}
                </CustomText>
              </Touch>
            </View>
          </View>
        )
      })}
    </Card>
  )
}

/**
 * A minimum and not a fixed height, since titles may run over two lines.
 */
const styles = StyleSheet.create({
  card: { minHeight: upComingHeight, paddingHorizontal: 18, paddingVertical: 14 },
  month: { color: theme.colors.primary, ...getAppFont('Bold') },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 12 },
  next: { borderTopWidth: 1, borderColor: theme.colors.lightGray9 },
  day: { width: 50, alignItems: 'center' },
  rule: { width: 2, height: 36, borderRadius: 1, backgroundColor: theme.colors.yellow },
  what: { flex: 1, gap: 2 },
  time: { color: theme.colors.lightGray2 },
})
