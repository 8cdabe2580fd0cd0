import type { ReactNode } from 'react'
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getAppFont, theme } from '@/core/theme'
import type { Motion } from '@/platform/Appearing.types'
import { CloseButton } from '../buttons/CloseButton'
import { CustomText } from '../CustomText'
import { Layer } from '../layers/Layer'
import { Panel } from '../layers/Panel'
import { Touch } from '../Touch'
import { ModalHeader } from './ModalHeader'

interface SheetProps {
  open: boolean
  /** The cross, the back key, and a press on the dimmed ground. */
  onClose: () => void
  title?: string
  /** Names a sheet without a title to a screen reader. */
  label?: string
  asterisk?: boolean
  /** The word at the right end of the header. Faded, it still takes the press: to say what is missing. */
  action?: {
    title: string
    onPress: () => void
    disabled?: boolean
    faded?: boolean
    color?: string
    testID?: string
  }
  /** Stands to the left of the action. */
  beside?: ReactNode
  height?: DimensionValue
  /** It fills the screen, and its scroll view has `automaticallyAdjustKeyboardInsets`. */
  isTall?: boolean
  /** The ground closes nothing: only the header does. */
  firm?: boolean
  /** Where a press on the ground is to do something other than the cross. */
  onGround?: () => void
  closeID?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

const rise: Motion = { by: 'bottom', duration: 300, curve: [0.33, 1, 0.68, 1] }
const sink: Motion = { by: 'bottom', duration: 200 }

interface FrameProps {
  onGround: () => void
  header?: ReactNode
  height?: DimensionValue
  isTall?: boolean
  style?: StyleProp<ViewStyle>
  bodyStyle?: StyleProp<ViewStyle>
  ground?: StyleProp<ViewStyle>
  label?: string
  children: ReactNode
}

/** A panel with round shoulders that rises from below, over everything else of its screen. */
export function SheetFrame({
  onGround,
  header,
  height,
  isTall,
  style,
  bodyStyle,
  ground,
  label,
  children,
}: FrameProps) {
  const { bottom } = useSafeAreaInsets()
  return (
    <Panel
      entering={rise}
      exiting={sink}
      onGround={onGround}
      label={label}
      groundStyle={ground}
      isTall={isTall}
      placing={styles.foot}
      style={[styles.panel, { paddingBottom: bottom }, style]}
    >
      {header}
      <View style={[styles.body, { height }, bodyStyle]}>{children}</View>
    </Panel>
  )
}

export function Sheet({
  open,
  onClose,
  title,
  label = title,
  asterisk,
  action,
  beside,
  height,
  isTall,
  firm,
  onGround,
  closeID,
  style,
  children,
}: SheetProps) {
  if (!open) return null
  return (
    <Layer onBack={onClose}>
      <SheetFrame
        onGround={firm ? () => undefined : (onGround ?? onClose)}
        height={height}
        isTall={isTall}
        style={style}
        label={label}
        header={
          <ModalHeader
            title={title}
            asterisk={asterisk}
            leftItem={<CloseButton onPress={onClose} testID={closeID} />}
            rightItem={
              action && (
                <View style={styles.actions}>
                  {beside}
                  <HeaderAction {...action} />
                </View>
              )
            }
          />
        }
      >
        {children}
      </SheetFrame>
    </Layer>
  )
}

const HeaderAction = ({
  title,
  onPress,
  disabled,
  faded = disabled,
  color = theme.colors.primary,
  testID,
}: NonNullable<SheetProps['action']>) => (
  <Touch onPress={onPress} disabled={disabled} testID={testID} hitSlop={12} style={faded && styles.faded}>
    <CustomText style={[styles.action, { color }]}>{title}</CustomText>
  </Touch>
)

const styles = StyleSheet.create({
  // However tall the sheet is, some ground stays above it to press.
  foot: { justifyContent: 'flex-end', paddingTop: 70 },
  panel: {
    maxHeight: '100%',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: theme.colors.white,
    overflow: 'hidden',
  },
  body: { flexShrink: 1 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  action: { fontSize: 16, ...getAppFont('SemiBold') },
  faded: { opacity: 0.4 },
})
