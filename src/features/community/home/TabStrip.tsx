/*
 * Draws the community's tabs as a sideways scrolling row and scrolls the chosen one towards the
 * middle. The booking flags decide which tabs `tabsOf` gives, and the scroll offset is worked out
 * from the chosen tab's place among them, so it is corrected when either changes.
 */
import { useEffect, useRef, type ComponentRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import type { CommunityTabId } from '@/core/communityTabs'
import { getAppFont, theme } from '@/core/theme'
import { CommunityUtilityButton } from '@/ui/cards/CommunityUtilityButton'
import { sideways } from '@/ui/sideways'
import { tabsOf, type BookingFlags } from '../tabs'

interface TabStripProps {
  flags?: BookingFlags
  selected: CommunityTabId
  onPress: (tab: CommunityTabId) => void
}

/**
 * Used for both the style of a tab and the scroll offset, which is right only while the two agree.
 */
const tabWidth = 86

/** The tabs in one row, which keeps the chosen one in its middle. */
export function TabStrip({ flags, selected, onPress }: TabStripProps) {
  const { width } = useSafeAreaFrame()
  const strip = useRef<ComponentRef<typeof ScrollView>>(null)
  const shown = tabsOf(flags).sort((a, b) => a.id - b.id)
  // The middle of the chosen tab minus half the screen, never below 0. With a width of 390, the
  // sixth tab gives 5.5 * 86 - 195 = 278, and the first gives 43 - 195, so 0. A tab that is not
  // shown has index -1 and also ends at 0.
  const x = Math.max((shown.findIndex(({ id }) => id === selected) + 0.5) * tabWidth - width / 2, 0)
  // Glides to a new offset; `onContentSizeChange` below jumps there without animation once the row
  // has been laid out or its size changes.
  useEffect(() => strip.current?.scrollTo({ x }), [x])
  return (
    <ScrollView
      {...sideways}
      ref={strip}
      role="tablist"
      onContentSizeChange={() => strip.current?.scrollTo({ x, animated: false })}
    >
      {shown.map(({ id, title, Icon }) => (
        <View key={id} style={styles.tab}>
          <CommunityUtilityButton
            title={title}
            icons={<Icon size={18} color={theme.colors.white} />}
            selected={id === selected}
            onPress={() => onPress(id)}
            outerWrapper={id === selected && styles.chosen}
            innerText={[styles.name, id === selected && styles.chosenName]}
          />
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  tab: { width: tabWidth, paddingHorizontal: 6, paddingVertical: 10 },
  chosen: { backgroundColor: theme.colors.primary },
  name: { fontSize: 12, lineHeight: 14, marginTop: -4 },
  chosenName: getAppFont('Bold'),
})
