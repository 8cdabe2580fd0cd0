/*
 * Shows the community's description tab from the info that the home has already loaded, without a
 * request of its own. The one `community_info` record is passed to the shared card list as a
 * single row, so that the list deals with the state of the load.
 */
import { StyleSheet, View } from 'react-native'
import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { HtmlText } from '@/ui/HtmlText'
import { CardList } from '../CardList'
import type { CommunityInfo } from '../info'
import { looks } from '../looks'
import { Photo } from '../Photo'
import { firstPictureOf } from './firstPictureOf'
import type { TabProps } from './TabProps'

export const Description = ({ info }: TabProps) => (
  <CardList
    load={info}
    rows={info.data && [info.data.community_info]}
    card={(community) => <About {...community} />}
    contentContainerStyle={styles.page}
  />
)

function About(community: CommunityInfo['community_info']) {
  // The picture comes from `description`, while the text on the page is `mobile_description`.
  // Without an image in the former, the second photo is left out.
  const picture = firstPictureOf(community.description)
  return (
    <View style={styles.about}>
      <Photo address={community.comm_icon} style={styles.picture} />
      <CustomText look="headH4" role="heading">
        {community.reference_number}
      </CustomText>
      <Markup html={community.mobile_description} none="No Description available" />
      {picture && <Photo address={picture} style={styles.picture} />}
      <CustomText role="heading" style={looks.title}>
        Facilities
      </CustomText>
      <Markup html={community.facilities} none="No Data" />
    </View>
  )
}

/**
 * Only an empty string brings up the `none` text. Markup without words, such as `<p></p>`, still
 * counts as content.
 */
const Markup = ({ html, none }: { html: string; none: string }) =>
  html ? <HtmlText html={html} look="description" /> : <CustomText style={looks.quiet}>{none}</CustomText>

const styles = StyleSheet.create({
  page: { padding: 16, backgroundColor: theme.colors.white },
  about: { gap: 14 },
  picture: { height: 200, borderRadius: 15 },
})
