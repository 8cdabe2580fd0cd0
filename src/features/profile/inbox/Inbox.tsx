/*
 * Lists the resident's messages page by page, with a search and a detail layer for the opened one.
 * Without search words the request names the listed communities; with them it names none. If the
 * user's filter changes meanwhile, the list stays as it is until the next load, when catchUp moves
 * it to the new communities. Opening a message marks it as read both on screen and on the server.
 */
import { useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import Search from 'lucide-react-native/icons/search'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Selection } from '@/core/records'
import { rows, within } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { anyReply, direct } from '@/server/call'
import { inboxMessageApi, inboxMessageStatusApi } from '@/server/requests/profile'
import { Card } from '@/ui/cards/Card'
import { textLook } from '@/ui/CustomText'
import { useOwnChoice } from '@/ui/filter/ownChoice'
import { noOutline } from '@/ui/forms/FieldFrame'
import { usePages } from '@/ui/hooks/usePages'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { LayerBoundary } from '@/ui/layers/LayerBoundary'
import { go } from '@/ui/navigation/go'
import { useVisit } from '@/ui/navigation/useVisit'
import { openLink } from '@/ui/openLink'
import { PagedList } from '@/ui/PagedList'
import { TopBar } from '@/ui/TopBar'
import { Touch } from '@/ui/Touch'
import { destinationOf } from './destinationOf'
import { InboxEmail } from './emails'
import { InboxDetailComponent } from './InboxDetailComponent'
import { InboxMessage } from './InboxMessage'

// An empty inbox, and the page after the last, may come as a refusal.
const askPage = direct(inboxMessageApi, anyReply)

/**
 * Serves both the paging and the `seen` list, so the two agree on what identifies a message.
 */
const keyOf = ({ id }: InboxEmail) => String(id)
const listing = { shape: within('emails', rows(InboxEmail)), keyOf }

/** What the management has written to the resident. Opened again, by the news of a message, it begins anew. */
export default function Inbox() {
  // A changed key mounts Messages afresh, which drops its search words, its opened message and its
  // `seen` keys.
  return <Messages key={useVisit()} />
}

const communitiesIn = ({ communities }: Selection) => communities.map(({ id_community }) => id_community)

/** The communities whose messages are listed: those it was opened for, until it catches up with the user's filter. */
function useListedCommunities() {
  const first = useKeptSelection()
  const latest = useOwnChoice()
  const [followed, setFollowed] = useState<Selection>()
  const listed = communitiesIn(followed ?? first)
  // The ids are compared as joined text, so their order counts: '12,15' differs from '15,12'.
  // Without a choice in the filter the list is not behind.
  const isBehind = latest !== undefined && communitiesIn(latest).join() !== listed.join()
  // Undefined when there is nothing to catch up with, which callers use as their test. Calling it
  // makes `followed` the latest choice, so the next render is level again.
  return { listed, catchUp: isBehind ? () => setFollowed(latest) : undefined }
}

/** A link in a message leaves the list alone, wherever it moves the app. A search goes through all communities. */
function Messages() {
  const { goBack } = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const to_id = useAppState(({ user }) => user.data.id_user)
  const { listed, catchUp } = useListedCommunities()
  const [search, setSearch] = useState('')
  const [opened, setOpened] = useState<InboxEmail>()
  // Keys of the messages opened since mounting. The loaded records keep their old isUnread, so
  // this is what makes a card look read at once.
  const [seen, setSeen] = useState<readonly string[]>([])

  const pages = usePages(
    askPage,
    search ? { to_id, message: search } : { to_id, id_community_arr: listed },
    listing,
  )
  // Whichever load comes next begins the list anew: a further page of other communities would not fit the last.
  const list = catchUp && !search ? { ...pages, reload: catchUp, more: catchUp } : pages
  // Also serves pull-to-refresh during a search: it is then called with '' and leads back to the
  // plain list.
  const searchFor = (words: string) => {
    // Needed although a search names no communities: once the words are cleared, the list is asked
    // for those of the current filter.
    catchUp?.()
    setSearch(words)
  }

  const open = (email: InboxEmail) => {
    setSeen((keys) => [...keys, keyOf(email)])
    // A message with neither text nor attachment has nothing to show, so it is only marked as
    // read.
    if (email.message || email.attachment) setOpened(email)
    // Not awaited, so the detail opens without waiting for the server.
    void inboxMessageStatusApi({ id_email: email.id })
  }
  const close = () => setOpened(undefined)
  const follow = (address: string) => {
    // The first listed community goes along as context and is undefined when none is listed. The
    // result is 'outside' for the link opener, a list of arguments for go, or nothing, in which
    // case the press has no effect.
    const destination = destinationOf(address, listed[0])
    if (destination === 'outside') void openLink(address)
    else if (destination) go(...destination)
  }

  return (
    <View style={styles.screen}>
      <TopBar title="Inbox" />
      <Card viewStyle={styles.search}>
        <Touch onPress={goBack} accessibilityLabel="Leave the inbox" hitSlop={8}>
          <Search size={20} color={theme.colors.lightGray2} />
        </Touch>
        <TextInput
          value={search}
          onChangeText={searchFor}
          placeholder="Search"
          accessibilityLabel="Search"
          placeholderTextColor={theme.colors.lightGray2}
          returnKeyType="search"
          autoCorrect={false}
          clearButtonMode="while-editing"
          style={styles.input}
        />
      </Card>
      <PagedList
        pages={list}
        none="No Emails"
        contentContainerStyle={{ paddingBottom: bottom + 24 }}
        onRefresh={search ? () => searchFor('') : list.reload}
        card={(email) => (
          <InboxMessage
            email={email}
            isUnread={email.isUnread && !seen.includes(keyOf(email))}
            onOpen={open}
          />
        )}
      />
      {opened && (
        <LayerBoundary onClose={close}>
          <InboxDetailComponent email={opened} onLink={follow} onClose={close} />
        </LayerBoundary>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    margin: 16,
    marginBottom: 6,
    paddingLeft: 14,
  },
  input: { flex: 1, minWidth: 0, height: 46, paddingRight: 14, ...textLook('headH6'), ...noOutline },
})
