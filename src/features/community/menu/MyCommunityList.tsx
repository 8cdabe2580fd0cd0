/*
 * Shows the user's communities as a scrolling deck of overlapping cards. The records come from the
 * master data in the session state, and a tap on a card opens the CommunityGrid screen with both
 * the id and the whole record. The overlap is plain layout: every card but the first gets a
 * negative top margin worked out from the card height and the strip left in view, so those two
 * constants and the styles have to change together.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { LinearGradient } from 'expo-linear-gradient'
import { getResizedImage } from '@/core/getResizedImage'
import type { CommunityRecord } from '@/core/records'
import { read, text } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { stripHtmlTags } from '@/core/stripHtmlTags'
import { theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { NoData } from '@/ui/cards/NoData'
import { CustomText } from '@/ui/CustomText'
import { go } from '@/ui/navigation/go'
import { TopBar } from '@/ui/TopBar'
import { looks } from '../looks'
import { Photo } from '../Photo'

/**
 * Sets the picture's height and, less the strip, the overlap: 112 - 450 = -338, so each later card
 * starts 112 below the top of the one before.
 */
const cardHeight = 450
/** How much of a card the next one leaves uncovered. */
const strip = 112
/** Under the white words. A warm shade, since black turns a bright sky to mud. */
const dusk = ['rgba(92, 32, 8, 0.88)', 'rgba(110, 42, 10, 0.66)', 'rgba(110, 42, 10, 0)'] as const

/** The user's communities as a deck, each card over the one before. */
export default function MyCommunityList() {
  // The default covers only an undefined list; a missing list and an empty one both end in the
  // NoData message.
  const { communities = [] } = useAppState(({ sessions }) => sessions.masterData)
  return (
    <View style={looks.screen}>
      <TopBar title="My Community" onBack={null} />
      {communities.length ? (
        <ScrollView contentContainerStyle={styles.deck}>
          {communities.map((community, i) => (
            <View key={community.id_community} style={i > 0 && styles.over}>
              <CommunityCard community={community} />
            </View>
          ))}
        </ScrollView>
      ) : (
        <NoData message="Your community will be here once you have moved in." />
      )}
    </View>
  )
}

/**
 * The words stand at the top of the picture because that is the part the next card leaves
 * uncovered.
 */
const CommunityCard = ({ community }: { community: CommunityRecord }) => (
  <Card
    onPress={() => go('CommunityGrid', { id: community.id_community, item: community })}
    viewStyle={styles.card}
  >
    <Photo address={getResizedImage(community.comm_icon, { width: 1000 })} style={styles.picture}>
      <LinearGradient colors={dusk} locations={[0, 0.4, 1]} style={styles.shade} />
      <View style={styles.words}>
        <CustomText numberOfLines={1} style={looks.coverTitle}>
          {community.reference_number}
        </CustomText>
        <CustomText look="body" numberOfLines={2} style={styles.about}>
          {stripHtmlTags(read(text, community.description))}
        </CustomText>
      </View>
    </Photo>
  </Card>
)

/**
 * The shade is absolute and so takes no room, which lets the words start at the picture's top
 * edge, over the dark end of the gradient.
 */
const styles = StyleSheet.create({
  deck: { padding: 16 },
  over: { marginTop: strip - cardHeight },
  card: {
    borderRadius: 22,
    backgroundColor: 'transparent',
    // A browser takes a shadow whole, from the last style that names any of it.
    shadowColor: '#000',
    shadowRadius: 10,
    shadowOpacity: 0.3,
    shadowOffset: { width: 0, height: -2 },
  },
  picture: { height: cardHeight, borderRadius: 22 },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: 220 },
  words: { padding: 18, gap: 4 },
  about: { color: theme.colors.white, lineHeight: 19 },
})
