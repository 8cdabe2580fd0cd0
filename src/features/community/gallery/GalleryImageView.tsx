import Share2 from 'lucide-react-native/icons/share-2'
import { read, within } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { fetchPicture } from '@/platform/fetchPicture'
import { showResult } from '@/ui/dialogs/showResult'
import { covered } from '@/ui/hooks/useSubmit'
import { IconButton } from '../IconButton'
import { CommunityImages } from '../info'
import { looks } from '../looks'
import { Photo } from '../Photo'
import { Viewer } from './Viewer'

const Pictures = within('community_images', CommunityImages)

/** The screen stays covered for no longer than this, in milliseconds. */
const patience = 30_000

async function share(address: string) {
  try {
    const picture = await covered(fetchPicture(address, AbortSignal.timeout(patience)))
    await picture.share()
  } catch {
    await showResult({
      icon: 'error',
      title: 'Error',
      message: 'The picture could not be shared. Please try again.',
    })
  }
}

/** The pictures of the community whose home lies below. */
export default function GalleryImageView() {
  const info = useAppState(({ communityContainer }) => communityContainer.communityInfo)
  return (
    <Viewer
      items={read(Pictures, info)}
      page={({ image }) => <Photo whole address={image} style={looks.rest} />}
      action={({ image }) =>
        image ? <IconButton Icon={Share2} name="Share" onPress={() => void share(image)} /> : null
      }
    />
  )
}
