/*
 * Lays two `KeldButton`s in a row at equal width and fills one of them, the left unless told
 * otherwise. `PairButton` leaves out `active` and `parentStyle` because the pair sets both itself,
 * after the caller's props.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { KeldButton } from '@/ui/buttons/KeldButton'

export type PairButton = Omit<ComponentProps<typeof KeldButton>, 'active' | 'parentStyle'>

interface ButtonPairProps {
  left: PairButton
  right: PairButton
  /** The other one is outlined. */
  filled?: 'left' | 'right'
}

/** Two buttons that share a row. */
export const ButtonPair = ({ left, right, filled = 'left' }: ButtonPairProps) => (
  <View style={styles.row}>
    <KeldButton {...left} active={filled === 'left'} parentStyle={styles.button} />
    <KeldButton {...right} active={filled === 'right'} parentStyle={styles.button} />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, paddingHorizontal: 8 },
})
