import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from './CustomText'

interface NoteProps {
  /** It stands by itself, and says where a matter stands. */
  framed?: boolean
  bold?: boolean
  children: ReactNode
}

/** What a form has to say between its fields, or in their place. */
export const Note = ({ framed, bold, children }: NoteProps) => (
  <CustomText
    look="body"
    style={[styles.note, framed ? styles.framed : styles.inForm, bold && getAppFont('SemiBold')]}
  >
    {children}
  </CustomText>
)

const styles = StyleSheet.create({
  note: {
    borderRadius: 12,
    overflow: 'hidden',
    lineHeight: 20,
    backgroundColor: theme.colors.backgroundColor,
  },
  inForm: { marginBottom: 16, paddingVertical: 12, paddingHorizontal: 14 },
  framed: { padding: 16, borderWidth: 1, borderColor: theme.colors.yellow, textAlign: 'center' },
})
