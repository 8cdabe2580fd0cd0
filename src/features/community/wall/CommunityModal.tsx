/*
 * Shows the post that the wall has marked as open in a sheet, with its picture, event replies,
 * text, attachment and comments. The wall's openId drives it: setting the id opens the sheet and
 * wall.close is called to end it. Content comes from two loads, the post from the community's info
 * and the comments from the wall's reactions. Replies and new comments go back through the wall.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import FileText from 'lucide-react-native/icons/file-text'
import { sameId } from '@/core/records'
import { getAppFont, theme } from '@/core/theme'
import { AddComment } from '@/flows/details/AddComment'
import { NoData } from '@/ui/cards/NoData'
import { CustomText } from '@/ui/CustomText'
import { HtmlText } from '@/ui/HtmlText'
import { Layer } from '@/ui/layers/Layer'
import { Panel } from '@/ui/layers/Panel'
import { Loaded } from '@/ui/Loaded'
import { Loader } from '@/ui/Loader'
import { openLink } from '@/ui/openLink'
import { Sheet } from '@/ui/sheets/Sheet'
import { Touch } from '@/ui/Touch'
import type { TabProps } from '../home/TabProps'
import type { WallPost } from '../info'
import { looks } from '../looks'
import { Photo } from '../Photo'
import { Headline } from './Headline'
import { hasPdf, hasPicture, isEvent, isToCome, takesComments } from './posts'
import { Replies } from './Replies'
import type { Wall } from './useWall'

/** One post of the wall, in full. */
export function CommunityModal({ info, wall }: Pick<TabProps, 'info'> & { wall: Wall }) {
  // Follows the window, so the sheet is sized anew after a rotation: a window 800 high gives 645.
  const { height } = useWindowDimensions()
  // Looked up by id on each render instead of being kept, so a reload of info brings its changes
  // into the open sheet. It is undefined while info has no data or when the post is gone from it.
  const post = info.data?.discussion_posts.find((one) => sameId(one.id_discussion, wall.openId))
  // Opening depends on openId alone, so the sheet can be up before the post is there. Loaded then
  // stands in for it, and the message about a missing post waits until info has loaded.
  return (
    <Sheet
      open={wall.openId !== undefined}
      onClose={wall.close}
      title={post?.discussion_category}
      height={height - 155}
    >
      {post ? (
        <CommunityWallDetails post={post} wall={wall} />
      ) : (
        <Loaded load={info}>{() => <NoData message="This post is no longer on the wall." />}</Loaded>
      )}
    </Sheet>
  )
}

/**
 * The attachments field serves both as the picture's address and as the document's link, and
 * hasPicture and hasPdf decide which. AddComment stays outside Loaded, so a comment can still be
 * written when the earlier ones are refused, a case in which nothing is drawn in their place.
 */
const CommunityWallDetails = ({ post, wall }: { post: WallPost; wall: Wall }) => (
  <ScrollView>
    {hasPicture(post) && <Picture address={post.attachments} />}
    <View style={styles.page}>
      <Headline post={post} />
      {isEvent(post) && isToCome(post) && (
        <Replies given={wall.replyTo(post)} onPress={(code) => void wall.reply(post, code)} />
      )}
      <CustomText look="headH6" role="heading" style={styles.heading}>
        About
      </CustomText>
      <HtmlText html={post.description} />
      {hasPdf(post) && (
        <Touch onPress={() => void openLink(post.attachments)} style={[looks.row, styles.box]}>
          <FileText size={24} color="#EB8076" />
          <CustomText look="headH6">Attachment</CustomText>
        </Touch>
      )}
      {takesComments(post) && (
        <>
          <Loaded load={wall.reactions} waiting={<Loader height={60} />} refused={<></>}>
            {() =>
              wall.commentsOn(post).map(({ user_name, comment }, i) => (
                <CustomText key={i} style={[looks.text, styles.box]}>
                  <CustomText style={getAppFont('Bold')}>{user_name}</CustomText> {comment}
                </CustomText>
              ))
            }
          </Loaded>
          <AddComment send={(comment) => wall.comment(post, comment)} />
        </>
      )}
    </View>
  </ScrollView>
)

/**
 * Shared by entering and exiting, so the picture leaves the way it came.
 */
const drop = { by: 'top', duration: 250 } as const

/** A tap shows it whole, over everything. */
function Picture({ address }: { address: string }) {
  const [isLarge, setIsLarge] = useState(false)
  // Reached in three ways: going back, a tap on the ground, and a tap on the picture, whose Touch
  // fills the panel.
  const close = () => setIsLarge(false)
  return (
    <>
      <Touch onPress={() => setIsLarge(true)} dim={0.85} accessibilityLabel="Show the whole picture">
        <Photo address={address} style={styles.picture} />
      </Touch>
      {isLarge && (
        <Layer onBack={close}>
          <Panel
            entering={drop}
            exiting={drop}
            onGround={close}
            label="Picture"
            groundStyle={styles.dark}
            placing={null}
            style={looks.rest}
          >
            <Touch onPress={close} dim={1} accessibilityLabel="Close" style={looks.rest}>
              <Photo whole address={address} style={looks.rest} />
            </Touch>
          </Panel>
        </Layer>
      )}
    </>
  )
}

/**
 * The box style serves the attachment and the comments alike; its hidden overflow keeps the
 * background inside the rounded corners.
 */
const styles = StyleSheet.create({
  page: { padding: 20, gap: 12 },
  picture: { height: 250 },
  heading: { marginTop: 6, ...getAppFont('Bold') },
  box: { padding: 12, borderRadius: 12, overflow: 'hidden', backgroundColor: theme.colors.lightGray1 },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.92)' },
})
