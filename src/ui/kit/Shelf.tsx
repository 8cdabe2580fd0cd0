/*
 * Holds what the shelves share: the titled frame, a wrapping row, a handler that does nothing and
 * a long sample text.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CustomText } from '../CustomText'

/** Pieces of one kind, side by side. */
export const Shelf = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.shelf}>
    <CustomText look="headH5" role="heading">
      {name}
    </CustomText>
    {children}
  </View>
)

/**
 * Wraps onto a new line when the pieces do not fit, with the same gap of 12 between lines as
 * between pieces.
 */
export const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>

export const nothing = () => undefined

export const longText =
  'A text that is much longer than anybody had in mind when they drew this piece for the first time'

const styles = StyleSheet.create({
  shelf: { gap: 12, marginBottom: 28 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
})
