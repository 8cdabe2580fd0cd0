import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { ErrorText } from './ErrorText'
import { SetricSign } from './SetricSign'

interface FieldFrameProps {
  label?: string
  asterisk?: boolean
  /** The label stands above the line; otherwise it lies on it like a placeholder. */
  raised: boolean
  /** The line is red. */
  wrong?: boolean
  /** The line is dashed: nothing can be typed. */
  fixed?: boolean
  /** There is no line. */
  bare?: boolean
  message?: string | false
  testID?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** What all the form's fields have in common: a label that rises, a line, and what is wrong. */
export const FieldFrame = ({
  label,
  asterisk,
  raised,
  wrong,
  fixed,
  bare,
  message,
  testID,
  style,
  children,
}: FieldFrameProps) => (
  <View style={[styles.field, style]} testID={testID}>
    <View>
      <CustomText
        look={raised ? 'body2' : 'headH6'}
        numberOfLines={1}
        aria-hidden
        style={[styles.label, raised ? styles.raised : styles.resting]}
      >
        {label}
        {asterisk && <SetricSign />}
      </CustomText>
      {children}
    </View>
    {!bare && <View style={[styles.line, fixed && styles.dashed, wrong && styles.red]} />}
    {message ? <ErrorText style={styles.message}>{message}</ErrorText> : null}
  </View>
)

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', marginBottom: 16 },
  label: { position: 'absolute', left: 0, right: 0, color: theme.colors.lightGray2, pointerEvents: 'none' },
  raised: { top: 0 },
  resting: { top: 23 },
  line: { borderBottomWidth: 1, borderColor: theme.colors.lightGray },
  dashed: { borderStyle: 'dashed' },
  red: { borderColor: theme.colors.red },
  message: { marginTop: 4 },
})

/** The value's place under the label. */
export const valueArea = { paddingTop: 18, minHeight: 50 } as const
