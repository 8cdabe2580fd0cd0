import type { ReactNode } from 'react'
import { Platform, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import { theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { ErrorText } from './ErrorText'
import { SetricSign } from './SetricSign'

/** What all the form's fields can be told. */
export interface FieldProps {
  label?: string
  /** A red star after the label: it must be filled in. */
  asterisk?: boolean
  valid?: boolean
  /** What is wrong with a value that is not valid. */
  errorText?: string
  testID?: string
  style?: StyleProp<ViewStyle>
}

interface FieldFrameProps extends Omit<FieldProps, 'valid' | 'errorText'> {
  /** The label stands above the line; otherwise it lies on it like a placeholder. */
  raised: boolean
  /** The line is red. */
  wrong?: boolean
  /** The line is dashed: nothing can be typed. */
  fixed?: boolean
  /** There is no line. */
  bare?: boolean
  message?: string | false
  children: ReactNode
}

/** What all the form's fields have in common: a label that rises, a line, and what is wrong. */
export function FieldFrame({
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
}: FieldFrameProps) {
  const { fontScale } = useWindowDimensions()
  return (
    <View style={[styles.field, style]} testID={testID}>
      {/* The label that stands above the value grows with the phone's type, and so does its place. */}
      <View style={{ paddingTop: valueArea.paddingTop * Math.max(fontScale - 1, 0) }}>
        <View
          aria-hidden
          style={[styles.place, !raised && styles.resting, !raised && !bare && styles.onLine]}
        >
          <CustomText
            look={raised ? 'body2' : 'headH6'}
            numberOfLines={raised ? 1 : 2}
            style={[styles.label, !raised && styles.lines]}
          >
            {label}
            {asterisk && <SetricSign />}
          </CustomText>
        </View>
        {children}
      </View>
      {!bare && <View style={[styles.line, fixed && styles.dashed, wrong && styles.red]} />}
      {message ? <ErrorText style={styles.message}>{message}</ErrorText> : null}
    </View>
  )
}

/** The value's place under the label. */
export const valueArea = { paddingTop: 18, paddingBottom: 6, minHeight: 50 } as const

/** The field's own line shows the focus, so a browser need not. */
export const noOutline = Platform.OS === 'web' && ({ outlineStyle: 'solid', outlineWidth: 0 } as const)

/** A field that is pressed leaves the browser's ring of focus some room around its words. */
export const roomyOutline = { outlineOffset: 4 }

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', marginBottom: 16 },
  place: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  /** Clear of whatever stands at the end of the line. */
  resting: {
    minHeight: valueArea.minHeight,
    justifyContent: 'flex-end',
    paddingBottom: 7,
    paddingRight: 28,
  },
  onLine: { bottom: 0 },
  label: { color: theme.colors.lightGray2 },
  lines: { lineHeight: 19 },
  line: { borderBottomWidth: 1, borderColor: theme.colors.lightGray },
  dashed: { borderStyle: 'dashed' },
  red: { borderColor: theme.colors.red },
  message: { marginTop: 4 },
})

/** What a browser's screen reader says of a field besides its name. A phone has no such words. */
export const fieldState = (required?: boolean, wrong?: boolean) => ({
  'aria-required': required,
  'aria-invalid': wrong,
})
