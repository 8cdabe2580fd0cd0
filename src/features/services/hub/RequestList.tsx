/*
 * Draws paged requests as a scrolling list, where the single `state` of the pages decides what
 * surrounds the rows. Reaching the end and pressing the retry button both call `more`, while
 * pulling down calls `onRefresh`.
 */
import { FlatList, StyleSheet } from 'react-native'
import { NoData } from '@/ui/cards/NoData'
import type { usePages } from '@/ui/hooks/usePages'
import { Loader } from '@/ui/Loader'
import { TryAgain } from '@/ui/TryAgain'
import { EmptyCard, RequestCard } from './RequestCard'
import type { RequestRow } from './services'

interface RequestListProps {
  requests: ReturnType<typeof usePages<RequestRow>>
  onRefresh: () => void
  onOpen: (request: RequestRow) => void
}

/** The user's own requests, the newest first. */
export function RequestList({ requests, onRefresh, onOpen }: RequestListProps) {
  // While 'loading', an empty list shows four placeholder cards and no refresh spinner; a list
  // with rows keeps them and shows the spinner. A failure adds its retry button below whatever
  // rows there are.
  const { rows, state, more } = requests
  return (
    <FlatList
      data={rows}
      keyExtractor={({ request_id }) => String(request_id)}
      renderItem={({ item }) => <RequestCard request={item} onPress={onOpen} />}
      contentContainerStyle={styles.list}
      refreshing={state === 'loading' && rows.length > 0}
      onRefresh={onRefresh}
      onEndReached={more}
      onEndReachedThreshold={0.01}
      ListEmptyComponent={
        <>
          {state === 'loading' && [1, 2, 3, 4].map((i) => <EmptyCard key={i} />)}
          {state === 'ready' && <NoData message="No Service Requests" />}
        </>
      }
      ListFooterComponent={
        <>
          {state === 'adding' && <Loader height={60} />}
          {state === 'failed' && <TryAgain onPress={more} />}
        </>
      }
    />
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingTop: 4, paddingBottom: 24 },
})
