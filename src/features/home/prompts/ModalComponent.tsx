import type { ReactNode } from 'react'
import { ScrollView, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native'
import { Layer } from '@/ui/layers/Layer'
import { SheetFrame } from '@/ui/sheets/Sheet'

interface ModalComponentProps {
  isVisible: boolean
  close: () => void
  body: ReactNode
  /** How far below the top of the screen the sheet comes to rest. */
  screenHeight: number
  style?: StyleProp<ViewStyle>
}

/** A sheet over a screen that stays in sight. */
export function ModalComponent({ isVisible, close, body, screenHeight, style }: ModalComponentProps) {
  const { height } = useWindowDimensions()
  return isVisible ? (
    <Layer onBack={close}>
      <SheetFrame
        onGround={close}
        ground={{ backgroundColor: 'transparent' }}
        height={height - screenHeight}
        style={style}
      >
        <ScrollView showsVerticalScrollIndicator={false}>{body}</ScrollView>
      </SheetFrame>
    </Layer>
  ) : null
}
