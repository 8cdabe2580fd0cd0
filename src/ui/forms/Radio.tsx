import { StyleSheet, View } from 'react-native'
import { theme } from '@/core/theme'

interface RadioProps {
  value: boolean
  size?: number
  /** Of the checked one. */
  opacity?: number
  testID?: string
}

/** The picture of a radio button; the row around it takes the press. */
export const Radio = ({ value, size = 22, opacity = 1, testID }: RadioProps) => (
  <View
    testID={testID}
    style={[
      styles.ring,
      { width: size, height: size, borderRadius: size / 2 },
      value && { ...styles.checked, opacity },
    ]}
  >
    {value && <View style={[styles.dot, { width: size / 2, height: size / 2, borderRadius: size / 4 }]} />}
  </View>
)

const styles = StyleSheet.create({
  ring: {
    borderWidth: 2,
    borderColor: theme.colors.lightGray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: { borderColor: theme.colors.primary },
  dot: { backgroundColor: theme.colors.primary },
})
