/*
 * Draws the events of the already loaded `info`, grouped by `eventDays`. A row of the list is a
 * whole day with its heading and events, so `CardList` draws and drops days, not single events.
 * Until the data is there, `rows` is undefined and the list counts as empty, which lets `CardList`
 * show its wheel.
 */
import { StyleSheet, View } from 'react-native'
import type { Id } from '@/core/shapes'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { HtmlText } from '@/ui/HtmlText'
import { CardList } from '../CardList'
import type { TabProps } from '../home/TabProps'
import { looks } from '../looks'
import { eventDays, type EventRow } from './eventDays'

/** The community's events, day by day. */
export const CalendarCard = ({ info, onPressEvent }: TabProps & { onPressEvent: (id?: Id) => void }) => (
  <CardList
    load={info}
    rows={info.data && eventDays(info.data.event_calender)}
    card={({ date, rows }) => (
      <View style={styles.day}>
        <CustomText look="headH6" role="heading" style={getAppFont('Bold')}>
          {date}
        </CustomText>
        {rows.map((row, i) => (
          <Event key={i} row={row} onPress={() => onPressEvent(row.id)} />
        ))}
      </View>
    )}
    none="No Events"
  />
)

/**
 * The description is wrapped in a `div`, so that `HtmlText` gets one outer element even for plain
 * text. The caller must cope with a missing id, since `onPressEvent` takes it as optional.
 */
const Event = ({ row, onPress }: { row: EventRow; onPress: () => void }) => (
  <Card onPress={onPress} viewStyle={styles.card}>
    <View style={styles.times}>
      <CustomText look="headH6" style={getAppFont('Bold')}>
        {row.startTime}
      </CustomText>
      <CustomText style={looks.quiet}>{row.endTime}</CustomText>
    </View>
    <View style={styles.words}>
      <CustomText look="body2" style={styles.label}>
        Event
      </CustomText>
      <CustomText look="headH6" style={getAppFont('SemiBold')}>
        {row.title}
      </CustomText>
      <HtmlText html={`<div>${row.description}</div>`} look="value" />
    </View>
  </Card>
)

/**
 * The fixed width of `times` keeps the titles in one line below each other, however long the hours
 * are.
 */
const styles = StyleSheet.create({
  day: { gap: 10 },
  card: { flexDirection: 'row', padding: 16, gap: 14 },
  times: { width: 58, gap: 2, borderRightWidth: 2, borderColor: theme.colors.yellow },
  words: { flex: 1, gap: 2 },
  label: { color: theme.colors.primary, ...getAppFont('SemiBold') },
})
