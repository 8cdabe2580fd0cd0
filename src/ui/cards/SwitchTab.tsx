/*
 * Draws a row of equally wide tabs and reports which one is pressed. It keeps no state: the caller
 * holds the chosen id and must pass the new one back in `selected` for the highlight to move.
 */
import { StyleSheet, View } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'
import { eventCategories, trackEvent } from '../trackEvent'

/**
 * `val` is the caption, the React key, the end of the test id and the tracked name, so it must
 * differ between the tabs of one row.
 */
export interface Tab<Id = unknown> {
  id: Id
  val: string
}

interface SwitchTabProps<Id> {
  value: readonly Tab<Id>[]
  selected: Id
  onChange: (tab: Tab<Id>) => void
  testID?: string
}

/** Tabs in one row, of which one is chosen. */
export const SwitchTab = <Id,>({ value, selected, onChange, testID = '' }: SwitchTabProps<Id>) => (
  <View role="tablist" style={styles.frame}>
    {value.map((tab) => {
      // Compared with `===`, so an id that is an object must be the same object, not an equal
      // copy.
      const isSelected = tab.id === selected
      // Pressing the tab that is already chosen also tracks and calls `onChange`.
      const press = () => {
        trackEvent(eventCategories.serviceTabChangeEvent, tab.val, tab.val)
        onChange(tab)
      }
      return (
        <Touch
          key={tab.val}
          onPress={press}
          testID={`${testID}${tab.val}`}
          accessibilityRole="tab"
          aria-selected={isSelected}
          style={[styles.tab, isSelected && styles.selected]}
        >
          <CustomText look="body" style={[styles.text, isSelected && styles.selectedText]}>
            {tab.val}
          </CustomText>
        </Touch>
      )
    })}
  </View>
)

/**
 * `overflow: 'hidden'` clips the chosen tab's fill to the frame's round corners.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: theme.colors.secondary,
    borderRadius: 12,
    backgroundColor: theme.colors.white,
    overflow: 'hidden',
  },
  tab: { flex: 1, minHeight: 42, paddingHorizontal: 6, alignItems: 'center', justifyContent: 'center' },
  selected: { backgroundColor: theme.colors.secondary },
  text: { textAlign: 'center', ...getAppFont('Medium') },
  selectedText: { color: theme.colors.white },
})
