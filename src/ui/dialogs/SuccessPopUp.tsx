/*
 * Shows the result of an action as a notice, either with a cross to close it or with a Yes and No
 * pair. The caller controls it through `isVisible`.
 */
import { DialogLayer } from './DialogLayer'
import { Notice } from './Notice'

interface SuccessPopUpProps {
  isVisible: boolean
  closeModal: () => void
  /** "info", "error" or "warning"; anything else is a success. */
  icon?: string
  SuccessTitle?: string
  SuccessMessage?: string
  /** Asks "Yes" or "No". */
  showButton?: boolean
  /**
   * Neither answer closes the dialog; the handler must. Left out, its button does nothing. A press
   * beside the box still runs `closeModal`.
   */
  onSuccess?: () => void
  onFailure?: () => void
}

export const SuccessPopUp = ({
  isVisible,
  closeModal,
  icon,
  SuccessTitle,
  SuccessMessage,
  showButton,
  onSuccess = () => undefined,
  onFailure = () => undefined,
}: SuccessPopUpProps) => (
  <DialogLayer isVisible={isVisible} closeModal={closeModal} label={SuccessTitle || SuccessMessage}>
    <Notice
      icon={icon}
      title={SuccessTitle}
      message={SuccessMessage}
      onClose={closeModal}
      buttons={
        showButton
          ? [
              ['Yes', onSuccess],
              ['No', onFailure],
            ]
          : []
      }
    />
  </DialogLayer>
)
