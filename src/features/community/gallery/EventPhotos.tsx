/*
 * Shows one event's album: its cover card on top, then its pictures and films. The album arrives
 * as a screen parameter, and its id is what the contents are loaded by. Pressing an entry opens
 * the paging viewer at the same position, so the order of the rows matters to both screens.
 */
import { StyleSheet, View } from 'react-native'
import Maximize2 from 'lucide-react-native/icons/maximize-2'
import { read } from '@/core/shapes'
import { theme } from '@/core/theme'
import { getGalleryFoldersAction } from '@/server/actions/community'
import { useLoad } from '@/ui/hooks/useLoad'
import { go } from '@/ui/navigation/go'
import { useParams } from '@/ui/navigation/useParams'
import { TopBar } from '@/ui/TopBar'
import { Touch } from '@/ui/Touch'
import { CardList } from '../CardList'
import { IconButton } from '../IconButton'
import { looks } from '../looks'
import { Photo } from '../Photo'
import { EventGalleryFolder, EventGalleryRecord, type GalleryMediaItem } from './albums'
import { EventListCard } from './EventListCard'
import { Film } from './Film'

/** The pictures and films of one event. */
export default function EventPhotos() {
  // The parameter is of unknown shape, so it goes through the reader before use. Any of its fields
  // may be absent afterwards.
  const album = read(EventGalleryRecord, useParams<{ item: unknown }>().item)
  // An album without an id passes null in place of an id.
  const load = useLoad(getGalleryFoldersAction, album.id_community_gallery ?? null, EventGalleryFolder)
  return (
    <View style={looks.screen}>
      <TopBar title="" />
      <CardList
        load={load}
        head={<EventListCard values={album} />}
        rows={load.data}
        card={(item, index) => <Medium item={item} index={index} />}
        none="No Images"
        refusesNone
      />
    </View>
  )
}

/**
 * The labels count from one while `index` counts from nought: index 0 is "Picture 1" or "Video 1".
 * Pictures and films share one count, so a film in second place is "Video 2".
 */
function Medium({ item, index }: { item: GalleryMediaItem; index: number }) {
  // The viewer starts from `index`, so this must be the position in the unfiltered list. Opening
  // it also covers this screen, and a film playing here is paused by that.
  const open = () => go('EventPhotosView', { idImage: item.id_community_gallery, index })
  // A film takes its own taps, so a button beside its controls leads on.
  return item.is_video ? (
    <View style={[styles.box, styles.dark]}>
      <Film address={item.gallery_url} />
      <IconButton Icon={Maximize2} name={`Video ${index + 1}`} onPress={open} style={styles.larger} />
    </View>
  ) : (
    <Touch onPress={open} dim={0.85} accessibilityLabel={`Picture ${index + 1}`}>
      <Photo address={item.gallery_url} style={styles.box} />
    </Touch>
  )
}

/**
 * Both kinds share the 16 to 9 box, and `overflow` clips them to its round corners. The button is
 * placed against that box, so it stays in the film's corner.
 */
const styles = StyleSheet.create({
  box: { aspectRatio: 16 / 9, borderRadius: 15, overflow: 'hidden' },
  dark: { backgroundColor: theme.colors.black },
  larger: { position: 'absolute', top: 8, right: 8, backgroundColor: theme.colors.white },
})
