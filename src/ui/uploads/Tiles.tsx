/*
 * Shows a form's uploads as a row of square tiles that scrolls sideways, with an optional last
 * tile for adding another. It keeps no list of its own: a cross reports the position of its tile,
 * and the row changes when the owner passes new `items`. An item without a name is called by its
 * place, so the third is 'Photo 3', and becomes 'Photo 2' once an earlier one is gone.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import Camera from 'lucide-react-native/icons/camera'
import FileText from 'lucide-react-native/icons/file-text'
import X from 'lucide-react-native/icons/x'
import { theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { sideways } from '../sideways'
import { Touch } from '../Touch'
import type { UploadItem } from './UploadItem'

interface TilesProps {
  items: readonly UploadItem[]
  /**
   * The position counts from 0 in `items` as currently passed, so it must be applied to that same
   * list.
   */
  onDelete: (position: number) => void
  /** Offers another tile to fill. */
  onMore?: () => void
}

/** The photos and documents of a form, each with a cross to take it away. */
export const Tiles = ({ items, onDelete, onMore }: TilesProps) => (
  <ScrollView {...sideways} contentContainerStyle={styles.row}>
    {items.map((item, i) => (
      <Tile key={i} item={item} name={item.imageName ?? `Photo ${i + 1}`} onDelete={() => onDelete(i)} />
    ))}
    {onMore && (
      <Touch onPress={onMore} style={[styles.tile, styles.more]}>
        <Camera size={30} color={theme.colors.metalicGold} strokeWidth={1.5} />
        <CustomText look="body2">Upload</CustomText>
      </Touch>
    )}
  </ScrollView>
)

interface TileProps {
  item: UploadItem
  /**
   * Spoken by screen readers, and used in the label of the cross. The caption under a document
   * shows `imageName` instead, so a document without one has just its icon.
   */
  name: string
  onDelete: () => void
}

/**
 * `typeOfImg` decides how `img` is read. 'pdf' draws an icon and leaves `img` unused, 'url' takes
 * it as an address, and anything else takes it as bare base64: 'abc' becomes
 * 'data:image/png;base64,abc', so `img` must not carry that prefix already.
 */
const Tile = ({ item: { img, typeOfImg, imageName }, name, onDelete }: TileProps) => (
  <View>
    {typeOfImg === 'pdf' ? (
      <View style={[styles.tile, styles.document]} accessible accessibilityLabel={name}>
        <FileText size={38} color={theme.colors.metalicGold} strokeWidth={1.25} />
        {imageName && (
          <CustomText look="caption" numberOfLines={1} ellipsizeMode="middle">
            {imageName}
          </CustomText>
        )}
      </View>
    ) : (
      <Image
        source={{ uri: typeOfImg === 'url' ? img : `data:image/png;base64,${img}` }}
        alt={name}
        style={styles.tile}
      />
    )}
    <Touch onPress={onDelete} accessibilityLabel={`Delete ${name}`} hitSlop={8} style={styles.delete}>
      <X size={14} color={theme.colors.black} strokeWidth={2.5} />
    </Touch>
  </View>
)

/**
 * Has to stand above `circle` and `styles`, which spread it while the module loads. `as const`
 * keeps the words literal, as the style types require.
 */
const centered = { alignItems: 'center', justifyContent: 'center' } as const

/** A small round button over a corner. */
export const circle = {
  ...centered,
  position: 'absolute',
  borderRadius: 15,
  backgroundColor: theme.colors.white,
} as const

/** A place that waits for a file. */
export const inviting = {
  borderWidth: 1,
  borderStyle: 'dashed',
  borderColor: theme.colors.metalicGold,
  backgroundColor: theme.colors.backgroundColor,
} as const

/**
 * The cross sticks out 9 points beyond its tile, which the padding of 10 and the gap of 14 leave
 * room for; without the padding the scroll view could cut it off. Its radius of 15 is more than
 * half of 26, so it is fully round, and with `hitSlop` it takes presses over 42 points.
 */
const styles = StyleSheet.create({
  // Room for the buttons that stand over the corners.
  row: { gap: 14, paddingTop: 10, paddingRight: 10 },
  tile: { width: 100, height: 100, borderRadius: 14, backgroundColor: theme.colors.backgroundColor },
  document: { ...centered, gap: 6, paddingHorizontal: 8 },
  more: { ...centered, ...inviting, gap: 6 },
  delete: {
    ...circle,
    width: 26,
    height: 26,
    top: -9,
    right: -9,
    borderWidth: 1,
    borderColor: theme.colors.borderColor,
  },
})
