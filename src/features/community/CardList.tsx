import { useState, type ReactElement, type ReactNode } from 'react'
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NoData } from '@/ui/cards/NoData'
import type { Load } from '@/ui/hooks/useLoad'
import { Loader } from '@/ui/Loader'
import { TryAgain } from '@/ui/TryAgain'

interface CardListProps<Row> extends Pick<
  FlatListProps<Row>,
  'numColumns' | 'contentContainerStyle' | 'initialNumToRender'
> {
  /** Where the rows come from. */
  load: Load<unknown>
  rows?: readonly Row[]
  card?: (row: Row, index: number) => ReactElement
  /** What it says without rows. */
  none?: string
  /** The server refuses this list when it is empty. */
  refusesNone?: boolean
  /** Stands above the rows in every state. */
  head?: ReactNode
  /** What a pull does besides asking for the rows again. */
  onPull?: () => void
}

/** Cards of which only those near the screen are drawn, or else why there are none. */
export function CardList<Row>({
  load: { data, loading, failed, lost, reload },
  rows = [],
  card,
  none,
  refusesNone,
  head,
  onPull,
  contentContainerStyle,
  ...list
}: CardListProps<Row>) {
  const { bottom } = useSafeAreaInsets()
  const [isPulled, setIsPulled] = useState(false)
  if (isPulled && !loading) setIsPulled(false)
  const pull = () => {
    setIsPulled(true)
    reload()
    onPull?.()
  }

  const isRefusedAsEmpty = failed && !lost && refusesNone
  const isMissing = failed && !loading && !isRefusedAsEmpty
  const isWaiting = loading && data === undefined
  return (
    <FlatList
      data={isRefusedAsEmpty ? [] : rows}
      renderItem={({ item, index }) => card?.(item, index) ?? null}
      keyExtractor={(_, index) => String(index)}
      ListHeaderComponent={
        head || isMissing ? (
          <View>
            {head}
            {isMissing && <TryAgain onPress={reload} />}
          </View>
        ) : undefined
      }
      ListEmptyComponent={isWaiting ? <Loader /> : none && !isMissing ? <NoData message={none} /> : undefined}
      refreshing={isPulled}
      onRefresh={pull}
      initialNumToRender={4}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }, contentContainerStyle]}
      {...list}
    />
  )
}

const styles = StyleSheet.create({ list: { flexGrow: 1, padding: 16, gap: 16 } })
