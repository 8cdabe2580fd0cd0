import type { ComponentProps } from 'react'
import { Layer } from '../layers/Layer'
import { Dialog } from './Dialog'

interface DialogLayerProps extends Omit<ComponentProps<typeof Dialog>, 'onClose'> {
  isVisible: boolean
  /** A press beside the box, and the back key. Without it neither does anything. */
  closeModal?: () => void
}

/** A dialog that its screen shows and hides. */
export function DialogLayer({ isVisible, closeModal = () => undefined, ...rest }: DialogLayerProps) {
  return isVisible ? (
    <Layer onBack={closeModal}>
      <Dialog onClose={closeModal} {...rest} />
    </Layer>
  ) : null
}
