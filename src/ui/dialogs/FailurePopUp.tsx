/*
 * Shows an error notice from the top, with a cross, a press beside the box and the back key all
 * running `closeModal`. An empty title gives way to the message as the dialog's label.
 */
import { calm } from '@/core/texts'
import { DialogLayer } from './DialogLayer'
import { Notice } from './Notice'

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
