import { CustomText } from '@/ui/CustomText'
import { DialogButton } from '@/ui/dialogs/DialogButton'
import { DialogLayer } from '@/ui/dialogs/DialogLayer'

interface PayTypeModalProps {
  isVisible: boolean
  closeModal: () => void
  headerText: string
  /** One or two paragraphs, parted by "</br>". */
  detailText?: string
  extraText?: string
  navigateToCreditCard: () => void
  navigateToOtherMode: () => void
}

/** Card, or another way to pay. */
export const PayTypeModal = ({
  headerText,
  detailText = '',
  extraText,
  navigateToCreditCard,
  navigateToOtherMode,
  ...layer
}: PayTypeModalProps) => (
  <DialogLayer {...layer} label={headerText}>
    <CustomText look="headH5" role="heading" style={{ textAlign: 'center' }}>
      {headerText}
    </CustomText>
    {[...detailText.split('</br>').slice(0, 2), ...(extraText ? [extraText] : [])].map((paragraph, i) => (
      <CustomText key={i} look="body" style={{ alignSelf: 'stretch', textAlign: 'justify', lineHeight: 21 }}>
        {paragraph}
      </CustomText>
    ))}
    <DialogButton title="Credit Card" active onPress={navigateToCreditCard} />
    <DialogButton title="Other Payment Mode" active onPress={navigateToOtherMode} />
  </DialogLayer>
)
