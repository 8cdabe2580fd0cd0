/*
 * Draws the top of the dashboard over the picture: the trips button and the bell above, the title
 * of the home below, and the filter button where there is something to choose. The titles come
 * from the selection and the store. Opening the filter or the trip sheet is left to the caller
 * through the two props, since both lie outside the header.
 */
import { StyleSheet, View } from 'react-native'
import BellRing from 'lucide-react-native/icons/bell-ring'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { read, record, rows, text } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { useSelection } from '@/ui/hooks/useSelection'
import { go } from '@/ui/navigation/go'
import { Touch } from '@/ui/Touch'

interface HeaderProps {
  openFilter: (section: 'comm' | 'unit') => void
  openTrips: () => void
}

/**
 * The title below asks for homes.length without a check, so it relies on this shape giving a list
 * whatever the store holds.
 */
const Homes = rows(record({ reference_number: text }))

/** Whose home this is, over its picture. */
export function Header({ openFilter, openTrips }: HeaderProps) {
  // The header reaches under the status bar, so its padding is this inset plus 12, but at least
  // 24: an inset of 47 gives 59, none gives 24.
  const { top } = useSafeAreaInsets()
  const selection = useSelection()
  // An empty title must end in null below and not in the empty string itself, because a View takes
  // no bare text.
  const unitTitle = read(text, selection.unitTitle)
  // Exactly one entry puts its reference_number in the title. None or several give "Overview".
  const comUnits = useAppState(({ sessions }) => sessions.comUnits)
  const homes = read(Homes, comUnits)
  return (
    <View style={[styles.header, { paddingTop: Math.max(top + 12, 24) }]}>
      <View style={styles.tools}>
        <KeldButton
          title="Out of Home Mode"
          onPress={openTrips}
          parentStyle={styles.trips}
          parentText={styles.tripsText}
          testID="Dashboard-Out of Home Mode"
        />
        <Touch
          onPress={() => go('EventNotificationsListing')}
          accessibilityLabel="Notifications"
          hitSlop={8}
          style={styles.bell}
        >
          <BellRing size={18} color={theme.colors.secondary} />
        </Touch>
      </View>
      <View>
        <CustomText look="headH1" role="heading" numberOfLines={2} style={styles.title}>
          {homes.length === 1 ? homes[0]!.reference_number : 'Overview'}
        </CustomText>
        {unitTitle ? (
          <CustomText look="headH2" numberOfLines={1} style={styles.title}>
            {unitTitle}
          </CustomText>
        ) : null}
        {selection.hasChoice && (
          <NavFilterButton
            backEn={false}
            inline
            inverted
            noCommunityText
            openFilter={openFilter}
            style={styles.filter}
          />
        )}
      </View>
    </View>
  )
}

const { secondary, white } = theme.colors
/**
 * The header fills the height it is given, and space-between keeps the tools at its top and the
 * titles at its bottom. The bell is 34 wide, and its hitSlop of 8 on either side makes 50 to
 * press.
 */
const styles = StyleSheet.create({
  header: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 20, paddingBottom: 28 },
  tools: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
  trips: {
    minHeight: 34,
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderRadius: 17,
    borderColor: secondary,
  },
  tripsText: { fontSize: 12, color: secondary },
  bell: {
    width: 34,
    height: 34,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: secondary,
    backgroundColor: white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { color: white },
  filter: { paddingTop: 12 },
})
