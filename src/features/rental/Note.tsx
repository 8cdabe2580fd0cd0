/*
 * Draws one string centred in a rounded frame with a yellow edge.
 */
import { StyleSheet } from 'react-native'
import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'

/** Says in a frame where a matter stands. */
export const Note = ({ children }: { children: string }) => (
  <CustomText look="body" style={styles.note}>
    {children}
  </CustomText>
)

/**
 * Without the hidden overflow, iOS would paint the text's background past the rounded corners.
 */
const styles = StyleSheet.create({
  note: {
    padding: 16,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: theme.colors.yellow,
    backgroundColor: theme.colors.backgroundColor,
    lineHeight: 21,
    textAlign: 'center',
    overflow: 'hidden',
  },
})
