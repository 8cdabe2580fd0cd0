/*
 * Lays out the community's pictures as a grid of three columns and opens the viewer at the one
 * pressed. Numbers are given before the pictures without an address are filtered out, since the
 * viewer receives the unfiltered list. If the first of three has no address, the tiles are
 * "Picture 2" and "Picture 3", and the former opens at index 1.
 */
import { StyleSheet } from 'react-native'
import { getResizedImage } from '@/core/getResizedImage'
import { go } from '@/ui/navigation/go'
import { Touch } from '@/ui/Touch'
import { CardList } from '../CardList'
import type { TabProps } from '../home/TabProps'
import { Photo } from '../Photo'

/** The community's pictures, small. One without an address has no tile, but keeps its number. */
export const GalleryImage = ({ info }: TabProps) => (
  <CardList
    load={info}
    rows={info.data?.community_images.map((one, index) => ({ ...one, index })).filter(({ image }) => image)}
    numColumns={3}
    initialNumToRender={6}
    card={({ id_community_images, image, index }) => (
      <Touch
        onPress={() =>
          go('GalleryImageView', {
            idImage: id_community_images,
            index,
            images: info.data?.community_images,
          })
        }
        accessibilityLabel={`Picture ${index + 1}`}
        dim={0.8}
        style={styles.tile}
      >
        <Photo address={getResizedImage(image, { width: 200 })} style={styles.picture} />
      </Touch>
    )}
    none="No Images"
    contentContainerStyle={styles.grid}
  />
)

/**
 * A tile has a fixed third of the width, so a last row with one picture does not stretch it. The
 * padding of 3 on each tile leaves 6 between neighbours.
 */
const styles = StyleSheet.create({
  grid: { padding: 13, gap: 0 },
  tile: { width: '33.33%', padding: 3 },
  picture: { aspectRatio: 1, borderRadius: 10 },
})
