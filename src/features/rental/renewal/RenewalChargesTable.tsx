import { StyleSheet, View } from 'react-native'
import type { Id } from '@/core/shapes'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import type { Load } from '@/ui/hooks/useLoad'
import { Loaded } from '@/ui/Loaded'
import type { Charges } from './charges'

interface RowProps {
  cells: (Id | undefined)[]
  kind?: 'head' | 'sum'
  /** The title has a line of its own, and leaves the whole width to the figures. */
  isStacked?: boolean
}

const Row = ({ cells, kind, isStacked }: RowProps) => (
  <View role="row" style={[styles.row, kind && styles[kind]]}>
    {cells.map((cell, i) => (
      <CustomText
        key={i}
        look="body2"
        role={kind === 'head' ? 'columnheader' : 'cell'}
        style={[i ? styles.figure : isStacked ? styles.line : styles.title, kind && getAppFont('Bold')]}
      >
        {cell}
      </CustomText>
    ))}
  </View>
)

/** The most characters of a figure that fit beside a title on a small phone. */
const roomForFigure = 7

function Table({ lines, totalAmount }: Charges) {
  const figures = [totalAmount, ...lines.flatMap(({ amount, tax, total }) => [amount, tax, total])]
  const isStacked = figures.some((figure) => `${figure ?? ''}`.length > roomForFigure)
  return (
    <Card viewStyle={styles.card}>
      <View role="table" aria-label="Charges">
        <Row kind="head" cells={['Title', 'Amount', 'Tax', 'Total']} isStacked={isStacked} />
        {lines.map(({ title, amount, tax, total }, i) => (
          <Row key={i} cells={[title, amount, tax, total]} isStacked={isStacked} />
        ))}
        <Row kind="sum" cells={['Total', totalAmount]} />
      </View>
    </Card>
  )
}

/** What the renewal costs besides the rent, where that was asked for. */
export const RenewalChargesTable = ({ load }: { load: Load<Charges> }) => (
  <Loaded load={load}>{(charges) => <Table {...charges} />}</Loaded>
)

const styles = StyleSheet.create({
  card: { paddingHorizontal: 14, paddingVertical: 6 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 4,
    paddingVertical: 9,
    borderColor: theme.colors.borderColor,
  },
  head: { borderBottomWidth: 1 },
  sum: { borderTopWidth: StyleSheet.hairlineWidth },
  title: { flex: 3 },
  line: { width: '100%' },
  figure: { flex: 2, textAlign: 'right' },
})
