/*
 * Shows a consent statement with one button to agree. It keeps no state: the parent decides when
 * it is visible, and agreeing only calls `onSubmitTapped`, so closing the dialog afterwards is the
 * parent's part as well.
 */
import { CustomText } from '@/ui/CustomText'
import { DialogButton } from '@/ui/dialogs/DialogButton'
import { DialogLayer } from '@/ui/dialogs/DialogLayer'

interface ConsentPopUpProps {
  isVisible: boolean
  closeModal: () => void
  onSubmitTapped: () => void
}

export const ConsentPopUp = ({ isVisible, closeModal, onSubmitTapped }: ConsentPopUpProps) => (
  <DialogLayer isVisible={isVisible} closeModal={closeModal} label="Consent Statement">
    <CustomText look="headH5" role="heading">
      Consent Statement
    </CustomText>
    <CustomText look="body" style={{ lineHeight: 21 }}>
      I agree to personal data being stored and use to recieve information and promotion offers from Morlen.
    </CustomText>
    <DialogButton title="I AGREE" active onPress={onSubmitTapped} />
  </DialogLayer>
)
