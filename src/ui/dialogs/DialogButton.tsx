import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { KeldButton } from '../buttons/KeldButton'

/** A button of a dialog has round ends, and is as wide as the dialog unless its style says otherwise. */
export const DialogButton = ({ parentStyle, ...button }: ComponentProps<typeof KeldButton>) => (
  <KeldButton {...button} parentStyle={[styles.round, parentStyle]} />
)

const styles = StyleSheet.create({ round: { alignSelf: 'stretch', borderRadius: 30 } })
