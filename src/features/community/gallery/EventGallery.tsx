/*
 * Lists the event albums of the selected communities and opens the pressed one. The ids come from
 * the selection, go out with the request, and the answer is read into rows for the cards.
 */
import { View } from 'react-native'
import { record } from '@/core/shapes'
import { getEventGalleriesAction } from '@/server/actions/community'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSelection } from '@/ui/hooks/useSelection'
import { go } from '@/ui/navigation/go'
import { TopBar } from '@/ui/TopBar'
import { CardList } from '../CardList'
import { wholeRows } from '../info'
import { looks } from '../looks'
import { albumFields } from './albums'
import { EventListCard } from './EventListCard'

/**
 * Each row keeps its record as it came under `whole`. That is what the next screen receives, and
 * it reads the fields from it afresh.
 */
const Albums = wholeRows(record(albumFields))

/** The albums of the chosen communities' events. */
export default function EventGallery() {
  // Covers every community in the selection, not just one, so albums of several can stand in the
  // same list; each card names its community.
  const ids = useSelection().communities.map(({ id_community }) => id_community)
  const load = useLoad(getEventGalleriesAction, ids, Albums)
  return (
    <View style={looks.screen}>
      <TopBar title="Event Gallery" />
      <CardList
        load={load}
        rows={load.data}
        card={(album) => (
          <EventListCard values={album} onPress={() => go('EventPhotos', { item: album.whole })} />
        )}
        none="No Data"
        refusesNone
      />
    </View>
  )
}
