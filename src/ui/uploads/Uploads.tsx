import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react'
import { StyleSheet } from 'react-native'
import Camera from 'lucide-react-native/icons/camera'
import type { FileSource } from '@/platform/pickFile'
import { getAppFont, theme } from '@/core/theme'
import { KeldButton } from '../buttons/KeldButton'
import { Touch } from '../Touch'
import { ChoiceSheet } from './ChoiceSheet'
import { photoLimit, takeFile, type Limit } from './takeFile'
import { circle, inviting, Tiles } from './Tiles'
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
  /** Of documents. */
  fileLimit?: Limit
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

  // A file may take long to read, and the form may hold more by then.
  const latest = useRef({ items, onChange })
  useEffect(() => {
    latest.current = { items, onChange }
  })

  const add = async (source: FileSource) => {
    const item = await takeFile(source, { fileLimit, onAccept: ImageTpe })
    if (!item) return
    setIsChoosing(false)
    latest.current.onChange(multiple ? [...latest.current.items, item] : [item])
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
        <Tiles
          items={items}
          onDelete={(i) => onChange(items.filter((_, other) => other !== i))}
          onMore={multiple && items.length < multipleLimit ? open : undefined}
        />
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

const styles = StyleSheet.create({
  button: { ...inviting, minHeight: 50 },
  buttonText: {
    fontSize: 14,
    letterSpacing: 0.3,
    textTransform: 'uppercase',
    color: theme.colors.metalicGold,
    ...getAppFont('SemiBold'),
  },
  round: { ...circle, ...theme.cardShadow, width: 30, height: 30, right: 0, bottom: 0 },
})
