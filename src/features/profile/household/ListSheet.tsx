import { Fragment, type ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { NoData } from '@/ui/cards/NoData'
import { isStale, type Load } from '@/ui/hooks/useLoad'
import { Loaded } from '@/ui/Loaded'
import { Sheet } from '@/ui/sheets/Sheet'
import { useSheetHeight } from '../useSheetHeight'

export interface ListProps<Row> {
  load: Load<Row[]>
  onAdd: () => void
  onClose: () => void
}

interface ListSheetProps<Row> extends ListProps<Row> {
  title: string
  /** The button's title. */
  add: string
  isAddOutlined?: boolean
  /** What the empty list says. */
  none: string
  card: (row: Row) => ReactNode
}

/** The few members, vehicles or documents of a household, under the button that adds one. */
export function ListSheet<Row>({
  title,
  add,
  isAddOutlined,
  none,
  load,
  card,
  onAdd,
  onClose,
}: ListSheetProps<Row>) {
  const empty = <NoData message={none} />
  // The list from before a change would still offer what was just deleted.
  const current = isStale(load) ? { ...load, data: undefined } : load
  return (
    <Sheet open title={title} onClose={onClose} height={useSheetHeight()}>
      <ScrollView contentContainerStyle={styles.page}>
        <KeldButton active={!isAddOutlined} title={add} onPress={onAdd} parentStyle={styles.add} />
        <Loaded load={current} refused={empty}>
          {(rows) => (rows.length ? rows.map((row, i) => <Fragment key={i}>{card(row)}</Fragment>) : empty)}
        </Loaded>
      </ScrollView>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 12, padding: 16 },
  add: { alignSelf: 'flex-end', minHeight: 42, paddingVertical: 8 },
})
