/*
 * Pages through the pictures handed over by the gallery and shares the one on display. The list
 * comes with the screen's parameters, so another community loading meanwhile does not change it.
 * Sharing fetches the picture first and reports a failure in a dialog.
 */
import Share2 from 'lucide-react-native/icons/share-2'
import { read, within } from '@/core/shapes'
import { fetchPicture } from '@/platform/fetchPicture'
import { showResult } from '@/ui/dialogs/showResult'
import { covered } from '@/ui/hooks/useSubmit'
import { useParams } from '@/ui/navigation/useParams'
import { IconButton } from '../IconButton'
import { CommunityImages } from '../info'
import { looks } from '../looks'
import { Photo } from '../Photo'
import { Viewer } from './Viewer'

/**
 * Takes the list out of the `images` parameter. The same parameters also carry the `index` that
 * Viewer reads for itself.
 */
const Pictures = within('images', CommunityImages)

/** The screen stays covered for no longer than this, in milliseconds. */
const patience = 30_000

async function share(address: string) {
  try {
    // The cover is put round the fetch alone, not round the sharing that follows. When the time is
    // up the signal aborts the fetch, and that ends in the catch below.
    const picture = await covered(fetchPicture(address, AbortSignal.timeout(patience)))
    await picture.share()
  } catch {
    // Reached by a failed fetch and a failed share alike. Catching here matters because the button
    // does not wait for the result.
    await showResult({
      icon: 'error',
      title: 'Error',
      message: 'The picture could not be shared. Please try again.',
    })
  }
}

/** The pictures of the gallery that it was opened from. */
export default function GalleryImageView() {
  return (
    <Viewer
      items={read(Pictures, useParams())}
      page={({ image }) => <Photo whole address={image} style={looks.rest} />}
      action={({ image }) =>
        image ? <IconButton Icon={Share2} name="Share" onPress={() => void share(image)} /> : null
      }
    />
  )
}
