import { DialogLayer } from './DialogLayer'
import { Notice } from './Notice'

/** The server shouts at times: a message without small letters is shown as a sentence. */
export const calm = (message?: string | null) =>
  message && message === message.toUpperCase()
    ? message.charAt(0) + message.slice(1).toLowerCase()
    : message || ''

interface FailurePopUpProps {
  isVisible: boolean
  closeModal: () => void
  ErrorTitle?: string
  ErrorMessage?: string
}

export const FailurePopUp = ({ isVisible, closeModal, ErrorTitle, ErrorMessage }: FailurePopUpProps) => (
  <DialogLayer isVisible={isVisible} closeModal={closeModal} from="top" label={ErrorTitle || ErrorMessage}>
    <Notice icon="error" title={ErrorTitle} message={calm(ErrorMessage)} onClose={closeModal} />
  </DialogLayer>
)
