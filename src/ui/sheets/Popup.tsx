import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Layer } from '../layers/Layer'
import { SheetFrame } from './Sheet'
import { swipeDown } from './swipeDown'

interface PopupProps {
  isVisible: boolean
  closeModal: () => void
  header: ReactNode
  body: ReactNode
}

/** A sheet that nearly fills the screen, with a header of its own. */
export const Popup = ({ isVisible, closeModal, header, body }: PopupProps) =>
  isVisible ? (
    <Layer onBack={closeModal}>
      <SheetFrame
        onGround={closeModal}
        header={<View {...swipeDown(closeModal)}>{header}</View>}
        style={{ height: '100%' }}
      >
        {body}
      </SheetFrame>
    </Layer>
  ) : null
