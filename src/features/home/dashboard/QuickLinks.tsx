/*
 * Builds a row of shortcuts from a list of title, icon and handler, and puts the donation widget
 * under it. The user's role decides whether bills are among them, the selection supplies the
 * community that some of them open, and the window's width sets the size of icons and names.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import ConciergeBell from 'lucide-react-native/icons/concierge-bell'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import GraduationCap from 'lucide-react-native/icons/graduation-cap'
import Images from 'lucide-react-native/icons/images'
import Wallet from 'lucide-react-native/icons/wallet'
import Warehouse from 'lucide-react-native/icons/warehouse'
import { CommunityTab, type CommunityTabId } from '@/core/communityTabs'
import { isTenant } from '@/core/roles'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { CommunityUtilityButton } from '@/ui/cards/CommunityUtilityButton'
import { useSelection } from '@/ui/hooks/useSelection'
import { go } from '@/ui/navigation/go'
import { Donation } from './Donation'

/** The ways that most visits take, in one row, and the call for donations while there is one. */
export function QuickLinks() {
  const { community } = useSelection()
  // Tenants get five links and everyone else six; the cells share the width equally either way.
  const paysBills = useAppState(({ user }) => !isTenant(user.data))
  const isNarrow = useWindowDimensions().width < 360
  // Returns a handler for one tab of the community's details. While no community is selected,
  // pressing it does nothing.
  const goCommunity = (selectedId: CommunityTabId) => () =>
    community && go('CommunityDetails', { community: community.id_community, selectedId })
  // The title is also the React key, so no two links may share one. The const assertions keep each
  // entry a tuple, which gives the map below its exact types.
  const links = [
    ['Services', ConciergeBell, () => go('ServiceRequest')],
    ['Classes & Offerings', GraduationCap, goCommunity(CommunityTab.classes)],
    ['Event Gallery', Images, () => go('EventGallery')],
    ...(paysBills ? [['Pay Bills', Wallet, () => go('Bills')] as const] : []),
    ['Storage Booking', Warehouse, goCommunity(CommunityTab.storage)],
    [' Report an Issue', TriangleAlert, () => go('ReportAnIssue')],
  ] as const
  return (
    <View style={styles.widget}>
      <View style={styles.row}>
        {links.map(([title, Drawing, open]) => (
          <View key={title} style={styles.cell}>
            <CommunityUtilityButton
              title={title}
              icons={<Drawing size={isNarrow ? 20 : 24} color={theme.colors.white} />}
              onPress={open}
              outerWrapper={[styles.circle, isNarrow && styles.smallCircle]}
              innerText={[styles.name, isNarrow && styles.smallName]}
            />
          </View>
        ))}
      </View>
      <Donation />
    </View>
  )
}

/**
 * The small styles come second in their arrays and override only what they name. The radius of 23
 * stays, which still makes a circle of 40.
 */
const styles = StyleSheet.create({
  widget: { gap: 20 },
  row: { flexDirection: 'row', paddingHorizontal: 8 },
  cell: { flex: 1 },
  circle: { width: 46, height: 46, borderRadius: 23, backgroundColor: theme.colors.primary },
  name: { fontSize: 11, lineHeight: 14 },
  smallCircle: { width: 40, height: 40 },
  smallName: { fontSize: 10 },
})
