/*
 * Centres an icon, passed in as a component, within a circle of fixed size.
 */
import { StyleSheet, View } from 'react-native'
import type HousePlus from 'lucide-react-native/icons/house-plus'
import { theme } from '@/core/theme'

/**
 * One icon stands for the type of all; the type-only import adds nothing at run time.
 */
export type Icon = typeof HousePlus

/** A drawing in a soft circle, over a few words. */
export const Sign = ({ of: Drawing }: { of: Icon }) => (
  <View style={styles.sign}>
    <Drawing size={28} color={theme.colors.primary} />
  </View>
)

const styles = StyleSheet.create({
  sign: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.backgroundColor,
  },
})
