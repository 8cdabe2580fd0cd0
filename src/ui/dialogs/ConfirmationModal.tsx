import { KeldButton } from '../buttons/KeldButton'
import { CustomText } from '../CustomText'
import { DialogLayer } from './DialogLayer'

interface ConfirmationModalProps {
  isVisible: boolean
  closeModal?: () => void
  modalTitle: string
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
  ...answers
}: ConfirmationModalProps) {
  const buttons = [
    [answers.buttonTitle1, answers.onYesTapped],
    ...(modalType === 'Existing User' ? [[answers.buttonTitle2, answers.onNoTapped] as const] : []),
    ...(answers.buttonTitle3 ? [[answers.buttonTitle3, answers.ontryAgain] as const] : []),
  ] as const
  return (
    <DialogLayer isVisible={isVisible} closeModal={closeModal} label={modalTitle}>
      <CustomText look="headH5" style={{ textAlign: 'center', lineHeight: 25, marginBottom: 4 }}>
        {modalTitle}
      </CustomText>
      {buttons.map(([title = '', onPress], i) => (
        <KeldButton
          key={i}
          title={title}
          onPress={onPress}
          active
          parentStyle={{ alignSelf: 'stretch', borderRadius: 30 }}
        />
      ))}
    </DialogLayer>
  )
}
