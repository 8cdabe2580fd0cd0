import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { DialogLayer } from '@/ui/dialogs/DialogLayer'

interface PayNowFailureModalProps {
  isVisible: boolean
  closeModal: () => void
  ErrorTitle: string
  ErrorMessage: string
}

/** Says that a payment cannot start. */
export const PayNowFailureModal = ({ ErrorTitle, ErrorMessage, ...layer }: PayNowFailureModalProps) => (
  <DialogLayer {...layer} from="top" label={ErrorTitle} style={{ minHeight: 280, justifyContent: 'center' }}>
    <CustomText look="headH4" role="heading" style={{ textAlign: 'center', color: theme.colors.red }}>
      {ErrorTitle}
    </CustomText>
    <CustomText look="headH6" style={{ textAlign: 'center', lineHeight: 23 }}>
      {ErrorMessage}
    </CustomText>
  </DialogLayer>
)
