/*
 * Shows a list of items as pages under a bar whose button belongs to the current one. The caller
 * decides how a page and its button look; this component holds the position and tells each page
 * whether it is the one on display. An empty list gives a message in place of the pager.
 */
import { useState, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NoData } from '@/ui/cards/NoData'
import { useParams } from '@/ui/navigation/useParams'
import { Pager } from '@/ui/Pager'
import { TopBar } from '@/ui/TopBar'
import { looks } from '../looks'

interface ViewerProps<Item> {
  items: readonly Item[]
  page: (item: Item, isShown: boolean) => ReactElement
  /** The button in the bar, for the item on display. */
  action: (item: Item) => ReactNode
}

/** Pictures one by one on a dark ground, from the `index` that the screen was opened with. */
export function Viewer<Item>({ items, page, action }: ViewerProps<Item>) {
  const { bottom } = useSafeAreaInsets()
  const { index = 0 } = useParams<{ index: number }>()
  // An index past the end falls back to the first item: 5 in a list of 3 starts at 0.
  const first = index < items.length ? index : 0
  // The start is taken over once. Afterwards the pager alone moves the position, through
  // onIndexChanged.
  const [current, setCurrent] = useState(first)
  // Undefined for an empty list, in which case the bar has no button.
  const shown = items[current]
  return (
    <View style={looks.screen}>
      <TopBar title="">{shown && action(shown)}</TopBar>
      {items.length ? (
        <Pager
          items={items}
          page={(item, i) => page(item, i === current)}
          first={first}
          onIndexChanged={setCurrent}
          dotsAt={bottom + 20}
          style={styles.pages}
        />
      ) : (
        <NoData message="No Images" />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ pages: { flex: 1, backgroundColor: '#171514' } })
