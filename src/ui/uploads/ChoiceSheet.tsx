/*
 * Offers the sources a file can come from, in a see-through Modal with Cancel in a box of its own.
 * A press on a row starts `onChoose` and locks the rows until its promise resolves, with a spinner
 * in the chosen row. Cancel, a swipe down, the ground and the back action all go to `onClose`, and
 * the lock does not hold them up. Choosing does not close the sheet by itself; that is up to the
 * owner.
 */
import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import Camera from 'lucide-react-native/icons/camera'
import FileText from 'lucide-react-native/icons/file-text'
import Images from 'lucide-react-native/icons/images'
import type { FileSource } from '@/platform/pickFile'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Modal } from '../sheets/Modal'
import { swipeDown } from '../sheets/swipeDown'
import { Touch } from '../Touch'

/**
 * The order here is the order on the screen. The dividing lines are counted after 'pdf' has been
 * filtered out, so the first row shown has none above it.
 */
const sources = [
  ['camera', 'Take a Photo', Camera],
  ['gallery', 'Choose from Gallery', Images],
  ['pdf', 'Upload a File', FileText],
] as const

interface ChoicesProps {
  onClose: () => void
  /** Settles when the picker has closed. */
  onChoose: (source: FileSource) => Promise<void>
  /** Whether documents may be chosen too. */
  files: boolean
  /**
   * A prefix for the ids of the buttons: 'photo' gives 'photoTake a Photo' and 'photoCancel'.
   * Rewording a title therefore changes its id too.
   */
  testID?: string
}

function Choices({ onClose, onChoose, files, testID }: ChoicesProps) {
  // Both the lock and the place of the spinner: undefined means that no picker is running. It goes
  // away with the sheet, since Modal unmounts its body when closed.
  const [chosen, setChosen] = useState<FileSource>()
  const choose = async (source: FileSource) => {
    // A press while a picker is running is dropped, so a second one cannot open over the first.
    if (chosen) return
    setChosen(source)
    // `onChoose` is expected to resolve even when the user picks nothing, because the rows are
    // unlocked only after it does.
    await onChoose(source)
    // Makes the rows usable again when the sheet is still open, for instance after a picker was
    // left without a choice.
    setChosen(undefined)
  }
  // Without a prefix the buttons get no id at all.
  const idOf = (title: string) => testID && testID + title
  return (
    <View style={styles.choices} {...swipeDown(onClose)}>
      <View style={styles.box}>
        {sources
          .filter(([source]) => files || source !== 'pdf')
          .map(([source, title, Icon], i) => (
            <Touch
              key={source}
              onPress={() => choose(source)}
              testID={idOf(title)}
              style={[styles.row, i > 0 && styles.divided]}
            >
              <View style={styles.badge}>
                {chosen === source ? (
                  <ActivityIndicator color={theme.colors.metalicGold} />
                ) : (
                  <Icon size={20} color={theme.colors.metalicGold} />
                )}
              </View>
              <CustomText look="headH6">{title}</CustomText>
            </Touch>
          ))}
      </View>
      <Touch onPress={onClose} testID={idOf('Cancel')} style={[styles.box, styles.cancel]}>
        <CustomText look="headH6" style={getAppFont('SemiBold')}>
          Cancel
        </CustomText>
      </Touch>
    </View>
  )
}

/** Asks where the file comes from. */
export const ChoiceSheet = ({ open, ...choices }: ChoicesProps & { open: boolean }) => (
  <Modal
    showModal={open}
    title="Upload"
    onBgPress={choices.onClose}
    contentViewStyle={styles.clear}
    body={<Choices {...choices} />}
  />
)

/**
 * `clear` overrides the white of the panel, so only the two rounded boxes are seen, with the
 * ground showing between and around them.
 */
const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  choices: { padding: 12, gap: 10 },
  box: { borderRadius: 18, backgroundColor: theme.colors.white, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 64, paddingHorizontal: 16 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: theme.colors.borderColor },
  badge: {
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: theme.colors.backgroundColor,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cancel: { minHeight: 56, alignItems: 'center', justifyContent: 'center' },
})
