/*
 * Shows one large amount, or a spinner while it loads, with an optional button beside it, a
 * caption under it and the caller's own content last.
 */
import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import Info from 'lucide-react-native/icons/info'
import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { Touch } from '@/ui/Touch'
import { Aed } from './Aed'

interface HeadlineProps {
  /**
   * Undefined draws a dash, but only once loading is over.
   */
  amount: number | undefined
  /**
   * Also hides the info button, so that no breakdown can be opened for an amount still on its way.
   */
  loading?: boolean
  caption?: string
  /** Opens what the amount is made of. */
  onInfo?: () => void
  children?: ReactNode
}

const { white, yellow } = theme.colors

/** The one amount that a page is about, on its dark head. */
export const Headline = ({ amount, loading, caption, onInfo, children }: HeadlineProps) => (
  <View style={styles.head}>
    <View style={styles.amount} testID="Headline">
      {loading ? (
        <ActivityIndicator size="large" color={yellow} accessibilityLabel="Loading" />
      ) : (
        <Aed amount={amount} size={36} color={white} style={styles.figure} />
      )}
      {onInfo && !loading && (
        <Touch onPress={onInfo} accessibilityLabel="View Breakdown" style={styles.info}>
          <Info size={20} color={yellow} />
        </Touch>
      )}
    </View>
    {caption ? (
      <CustomText look="headH6" style={styles.caption}>
        {caption}
      </CustomText>
    ) : null}
    {children}
  </View>
)

/**
 * The amount row keeps a height of 48, so nothing under it jumps when the spinner gives way to the
 * figure. The info button adds no width to the row, as 44 - 44 = 0.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', paddingHorizontal: 20, paddingTop: 8, paddingBottom: 20 },
  amount: { height: 48, maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  figure: { flexShrink: 1 },
  // It hangs beside the amount, which stays in the middle.
  info: { width: 44, height: 44, marginRight: -44, alignItems: 'center', justifyContent: 'center' },
  caption: { color: yellow },
})
