/*
 * Shows a dialog with a single button that leads to the store. It keeps no state: the parent
 * decides through isVisible whether it is open and has to change that itself when either callback
 * is called.
 */
import { StyleSheet } from 'react-native'
import { CustomText } from '@/ui/CustomText'
import { DialogButton } from '@/ui/dialogs/DialogButton'
import { DialogLayer } from '@/ui/dialogs/DialogLayer'

interface UpdateModalProps {
  isVisible: boolean
  onUpdateClick: () => void
  /**
   * Handed to DialogLayer for closing without updating; the Update button does not call it.
   */
  closeModal: () => void
}

/**
 * Serves both as the visible heading and as the label of the dialog layer.
 */
const title = 'Update Available!'

/** Asks the user to fetch the app anew from its store. */
export const UpdateModal = ({ isVisible, onUpdateClick, closeModal }: UpdateModalProps) => (
  <DialogLayer isVisible={isVisible} closeModal={closeModal} label={title} style={styles.box}>
    <CustomText look="headH4" role="heading">
      {title}
    </CustomText>
    <CustomText look="headH6" style={styles.text}>
      New version of App is Available, Please upgrade for Best Experience
    </CustomText>
    <DialogButton title="Update" active onPress={onUpdateClick} />
  </DialogLayer>
)

const styles = StyleSheet.create({
  box: { minHeight: 290, justifyContent: 'space-evenly' },
  text: { textAlign: 'center', lineHeight: 22 },
})
