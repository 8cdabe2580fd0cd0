import type { ReactNode } from 'react'
import type { DimensionValue } from 'react-native'
import { Modal } from './Modal'

interface SelectOptionPopUpProps {
  showModal: boolean
  height?: DimensionValue
  body: ReactNode
}

/** A panel that slides up with whatever it is given to choose from. */
export const SelectOptionPopUp = (panel: SelectOptionPopUpProps) => <Modal {...panel} />
