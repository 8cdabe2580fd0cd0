import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Bar, barHeight } from './Bar'
import { BackButton } from './buttons/BackButton'
import { CustomText } from './CustomText'

interface TopBarProps {
  title: string
  /** Goes back unless the screen has something better to do; null for a screen without a way back. */
  onBack?: (() => void) | null
  backTestID?: string
  /** What stands at the right end. */
  children?: ReactNode
  /** What else stays in place while the page scrolls. */
  below?: ReactNode
}

/** The bar at the top of every screen that draws no header of its own. */
export function TopBar({ title, onBack, backTestID, children, below }: TopBarProps) {
  const { goBack } = useNavigation()
  const { top } = useSafeAreaInsets()
  return (
    <Bar style={{ paddingTop: top }}>
      <View style={styles.row}>
        <View style={styles.end}>
          {onBack !== null && (
            <BackButton onPress={onBack ?? goBack} testID={backTestID} style={styles.back} />
          )}
        </View>
        <CustomText look="headH5" role="heading" numberOfLines={2} style={styles.title}>
          {title}
        </CustomText>
        <View style={[styles.end, styles.right]}>{children}</View>
      </View>
      {below}
    </Bar>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: barHeight, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  end: { minWidth: 44, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end', gap: 12 },
  back: { padding: 6 },
  title: { flex: 1, textAlign: 'center' },
})
