import { useEffect, useRef, type ReactElement, type ReactNode } from 'react'
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native'
import { NoData } from './cards/NoData'
import { useIsOnTop } from './hooks/useIsOnTop'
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

  // Rows that leave room can't be scrolled, so their end is never reached. What is hidden may have no height.
  const place = useRef<FlatList<Row>>(null)
  const isOnTop = useIsOnTop()
  useEffect(() => {
    const { clientHeight = 0, scrollHeight = 0 } = place.current?.getNativeScrollRef() ?? {}
    if (state === 'ready' && isOnTop && clientHeight > 0 && scrollHeight <= clientHeight) more()
  })
  return (
    <FlatList
      ref={place}
      data={rows}
      // Enough to fill any phone: rows that are not drawn yet would pass for room.
      initialNumToRender={20}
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
