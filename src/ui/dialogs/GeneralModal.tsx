import { getAppFont, theme } from '@/core/theme'
import { KeldButton } from '../buttons/KeldButton'
import { CustomText } from '../CustomText'
import { DialogLayer } from './DialogLayer'

interface GeneralModalProps {
  isVisible: boolean
  closeModal?: () => void
  headerText?: string
  /** One or two paragraphs, parted by "</br>". */
  detailText?: string
  extraText?: string
  buttonText: string
  navigateTo: () => void
  cancelText?: string
}

const button = { alignSelf: 'stretch', borderRadius: 30 } as const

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
    <CustomText look="headH5" style={{ textAlign: 'center', ...getAppFont('Bold') }}>
      {headerText}
    </CustomText>
    {[...detailText.split('</br>').slice(0, 2), ...(extraText ? [extraText] : [])].map((paragraph, i) => (
      <CustomText key={i} look="body" style={{ textAlign: 'center', lineHeight: 21 }}>
        {paragraph}
      </CustomText>
    ))}
    <KeldButton title={buttonText} active onPress={navigateTo} parentStyle={button} />
    {cancelText ? (
      <KeldButton
        title={cancelText}
        onPress={closeModal}
        parentStyle={[button, { borderColor: theme.colors.primary }]}
      />
    ) : null}
  </DialogLayer>
)
