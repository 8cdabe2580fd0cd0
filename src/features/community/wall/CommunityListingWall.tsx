/*
 * Shows the posts of one wall category as a list of cards. The posts come with the community's
 * info, while the user's replies load separately through the wall object, so either can fail
 * without the other. A tap on a post's preview tells the wall which post to open, and a reply goes
 * to the wall as well; the cards keep no state of their own.
 */
import { StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import { dateDifference } from '@/core/dates'
import type { Id } from '@/core/shapes'
import { stripHtmlTags } from '@/core/stripHtmlTags'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { Touch } from '@/ui/Touch'
import { TryAgain } from '@/ui/TryAgain'
import { CardList } from '../CardList'
import type { TabProps } from '../home/TabProps'
import type { WallPost } from '../info'
import { looks } from '../looks'
import { Photo } from '../Photo'
import { Headline } from './Headline'
import { authorOf, hasPicture, isEvent, postsIn } from './posts'
import { Replies } from './Replies'
import type { Wall } from './useWall'

export function CommunityListingWall({ info, wall, category }: TabProps & { wall: Wall; category: Id }) {
  // These belong to the replies and comments, not to the posts, which load through info.
  const { lost, loading, reload } = wall.reactions
  // The retry is offered only once the posts are there and have not failed, and it goes away while
  // the replies are being fetched again.
  return (
    <CardList
      load={info}
      rows={info.data && postsIn(info.data.discussion_posts, category)}
      card={(post) => <CommunityWall post={post} wall={wall} />}
      // Without the user's replies every event would look unanswered.
      head={lost && !loading && info.data && !info.failed && <TryAgain onPress={reload} />}
      none="No Community Wall"
      onPull={reload}
    />
  )
}

/**
 * The replies lie outside the Touch, so answering an event doesn't open the post as well.
 */
const CommunityWall = ({ post, wall }: { post: WallPost; wall: Wall }) => (
  <Card testID="Post">
    <Author post={post} />
    <Touch onPress={() => wall.openPost(post)} dim={0.85}>
      <Preview post={post} />
    </Touch>
    {isEvent(post) && (
      <View style={looks.foot}>
        <Replies given={wall.replyTo(post)} onPress={(code) => void wall.reply(post, code)} />
      </View>
    )}
  </Card>
)

/**
 * A user_image of 'logo.png' is treated like a missing one, and the app's icon takes its place.
 * The empty label marks the face as having nothing to read out, as the name stands beside it.
 */
const Author = ({ post }: { post: WallPost }) => (
  <View style={styles.author}>
    <Image
      source={
        post.user_image && post.user_image !== 'logo.png'
          ? post.user_image
          : require('../../../../assets/icon.png')
      }
      transition={200}
      accessibilityLabel=""
      style={styles.face}
    />
    <View style={looks.rest}>
      <CustomText look="body" numberOfLines={1} style={getAppFont('Bold')}>
        {authorOf(post)}
      </CustomText>
      <CustomText style={looks.quiet}>{dateDifference(post.created_at)}</CustomText>
    </View>
    {post.discussion_category ? (
      <CustomText look="body2" numberOfLines={1} style={styles.category}>
        {post.discussion_category}
      </CustomText>
    ) : null}
  </View>
)

/**
 * A shortened view: the description loses its HTML tags and is cut at four lines, while the opened
 * post renders the HTML in full.
 */
const Preview = ({ post }: { post: WallPost }) => (
  <>
    {hasPicture(post) && <Photo address={post.attachments} style={styles.picture} />}
    <View style={[looks.words, styles.words]}>
      <Headline post={post} />
      {post.description ? (
        <CustomText numberOfLines={4} style={looks.text}>
          {stripHtmlTags(post.description)}
        </CustomText>
      ) : null}
    </View>
  </>
)

/**
 * The words lose their top padding because the author's row or the picture's bottom margin already
 * makes the gap; this works because styles.words comes after looks.words. The category is held to
 * 45% of the row so that a long one leaves room for the name.
 */
const styles = StyleSheet.create({
  author: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16, paddingVertical: 12 },
  face: { width: 40, height: 40, borderRadius: 20, backgroundColor: theme.colors.borderColor },
  category: {
    maxWidth: '45%',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.colors.backgroundColor,
    ...getAppFont('Medium'),
  },
  picture: { height: 220, marginBottom: 14 },
  words: { paddingTop: 0 },
})
