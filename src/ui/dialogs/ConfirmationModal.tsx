/*
 * Asks a question in a dialog and offers one to three buttons, each tied to its own handler. The
 * buttons only run their handlers and do not close the dialog, so a handler has to see to that
 * itself.
 */
import { CustomText } from '../CustomText'
import { DialogButton } from './DialogButton'
import { DialogLayer } from './DialogLayer'

interface ConfirmationModalProps {
  isVisible: boolean
  closeModal?: () => void
  modalTitle: string
  /**
   * The exact text "Existing User" brings in the second button; with another value, or none,
   * `buttonTitle2` and `onNoTapped` have no effect.
   */
  modalType?: string | null
  buttonTitle1?: string
  onYesTapped?: () => void
  buttonTitle2?: string
  onNoTapped?: () => void
  buttonTitle3?: string
  ontryAgain?: () => void
}

/** A question with up to three answers, one under the other. */
export function ConfirmationModal({
  isVisible,
  closeModal,
  modalTitle,
  modalType,
  buttonTitle1 = '',
  onYesTapped,
  buttonTitle2 = '',
  onNoTapped,
  buttonTitle3 = '',
  ontryAgain,
}: ConfirmationModalProps) {
  // The first answer is offered even without a title, the third only with one. Filtering keeps the
  // order, so first and third alone stand directly under each other.
  const answers = [
    { title: buttonTitle1, onPress: onYesTapped, isOffered: true },
    { title: buttonTitle2, onPress: onNoTapped, isOffered: modalType === 'Existing User' },
    { title: buttonTitle3, onPress: ontryAgain, isOffered: Boolean(buttonTitle3) },
  ].filter(({ isOffered }) => isOffered)
  return (
    <DialogLayer isVisible={isVisible} closeModal={closeModal} label={modalTitle}>
      <CustomText
        look="headH5"
        role="heading"
        style={{ textAlign: 'center', lineHeight: 25, marginBottom: 4 }}
      >
        {modalTitle}
      </CustomText>
      {answers.map(({ title, onPress }, i) => (
        <DialogButton key={i} title={title} onPress={onPress} active />
      ))}
    </DialogLayer>
  )
}
