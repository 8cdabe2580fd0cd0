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
}

const Row = ({ cells, kind }: RowProps) => (
  <View role="row" style={[styles.row, kind && styles[kind]]}>
    {cells.map((cell, i) => (
      <CustomText
        key={i}
        look="body2"
        role={kind === 'head' ? 'columnheader' : 'cell'}
        style={[i ? styles.figure : styles.title, kind && getAppFont('Bold')]}
      >
        {cell}
      </CustomText>
    ))}
  </View>
)

/** What the renewal costs besides the rent, where that was asked for. */
export const RenewalChargesTable = ({ load }: { load: Load<Charges> }) => (
  <Loaded load={load}>
    {({ lines, totalAmount }) =>
      (lines.length > 0 || totalAmount !== undefined) && (
        <Card viewStyle={styles.card}>
          <View role="table" aria-label="Charges">
            <Row kind="head" cells={['Title', 'Amount', 'Tax', 'Total']} />
            {lines.map(({ title, amount, tax, total }, i) => (
              <Row key={i} cells={[title, amount, tax, total]} />
            ))}
            <Row kind="sum" cells={['Total', '', '', totalAmount]} />
          </View>
        </Card>
      )
    }
  </Loaded>
)

const styles = StyleSheet.create({
  card: { paddingHorizontal: 14, paddingVertical: 6 },
  row: { flexDirection: 'row', paddingVertical: 9, borderColor: theme.colors.borderColor },
  head: { borderBottomWidth: 1 },
  sum: { borderTopWidth: StyleSheet.hairlineWidth },
  title: { flex: 3 },
  figure: { flex: 2, textAlign: 'right' },
})
