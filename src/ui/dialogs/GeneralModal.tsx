/*
 * Shows a heading, some paragraphs, a main button and an optional cancel button in a dialog. The
 * main button runs only `navigateTo`, so the caller must hide the dialog there if it should go
 * away.
 */
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { DialogButton } from './DialogButton'
import { DialogLayer } from './DialogLayer'

interface GeneralModalProps {
  isVisible: boolean
  closeModal?: () => void
  headerText?: string
  /** One or two paragraphs, parted by "</br>". */
  detailText?: string
  /**
   * Drawn as the last paragraph, after at most two from `detailText`; a third part of that text is
   * dropped. It is added after the cut, so it does not count towards the two.
   */
  extraText?: string
  buttonText: string
  navigateTo: () => void
  /**
   * Its button runs `closeModal`, so the two belong together. Empty or missing, there is no
   * button.
   */
  cancelText?: string
}

/** A titled message with a way on and, if it has one, a way out. */
export const GeneralModal = ({
  isVisible,
  closeModal,
  headerText,
  detailText = '',
  extraText,
  buttonText,
  navigateTo,
  cancelText,
}: GeneralModalProps) => (
  <DialogLayer isVisible={isVisible} closeModal={closeModal} label={headerText}>
    <CustomText look="headH5" role="heading" style={{ textAlign: 'center', ...getAppFont('Bold') }}>
      {headerText}
    </CustomText>
    {[...detailText.split('</br>').slice(0, 2), ...(extraText ? [extraText] : [])].map((paragraph, i) => (
      <CustomText key={i} look="body" style={{ textAlign: 'center', lineHeight: 21 }}>
        {paragraph}
      </CustomText>
    ))}
    <DialogButton title={buttonText} active onPress={navigateTo} />
    {cancelText ? (
      <DialogButton
        title={cancelText}
        onPress={closeModal}
        parentStyle={{ borderColor: theme.colors.primary }}
      />
    ) : null}
  </DialogLayer>
)
