/*
 * Shows a load of cheques as a list that can be pulled to refresh. While nothing has come it shows
 * a wheel, after a lost load a retry, and the empty message only when the server really gave no
 * cheques.
 */
import type { ReactElement } from 'react'
import { FlatList, StyleSheet, type FlatListProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NoData } from '@/ui/cards/NoData'
import type { Load } from '@/ui/hooks/useLoad'
import { Loader } from '@/ui/Loader'
import { TryAgain } from '@/ui/TryAgain'
import type { Cheque } from './cheques'

/**
 * The caller's list props are spread last; the type lets through only the footer, so they cannot
 * replace the handling of the load.
 */
interface ChequeCardsProps extends Pick<FlatListProps<Cheque>, 'ListFooterComponent'> {
  load: Load<{ cheques: Cheque[] }>
  card: (cheque: Cheque) => ReactElement
}

/** The cheques of a unit, or why there are none. */
export function ChequeCards({ load: { data, loading, lost, reload }, card, ...list }: ChequeCardsProps) {
  // Added to the padding under the last card: an inset of 34 gives 34 + 24 = 58.
  const { bottom } = useSafeAreaInsets()
  return (
    <FlatList
      data={data?.cheques}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => card(item)}
      refreshing={loading && Boolean(data)}
      onRefresh={reload}
      contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
      ListHeaderComponent={lost && !loading ? <TryAgain onPress={reload} /> : undefined}
      ListEmptyComponent={loading ? <Loader /> : lost ? undefined : <NoData message="No Cheques" />}
      {...list}
    />
  )
}

const styles = StyleSheet.create({ list: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 16, gap: 12 } })
