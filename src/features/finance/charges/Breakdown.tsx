/*
 * Draws how a total is split among categories, first as rings with a share and a cost, then as a
 * legend of coloured squares. Both passes walk the same list in the same order, and the position
 * alone links a ring to its legend entry. Shares is the shape for reading the server's rows, and
 * Breakdown takes the result.
 */
import { StyleSheet, View } from 'react-native'
import { numberFormat } from '@/core/amounts'
import { amount, record, rows, text, type Read } from '@/core/shapes'
import { GraphAccountSummury } from '@/ui/cards/GraphAccountSummury'
import { CustomText } from '@/ui/CustomText'
import { looks } from '../looks'

export const Shares = rows(record({ category: text, share_percentage: amount }))

/**
 * Picked by position, so reordering the shares changes which category has which colour.
 */
const breakdownColors = [
  '#016573',
  '#BDBC02',
  '#6A003F',
  '#472D3A',
  '#917C7C',
  '#6C6E3C',
  '#6D2F2D',
  '#1B1B1B',
  '#3974B8',
]

/** What the service charge goes to: a ring for each share of the total, and a legend. */
export const Breakdown = ({ shares, total }: { shares: Read<typeof Shares>; total: number | undefined }) => (
  <>
    <View style={styles.grid}>
      {shares.map(({ category, share_percentage: share = 0 }, i) => (
        <View key={i} style={styles.ring}>
          <GraphAccountSummury
            progressGraphData={Math.ceil(share) / 100}
            total={Math.round(share)}
            Breakdown={category}
            Cost={total === undefined ? '–' : `${numberFormat((share / 100) * total, 0)}`}
            color={breakdownColors[i]}
            backgroundStyle={{ backgroundColor: breakdownColors[i] }}
          />
        </View>
      ))}
    </View>
    <View style={styles.grid}>
      {shares.map(({ category }, i) => (
        <View key={i} style={styles.entry}>
          <View style={[styles.square, { backgroundColor: breakdownColors[i] }]} />
          <CustomText look="body2" numberOfLines={4} style={looks.fill}>
            {category}
          </CustomText>
        </View>
      ))}
    </View>
  </>
)

/**
 * Rings stand two to a row and legend entries three.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  ring: { width: '50%', paddingVertical: 12, paddingHorizontal: 4 },
  entry: { width: '33.3%', flexDirection: 'row', gap: 6, paddingVertical: 6, paddingRight: 4 },
  square: { width: 12, height: 12, marginTop: 2, borderRadius: 3 },
})
