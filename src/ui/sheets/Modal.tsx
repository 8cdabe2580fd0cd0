/*
 * Draws `body` in a bottom panel inside a Layer while `showModal` is true, under a header that
 * shows only when `showHeader` is set. One callback, `onBgPress`, answers both the back action and
 * a press on the ground; without it, both do nothing.
 */
import type { ReactNode } from 'react'
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native'
import { theme } from '@/core/theme'
import { Layer } from '../layers/Layer'
import { ModalHeader } from './ModalHeader'
import { SheetFrame } from './Sheet'

interface ModalProps {
  showModal: boolean
  body: ReactNode
  height?: DimensionValue
  showHeader?: boolean
  /**
   * Also labels the panel, even when `showHeader` is off and the text is not drawn.
   */
  title?: string
  asterisk?: boolean
  headerLeftItem?: ReactNode
  headerRightItem?: ReactNode
  /**
   * Goes to the header bar alone: the panel takes `contentViewStyle`, the ground
   * `modalContainerStyle`.
   */
  style?: StyleProp<ViewStyle>
  onBgPress?: () => void
  transparentBackground?: boolean
  modalContainerStyle?: StyleProp<ViewStyle>
  contentViewStyle?: StyleProp<ViewStyle>
  bodyStyle?: StyleProp<ViewStyle>
  /** Drawn above the header. */
  Data?: ReactNode
}

/**
 * Placed before the caller's styles in both arrays, so those still win over it.
 */
const dark = { backgroundColor: theme.colors.transparent }

/** The sheet for a screen that brings its own header items. */
export function Modal({
  showModal,
  body,
  height,
  showHeader,
  title,
  asterisk,
  headerLeftItem,
  headerRightItem,
  style,
  onBgPress = () => undefined,
  transparentBackground,
  modalContainerStyle,
  contentViewStyle,
  bodyStyle,
  Data,
}: ModalProps) {
  // Takes the body out of the tree, so state held inside it starts afresh at the next opening.
  if (!showModal) return null
  const header = showHeader && (
    <ModalHeader {...{ title, asterisk, style }} leftItem={headerLeftItem} rightItem={headerRightItem} />
  )
  return (
    <Layer onBack={onBgPress}>
      <SheetFrame
        onGround={onBgPress}
        height={height}
        bodyStyle={bodyStyle}
        label={title}
        ground={[transparentBackground && dark, modalContainerStyle]}
        style={[transparentBackground && dark, contentViewStyle]}
        header={
          <>
            {Data}
            {header}
          </>
        }
      >
        {body}
      </SheetFrame>
    </Layer>
  )
}
