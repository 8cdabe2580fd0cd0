import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { theme } from '@/core/theme'
import { Loader } from './Loader'

interface LoaderMaskProps {
  backgroundColor?: string
  color?: string
  children?: ReactNode
}

/** Covers the view it is placed in while a request runs: no touch goes through. */
export const LoaderMask = ({
  backgroundColor = theme.colors.lightShade,
  color = 'white',
  children,
}: LoaderMaskProps) => (
  <View style={[StyleSheet.absoluteFill, styles.mask, { backgroundColor }]}>
    <Loader color={color} height={color === 'white' ? styles.tile : undefined}>
      {children}
    </Loader>
  </View>
)

const styles = StyleSheet.create({
  mask: { zIndex: 9999, elevation: 999, alignItems: 'center', justifyContent: 'center' },
  // A white wheel shows on nothing that is light itself.
  tile: {
    flexGrow: 0,
    flexShrink: 0,
    flexBasis: 'auto',
    padding: 22,
    borderRadius: 20,
    backgroundColor: theme.colors.darkShade,
  },
})
