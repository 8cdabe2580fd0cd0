import type { ReactElement } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import type { Value } from '@/core/records'
import { NoData } from '@/ui/cards/NoData'
import { edge, Section } from './Section'
import type { Load } from './useWidget'

interface FeedProps {
  title: string
  load: Load
  rows: Value[]
  idOf: (row: Value) => Value
  card: (row: Value, index: number) => ReactElement
  height: number
  /** Cards this wide come to rest one by one. */
  step?: number
  none: string
}

/** Cards side by side, of which only those in sight are drawn. */
export const Feed = ({ title, load, rows, idOf, card, height, step, none }: FeedProps) => (
  <Section title={title} load={load} height={height}>
    {rows.length ? (
      <FlatList
        horizontal
        data={rows}
        keyExtractor={(row, i) => String(idOf(row) ?? i)}
        renderItem={({ item, index }) => card(item, index)}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        decelerationRate={step ? 'fast' : undefined}
        contentContainerStyle={styles.row}
        style={styles.strip}
      />
    ) : (
      <NoData message={none} height={load.reply && height} />
    )}
  </Section>
)

/** Room for the shadows. */
const shade = 10
const styles = StyleSheet.create({
  strip: { marginVertical: -shade },
  row: { gap: 12, paddingHorizontal: edge, paddingVertical: shade },
})
