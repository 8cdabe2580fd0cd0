/*
 * Draws the row of tabs from the navigator's state. A route's name picks its label and icon, its
 * position decides whether it is in focus, and a press navigates by that name.
 */
import { StyleSheet, View } from 'react-native'
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import Building from 'lucide-react-native/icons/building-2'
import LayoutDashboard from 'lucide-react-native/icons/layout-dashboard'
import Menu from 'lucide-react-native/icons/menu'
import Wallet from 'lucide-react-native/icons/wallet'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { Touch } from '@/ui/Touch'

/**
 * The keys must equal the names of the tabs in MainTabRoute. The cast where they are looked up
 * hides a mismatch from the type checker, and a name without an entry would throw there.
 */
const items = {
  Overview: ['Dashboard', LayoutDashboard],
  Community: ['My Community', Building],
  Finance: ['My Finance', Wallet],
  More: ['More', Menu],
} as const

export function TabBar({ state, navigation }: BottomTabBarProps) {
  // The inset goes into the height as well as the padding, so the items keep their 60: with an
  // inset of 34 the bar is 94 high.
  const { bottom } = useSafeAreaInsets()
  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: bottom, height: 60 + bottom }]}>
      {state.routes.map(({ key, name }, i) => {
        const [label, Icon] = items[name as keyof typeof items]
        const isFocused = i === state.index
        return (
          <Touch
            key={key}
            accessibilityRole="tab"
            aria-selected={isFocused}
            style={styles.item}
            onPress={() => navigation.navigate(name)}
          >
            <Icon size={24} color={isFocused ? theme.colors.primary : theme.colors.secondary} />
            <CustomText
              look={isFocused ? 'headH5' : 'headH6'}
              numberOfLines={1}
              style={[styles.label, isFocused && { color: theme.colors.primary }]}
            >
              {label}
            </CustomText>
          </Touch>
        )
      })}
    </View>
  )
}

/**
 * The negative offset casts the shadow upwards, onto the content; Android goes by elevation
 * instead. Four items of at least 21% take 84% of the width, which leaves 16% for the longer
 * names.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: theme.colors.white,
    shadowColor: theme.colors.black,
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.16,
    shadowRadius: 2,
    elevation: 10,
  },
  // On a small phone the longest name takes a little more than its quarter.
  item: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: '21%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
  label: { fontSize: 12 },
})
