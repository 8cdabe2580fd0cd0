/*
 * Connects four dashboard sections to their data: events, offers, wall posts and documents. Events
 * and posts both read the wall through useWall, while offers and documents are loaded with
 * useWidget, from a request built out of the selection and a shape for the reply. Three of them
 * pass a card renderer and an empty message to Feed; the events go into a single card inside a
 * Section.
 */
import { StyleSheet, View } from 'react-native'
import FileText from 'lucide-react-native/icons/file-text'
import GraduationCap from 'lucide-react-native/icons/graduation-cap'
import MessagesSquare from 'lucide-react-native/icons/messages-square'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { getFullUrl, readableAt } from '@/core/addresses'
import { formatBytes } from '@/core/amounts'
import { dateDifference } from '@/core/dates'
import { id, record, rows, text, type Read } from '@/core/shapes'
import { theme } from '@/core/theme'
import { communitylifestyle, documents_action } from '@/server/actions/community'
import { DocumentCard } from '@/ui/cards/DocumentCard'
import { CommentCard, commentCardHeight } from './CommentCard'
import { eventsOf } from './events'
import { Feed } from './Feed'
import { LifestyleCard, lifestyleCard } from './LifestyleCard'
import { openItem } from './openItem'
import { edge, Section } from './Section'
import { UpComingCard, upComingHeight } from './UpComingCard'
import { useWidget } from './useWidget'
import { useWall } from './wall'

/**
 * The children are built even while the wall is still loading, before Section decides whether to
 * show them. The empty list keeps eventsOf from failing then.
 */
export function UpcomingEvents() {
  const load = useWall()
  return (
    <Section title="Upcoming events" load={load} height={upComingHeight}>
      <View style={{ marginHorizontal: edge }}>
        <UpComingCard {...eventsOf(load.data ?? [])} testID="Dashboard-Upcoming events-" />
      </View>
    </Section>
  )
}

/**
 * Names the fields that the cards use; id_community is not drawn but travels with the offer to
 * openItem.
 */
const Offers = rows(record({ id, id_community: id, title: text, description: text, image: text, url: text }))

export function LifestyleOffering() {
  // Asks for all selected communities and precincts together, not just for the first of each.
  const load = useWidget(
    communitylifestyle,
    ({ communities, precincts }) => ({
      id_community_arr: communities,
      id_precinct_arr: precincts,
    }),
    Offers,
  )
  return (
    <Feed
      title="Lifestyle Offering"
      load={load}
      card={(offer) => (
        <LifestyleCard
          title={offer.title}
          image={offer.image}
          description={offer.description}
          onPress={() => openItem(offer.id, offer.url, offer)}
          testID="Dashboard-Lifestyle Offering-"
        />
      )}
      height={lifestyleCard.height}
      none="No Classses or amenities"
      sign={GraduationCap}
    />
  )
}

export function CommunityWall() {
  const load = useWall()
  // Cards follow the width of the screen: a frame of 390 gives a card of 336 and a step of 348,
  // the 12 being added for the gap. Both numbers come from this one width, so they change together
  // when the frame does.
  const width = useSafeAreaFrame().width - 54
  return (
    <Feed
      title="Community Wall"
      load={load}
      card={(post, i) => (
        <CommentCard
          image={post.user_image}
          name={post.user_name}
          time={dateDifference(post.created_at, 'FULL')}
          description={post.description}
          onPress={() => openItem(post.id_discussion, 'community wall', post)}
          viewStyle={{ width }}
          testID={`Dashboard-Community Wall-${i}`}
        />
      )}
      height={commentCardHeight}
      step={width + 12}
      none="No data"
      sign={MessagesSquare}
    />
  )
}

/**
 * Kept apart from the list so that addressOf can take its type from it. A path of "a/b" and a name
 * of "my file.pdf" end in "a/b/my%20file.pdf": splitting before encoding keeps the slashes as
 * separators.
 */
const Document = record({ document_title: text, document_name: text, path: text, size: text })
const Documents = rows(Document)

/**
 * Serves as both sides of the square document card and as the height given to Feed, so the card
 * fits the room kept for it.
 */
const tile = 170

/** Every part of the address is written out: names of files hold blanks and other signs. */
const addressOf = ({ path, document_name }: Read<typeof Document>) =>
  getFullUrl(
    `/theme/vorn/uploads/documentCategory/${path}/${document_name}`
      .split('/')
      .map(encodeURIComponent)
      .join('/'),
    '',
  )

export function CommunityDocuments() {
  // The user's id, type and role go along with the communities, so the request depends on who asks
  // as well as on what is selected.
  const load = useWidget(
    documents_action,
    ({ communities, user }) => ({
      id_community: communities,
      id_user: user.id_user,
      id_user_type: user.id_user_type,
      id_role: user.id_role,
    }),
    Documents,
  )
  return (
    <Feed
      title="Community Documents"
      load={load}
      card={(document) => (
        <DocumentCard
          title={document.document_title}
          size={formatBytes(document.size)}
          url={readableAt(addressOf(document))}
          icon={<FileText size={25} color="#EB8076" />}
          color={theme.colors.lightRed}
          viewStyle={styles.document}
        />
      )}
      height={tile}
      none="No data"
      sign={FileText}
    />
  )
}

const styles = StyleSheet.create({
  document: { width: tile, height: tile, marginLeft: 0, marginBottom: 0 },
})
