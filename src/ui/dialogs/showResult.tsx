import { calm } from '@/core/texts'
import { openLayer } from '../layers/layers'
import { Dialog } from './Dialog'
import { Notice } from './Notice'

interface Result {
  icon?: 'info' | 'error' | 'warning' | 'success'
  title?: string
  message?: string
}

/** Tells how something ended, also when the screen that began it is gone. Resolves once it was closed. */
export const showResult = ({ icon = 'success', title, message }: Result) =>
  openLayer<void>(
    (close) => (
      <Dialog onClose={close} from={icon === 'error' ? 'top' : 'bottom'} label={title ?? message}>
        <Notice
          icon={icon}
          title={title}
          message={icon === 'error' ? calm(message) : message}
          onClose={close}
        />
      </Dialog>
    ),
    undefined,
  )
