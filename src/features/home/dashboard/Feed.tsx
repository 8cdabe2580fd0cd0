import { memo, type ReactElement } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import type { Value } from '@/core/records'
import { Nothing } from './Nothing'
import { edge, Section } from './Section'
import type { Icon } from './Sign'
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
  /** What stands in the place of the cards when there are none. */
  none: string
  sign: Icon
}

interface ItemProps extends Pick<FeedProps, 'card'> {
  row: Value
  index: number
}

/** Drawn anew only when its own row is another. */
const Item = memo(function Item({ card, row, index }: ItemProps) {
  return card(row, index)
})

/** Cards side by side, of which only those in sight are drawn. */
export const Feed = ({ title, load, rows, idOf, card, height, step, none, sign }: FeedProps) => (
  <Section title={title} load={load} height={height}>
    {rows.length ? (
      <FlatList
        horizontal
        data={rows}
        keyExtractor={(row, i) => String(idOf(row) ?? i)}
        renderItem={({ item, index }) => <Item card={card} row={item} index={index} />}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        decelerationRate={step ? 'fast' : undefined}
        contentContainerStyle={styles.row}
        style={styles.strip}
      />
    ) : (
      <View style={styles.none}>
        <Nothing sign={sign} message={none} height={load.reply && height} />
      </View>
    )}
  </Section>
)

/** Room for the shadows. */
const shade = 10
const styles = StyleSheet.create({
  none: { marginHorizontal: edge },
  strip: { marginVertical: -shade },
  row: { gap: 12, paddingHorizontal: edge, paddingVertical: shade },
})
