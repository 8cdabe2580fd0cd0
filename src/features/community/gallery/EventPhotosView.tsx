/*
 * Shows the entries of an event's album one at a time, films with a player and pictures whole,
 * with a button that opens the address of the one on display. Its items come from the store and
 * not from a request, and the shared Viewer does the paging.
 */
import { StyleSheet, View } from 'react-native'
import Download from 'lucide-react-native/icons/download'
import { read } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { openLink } from '@/ui/openLink'
import { IconButton } from '../IconButton'
import { looks } from '../looks'
import { Photo } from '../Photo'
import { EventGalleryFolder } from './albums'
import { Film } from './Film'
import { Viewer } from './Viewer'

/** Pages through the album that lies below. */
export default function EventPhotosView() {
  // This is the raw answer. It must be read with the same reader as the list below, or the index
  // that was handed over would point at another entry.
  const folder = useAppState(({ lifestyle }) => lifestyle.getEventsFolder)
  // `isShown` is true for the current page alone. Passing it on pauses a film once its page is
  // turned, which being on top of the other screens would not do.
  return (
    <Viewer
      items={read(EventGalleryFolder, folder)}
      page={({ is_video, gallery_url }, isShown) =>
        is_video ? (
          <View style={styles.film}>
            <Film address={gallery_url} isShown={isShown} />
          </View>
        ) : (
          <Photo whole address={gallery_url} style={looks.rest} />
        )
      }
      action={({ gallery_url }) => (
        <IconButton Icon={Download} name="Download" onPress={() => void openLink(gallery_url)} />
      )}
    />
  )
}

// The film's own controls stay clear of the dots.
const styles = StyleSheet.create({ film: { flex: 1, marginVertical: 80 } })
