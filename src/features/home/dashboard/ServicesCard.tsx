/*
 * Shows three counts twice: as a legend of figures and as concentric rings around their sum.
 * ServicesCard turns the counts into numbers, adds them up and hands each one's share to Graph.
 * Both parts walk the same table of kinds, so a colour means the same in the legend and in the
 * rings.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { Ring } from '@/ui/cards/Ring'
import { CustomText } from '@/ui/CustomText'

/**
 * Counts may come as numbers or as strings of digits; they are parsed before anything is added up.
 */
type Count = number | string

interface ServicesCardProps {
  title: string
  graphTitle: string
  status?: { newStatus?: Count; inProgress?: Count; closed?: Count }
  onPress: () => void
  testID?: string
}

const { yellow, primary, secondary } = theme.colors
/**
 * Key, label, colour and ring size, from the outermost ring to the innermost. Graph picks its
 * shares by position, so a change of order here has to be made there too.
 */
const kinds = [
  ['newStatus', 'New', yellow, 150],
  ['inProgress', 'In Progress', primary, 125],
  ['closed', 'Closed', secondary, 100],
] as const

export const servicesCardHeight = 186

/** How many of the resident's cases are new, in progress and closed: in figures, and as shares of them all. */
export function ServicesCard({ title, graphTitle, status = {}, onPress, testID = '' }: ServicesCardProps) {
  // A missing count and one that is no number both become 0, so a single bad value cannot turn the
  // total into NaN.
  const number = (kind: keyof typeof status) => parseInt(String(status[kind] ?? 0), 10) || 0
  const total = kinds.reduce((sum, [kind]) => sum + number(kind), 0)
  // With counts of 3, 1 and 4 the total is 8 and the shares are 0.375, 0.125 and 0.5. A total of 0
  // gives empty rings instead of a division by zero.
  const share = (kind: keyof typeof status) => (total ? number(kind) / total : 0)
  return (
    <Card viewStyle={styles.card} onPress={onPress} testID={`${testID}-Card`}>
      <View style={styles.legend}>
        <CustomText look="headH5" style={styles.title}>
          {title}
        </CustomText>
        {kinds.map(([kind, name, color]) => (
          <View key={kind} style={styles.row}>
            <View style={[styles.square, { backgroundColor: color }]} />
            <CustomText look="body" numberOfLines={1}>
              {name} ({status[kind]})
            </CustomText>
          </View>
        ))}
      </View>
      <Graph
        newGraphData={share('newStatus')}
        progressGraphData={share('inProgress')}
        closedGraphData={share('closed')}
        total={total}
        graphTitle={graphTitle}
      />
    </Card>
  )
}

interface GraphProps {
  newGraphData: number
  progressGraphData: number
  closedGraphData: number
  total: number
  graphTitle: string
}

/** Three rings, one inside the other, around the total. */
export function Graph({ total, graphTitle, ...shares }: GraphProps) {
  // Must stand in the order of the table of kinds, because the ring at index i takes the share at
  // index i.
  const parts = [shares.newGraphData, shares.progressGraphData, shares.closedGraphData]
  const isNarrow = useSafeAreaFrame().width < 360
  return (
    <View style={[styles.graph, isNarrow && styles.small]}>
      {kinds.map(([kind, , color, size], i) => (
        <View key={kind} style={styles.ring}>
          <Ring part={parts[i]!} size={size} width={6} color={color} />
        </View>
      ))}
      <CustomText look="headH4">{total}</CustomText>
      <CustomText look="caption" style={styles.caption}>
        {graphTitle}
      </CustomText>
    </View>
  )
}

/**
 * Scaling makes the small graph look 120 wide but leaves its layout box at 150; the negative
 * margins give 32 of that back to the legend.
 */
const styles = StyleSheet.create({
  card: { height: servicesCardHeight, flexDirection: 'row', alignItems: 'center', padding: 16, gap: 8 },
  legend: { flex: 1, gap: 12 },
  title: { marginBottom: 4, ...getAppFont('Bold') },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  square: { width: 18, height: 18, borderRadius: 5 },
  graph: { width: 150, height: 150, alignItems: 'center', justifyContent: 'center' },
  /** Leaves the names beside it their room. */
  small: { marginHorizontal: -16, transform: [{ scale: 0.8 }] },
  ring: { position: 'absolute' },
  caption: { maxWidth: 76, textAlign: 'center' },
})
