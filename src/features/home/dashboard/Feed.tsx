import { memo, type ReactElement } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import type { Load } from '@/ui/hooks/useLoad'
import { sideways } from '@/ui/sideways'
import { Nothing } from './Nothing'
import { edge, Section } from './Section'
import type { Icon } from './Sign'

interface FeedProps<Row> {
  title: string
  load: Load<Row[]>
  card: (row: Row, index: number) => ReactElement
  height: number
  /** Cards this wide come to rest one by one. */
  step?: number
  /** What stands in the place of the cards when there are none. */
  none: string
  sign: Icon
}

interface ItemProps<Row> extends Pick<FeedProps<Row>, 'card'> {
  row: Row
  index: number
}

const Drawn = <Row,>({ card, row, index }: ItemProps<Row>) => card(row, index)
/** Drawn anew only when its own row is another. */
const Item = memo(Drawn) as typeof Drawn

/** Cards side by side, of which only those in sight are drawn. */
export const Feed = <Row,>({ title, load, card, height, step, none, sign }: FeedProps<Row>) => (
  <Section title={title} load={load} height={height}>
    {load.data?.length ? (
      <FlatList
        {...sideways}
        data={load.data}
        // Ids may be missing, and a class may have that of an amenity.
        keyExtractor={(_, i) => String(i)}
        renderItem={({ item, index }) => <Item card={card} row={item} index={index} />}
        initialNumToRender={3}
        snapToInterval={step}
        decelerationRate={step ? 'fast' : undefined}
        contentContainerStyle={styles.row}
        style={[styles.strip, sideways.style]}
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
