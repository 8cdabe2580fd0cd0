import { useRef, type ReactElement, type ReactNode } from 'react'
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native'
import { NoData } from './cards/NoData'
import type { Pages } from './hooks/usePages'
import { Loader } from './Loader'
import { TryAgain } from './TryAgain'

interface PagedListProps<Row> extends Omit<FlatListProps<Row>, 'data' | 'renderItem' | 'onScroll'> {
  pages: Pages<Row>
  card: (row: Row, index: number) => ReactElement
  /** What the list says when there is nothing in it. */
  none: string
  /** Holds the place of the first page. */
  waiting?: ReactNode
}

const footerHeight = 60

/** The rows of `usePages`, of which only those near the screen are drawn. Reaching the end asks for more. */
export function PagedList<Row>({
  pages: { rows, state, keyOf, reload, more },
  card,
  none,
  waiting = <Loader />,
  contentContainerStyle,
  ...list
}: PagedListProps<Row>) {
  // A dry list stands at its end already, and its footer comes and goes: only a new scroll there may ask again.
  const wasAtEnd = useRef(false)
  const followScroll: FlatListProps<Row>['onScroll'] = ({ nativeEvent }) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const isAtEnd = contentSize.height - layoutMeasurement.height - contentOffset.y <= footerHeight + 1
    if (state === 'dry' && isAtEnd && !wasAtEnd.current) more()
    wasAtEnd.current = isAtEnd
  }
  return (
    <FlatList
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => card(item, index)}
      contentContainerStyle={[styles.list, contentContainerStyle]}
      refreshing={state === 'loading' && rows.length > 0}
      onRefresh={reload}
      // A page that failed is asked for by its button, not over and over by a list that is at its end.
      onEndReached={state === 'ready' ? more : undefined}
      onEndReachedThreshold={0.5}
      onScroll={followScroll}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={
        <View style={state !== 'failed' && styles.empty}>
          {state === 'loading' && waiting}
          {state === 'ready' && <NoData message={none} />}
        </View>
      }
      ListFooterComponent={
        <>
          {state === 'adding' && <Loader height={footerHeight} />}
          {state === 'failed' && <TryAgain onPress={more} />}
        </>
      }
      {...list}
    />
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingTop: 4, paddingBottom: 24 },
  empty: { flexGrow: 1 },
})
