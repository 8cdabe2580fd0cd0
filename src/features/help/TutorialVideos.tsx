/*
 * Lists the tutorial films and opens the player for the one that is pressed. A fresh answer from
 * the server comes first; where it is missing or empty, the list that the store held when the page
 * was opened takes its place. Both are read through the same shape before they are drawn. The
 * loader stands in for the list while a request is running, even if earlier films are known.
 */
import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import Play from 'lucide-react-native/icons/play'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { read, record, rows, text, type Read } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { getTutorialsList } from '@/server/actions/home'
import { isOffline } from '@/server/request'
import { Card } from '@/ui/cards/Card'
import { NoData } from '@/ui/cards/NoData'
import { CustomText } from '@/ui/CustomText'
import { useLoad } from '@/ui/hooks/useLoad'
import { Loader } from '@/ui/Loader'
import { go } from '@/ui/navigation/go'
import { TopBar } from '@/ui/TopBar'
import { Touch } from '@/ui/Touch'
import { TryAgain } from '@/ui/TryAgain'

/**
 * This shape does the reading at run time, and the type of the same name is derived from it, so a
 * field added here reaches both.
 */
const Tutorial = record({ title: text, thumbnail: text, video: text })
type Tutorial = Read<typeof Tutorial>
const Tutorials = rows(Tutorial)

/** Short films that show how the app is used. */
export default function TutorialVideos() {
  const { bottom } = useSafeAreaInsets()
  // `reply` only serves to recognise being offline. With nothing to show, that case offers a
  // retry, while a refusal, an error of the server or an empty list says "No Tutorial Videos".
  const { data, reply, loading, reload } = useLoad(getTutorialsList, undefined, Tutorials)
  // Without new ones, those of the last visit are still worth watching.
  const [earlier] = useState(
    useAppState(({ tutorialsListData }): unknown => tutorialsListData.tutorialsListing),
  )
  // The length is tested because an empty array is truthy and would otherwise hide the earlier
  // films. `earlier` keeps its value from the first render, so a later change in the store does
  // not alter it.
  const tutorials = data?.length ? data : read(Tutorials, earlier)

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <TopBar title="Tutorial Videos" />
      {loading ? (
        <Loader />
      ) : (
        <FlatList
          data={tutorials}
          keyExtractor={({ video }, i) => `${i} ${video}`}
          renderItem={({ item }) => <TutorialCard {...item} />}
          contentContainerStyle={styles.list}
          ListEmptyComponent={
            isOffline(reply) ? <TryAgain onPress={reload} /> : <NoData message="No Tutorial Videos" />
          }
        />
      )}
    </View>
  )
}

/**
 * The order of the layers matters: the placeholder lies at the bottom and shows until a thumbnail
 * has loaded over it, or for good if there is none. The play sign is drawn last and so stays on
 * top.
 */
const TutorialCard = ({ title, thumbnail, video }: Tutorial) => (
  <Card>
    <Touch
      onPress={() => go('TutorialVideosPlayer', { _videourl: video })}
      accessibilityLabel={`Play ${title}`}
      dim={0.85}
      style={styles.picture}
    >
      <Image
        source={require('../../../assets/placeholder-community.jpg')}
        style={StyleSheet.absoluteFill}
        contentFit="cover"
      />
      {thumbnail ? (
        <Image source={{ uri: thumbnail }} style={StyleSheet.absoluteFill} contentFit="cover" />
      ) : null}
      <View style={styles.play}>
        <Play size={24} color={theme.colors.gray} fill={theme.colors.gray} />
      </View>
    </Touch>
    <CustomText look="headH5" style={styles.title}>
      {title}
    </CustomText>
  </Card>
)

/**
 * `flexGrow` lets the content fill the list even when it is empty, and `overflow` clips both
 * pictures to the rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.lightGray1 },
  list: { flexGrow: 1, padding: 16, gap: 14 },
  picture: {
    height: 200,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  play: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  title: { padding: 16, ...getAppFont('Bold') },
})
