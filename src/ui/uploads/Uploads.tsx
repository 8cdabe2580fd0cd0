import { useImperativeHandle, useState, type Ref } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import Camera from 'lucide-react-native/icons/camera'
import FileText from 'lucide-react-native/icons/file-text'
import X from 'lucide-react-native/icons/x'
import { pickFile, type FileSource } from '@/platform/pickFile'
import { UPLOAD_FILE_SIZE, UPLOAD_IMAGE_ASPECT_RATIO, UPLOAD_IMAGE_QUALITY } from '@/core/config'
import { theme } from '@/core/theme'
import { KeldButton } from '../buttons/KeldButton'
import { CustomText } from '../CustomText'
import { showAlert } from '../dialogs/showAlert'
import { Touch } from '../Touch'
import { ChoiceSheet } from './ChoiceSheet'
import type { UploadItem } from './UploadItem'

/** What both upload fields let a form choose. */
export interface UploadOptions {
  /** `focus()` opens the choice of sources. */
  ref?: Ref<{ focus(): void }>
  /** With several files: "Upload" is offered while there are fewer than these. */
  multipleLimit?: number
  /** False takes photos only. */
  fileManager?: boolean
  buttonTitle?: string
  /** A small round camera in the lower right corner of the view around it, and no previews. */
  iconButton?: boolean
  asterisk?: boolean
  /** Told where an accepted file lies, before it is read. */
  ImageTpe?: (uri: string) => void
  testID?: string
}

interface UploadsProps extends UploadOptions {
  items: readonly UploadItem[]
  onChange: (items: UploadItem[]) => void
  multiple: boolean
  /** Of documents: the most bytes, and how a refusal calls them. */
  fileLimit?: Limit
}

type Limit = readonly [bytes: number, words: string]
export const documentLimit = (bytes = 0): Limit => {
  const limit = bytes || UPLOAD_FILE_SIZE
  return [limit, `${limit / 1_000_000} MB`]
}
const photoLimit: Limit = [UPLOAD_FILE_SIZE, `${UPLOAD_FILE_SIZE / 1_000_000}MB`]
const photo = { quality: UPLOAD_IMAGE_QUALITY, aspect: UPLOAD_IMAGE_ASPECT_RATIO }

const refusals = {
  refused: {
    title: 'Please Allow Permissions',
    message: 'Please allow all requested permissions to continue',
  },
  blocked: { title: 'please grant permission in setting and Try' },
}

/** Photos and documents for a form: where they come from, how large they may be, what is there already. */
export function Uploads({
  ref,
  items,
  onChange,
  multiple,
  multipleLimit = 0,
  fileLimit = photoLimit,
  fileManager = true,
  buttonTitle = 'Upload Images',
  iconButton,
  asterisk,
  ImageTpe,
  testID,
}: UploadsProps) {
  const [isChoosing, setIsChoosing] = useState(false)
  const open = () => setIsChoosing(true)
  useImperativeHandle(ref, () => ({ focus: open }))

  const take = async (source: FileSource): Promise<UploadItem | undefined> => {
    const file = await pickFile(source, photo)
    if (!file) return
    if (typeof file === 'string') return void showAlert(refusals[file])
    const [bytes, words] = source === 'pdf' ? fileLimit : photoLimit
    if (file.size > bytes) {
      const message = `Please select file which is lesser than or equal to ${words}`
      return void showAlert({ title: 'File size is exceeding limit', message })
    }
    ImageTpe?.(file.uri)
    const img = await file.read()
    return source === 'pdf'
      ? { img, typeOfImg: 'pdf', imageName: file.name }
      : { img, typeOfImg: file.extension }
  }
  const add = async (source: FileSource) => {
    const item = await take(source).catch(
      () => void showAlert({ title: 'This file cannot be read', message: 'Please choose another one.' }),
    )
    if (!item) return
    setIsChoosing(false)
    onChange(multiple ? [...items, item] : [item])
  }

  return (
    <>
      {iconButton ? (
        <Touch
          onPress={open}
          testID={testID}
          accessibilityLabel={buttonTitle}
          hitSlop={10}
          style={styles.round}
        >
          <Camera size={16} color={theme.colors.black} />
        </Touch>
      ) : items.length === 0 ? (
        <KeldButton
          title={buttonTitle}
          onPress={open}
          asterisk={asterisk}
          parentStyle={styles.button}
          parentText={styles.buttonText}
          testID={testID}
        />
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {items.map((item, i) => (
            <Preview
              key={i}
              item={item}
              name={item.imageName ?? `Photo ${i + 1}`}
              onDelete={() => onChange(items.filter((_, other) => other !== i))}
            />
          ))}
          {multiple && items.length < multipleLimit && (
            <Touch onPress={open} style={[styles.tile, styles.more]}>
              <Camera size={30} color={theme.colors.metalicGold} strokeWidth={1.5} />
              <CustomText look="body2">Upload</CustomText>
            </Touch>
          )}
        </ScrollView>
      )}
      <ChoiceSheet
        open={isChoosing}
        onClose={() => setIsChoosing(false)}
        onChoose={add}
        files={fileManager}
        testID={testID}
      />
    </>
  )
}

interface PreviewProps {
  item: UploadItem
  name: string
  onDelete: () => void
}

const Preview = ({ item: { img, typeOfImg, imageName }, name, onDelete }: PreviewProps) => (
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

const centered = { alignItems: 'center', justifyContent: 'center' } as const
const circle = {
  ...centered,
  position: 'absolute',
  borderRadius: 15,
  backgroundColor: theme.colors.white,
} as const
const inviting = {
  borderWidth: 1,
  borderStyle: 'dashed',
  borderColor: theme.colors.metalicGold,
  backgroundColor: theme.colors.backgroundColor,
} as const

const styles = StyleSheet.create({
  button: { ...inviting, minHeight: 50 },
  buttonText: { color: theme.colors.metalicGold },
  round: { ...circle, ...theme.cardShadow, width: 30, height: 30, right: 0, bottom: 0 },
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
