/*
 * Shows the linking question as a dialog and reports the answer through callbacks. It holds no
 * state: the login screen decides what is visible and what follows a yes or a no. The title and
 * the note are exported because that screen repeats them on its linking form.
 */
import { StyleSheet, View } from 'react-native'
import { getAppFont } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { DialogButton } from '@/ui/dialogs/DialogButton'
import { DialogLayer } from '@/ui/dialogs/DialogLayer'

interface UaepasspopUpProps {
  isVisible: boolean
  onYesPress: () => void
  onNoPress: () => void
  /**
   * Closing is not an answer. The login screen then only hides the dialog, so a person who was
   * already linking stays on the linking form.
   */
  closeModal: () => void
}

/**
 * Serves as the dialog's label as well as its visible heading.
 */
export const linkingTitle = 'UAE PASS-Morlen Profile Linking'
export const linkingNote =
  "This is a one time process, your future login's through UAE PASS will be seamless."

/**
 * For single words inside a sentence, hence only a plain string as its child.
 */
const Bold = ({ children }: { children: string }) => (
  <CustomText style={getAppFont('Bold')}>{children}</CustomText>
)

/** Asks somebody whom UAE PASS knows, and the app does not, whether they have an account to link. */
export const UaepasspopUp = ({ isVisible, onYesPress, onNoPress, closeModal }: UaepasspopUpProps) => (
  <DialogLayer isVisible={isVisible} closeModal={closeModal} label={linkingTitle}>
    <CustomText look="headH5" role="heading" style={[styles.middle, getAppFont('Bold')]}>
      {linkingTitle}
    </CustomText>
    <CustomText look="headH6" style={styles.middle}>
      Do you have an online account with Morlen ?
    </CustomText>
    <View style={styles.answers}>
      <DialogButton title="Yes*" active onPress={onYesPress} parentStyle={styles.answer} />
      <DialogButton title="No**" onPress={onNoPress} parentStyle={styles.answer} />
    </View>
    <CustomText look="body2" style={styles.note}>
      * Your UAE PASS Acount will be linked to your existing <Bold>Morlen</Bold> Profile
    </CustomText>
    <CustomText look="body2" style={styles.note}>
      ** Your <Bold>Morlen</Bold> Profile will be established based on UAE PASS account
    </CustomText>
    <CustomText look="body2" style={styles.note}>
      <Bold>Note:</Bold>
      {`  ${linkingNote}`}
    </CustomText>
  </DialogLayer>
)

/**
 * Both answers have `flex: 1`, so they share the row equally whatever their titles.
 */
const styles = StyleSheet.create({
  middle: { textAlign: 'center', lineHeight: 24 },
  answers: { flexDirection: 'row', gap: 12, alignSelf: 'stretch', marginVertical: 4 },
  answer: { flex: 1 },
  note: { alignSelf: 'stretch', lineHeight: 18 },
})
