/*
 * Lets the user drag the dashboard's widgets into another order. The rows start from the order in
 * the store, completed by allInOrder, and from then on live in local state. Each drop updates that
 * state and passes the same order to `onDrop` as a string of numbers; saving it is up to the
 * caller.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import ConciergeBell from 'lucide-react-native/icons/concierge-bell'
import FileText from 'lucide-react-native/icons/file-text'
import GraduationCap from 'lucide-react-native/icons/graduation-cap'
import GripVertical from 'lucide-react-native/icons/grip-vertical'
import Grid from 'lucide-react-native/icons/layout-grid'
import MessagesSquare from 'lucide-react-native/icons/messages-square'
import Wallet from 'lucide-react-native/icons/wallet'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated, { useAnimatedRef } from 'react-native-reanimated'
import Sortable from 'react-native-sortables'
import { useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { GuideMark } from '@/ui/guide/GuideMark'
import { go } from '@/ui/navigation/go'
import { DashboardWidgets } from '../dashboard/widgets'
import { allInOrder } from './allInOrder'

/**
 * Keyed by the ids of DashboardWidgets. An id without an entry here gives undefined, and Row then
 * falls back to Grid.
 */
const icons: Record<string, typeof Grid> = {
  ov1: Grid,
  ov2: Wallet,
  ov3: ConciergeBell,
  ov4: CircleAlert,
  ov5: CalendarDays,
  ov6: GraduationCap,
  ov7: MessagesSquare,
  ov8: FileText,
}

/** The widgets as rows that a long press lifts. Every drop tells the order in which they then stand. */
export function WidgetOrder({ onDrop }: { onDrop: (order: string) => void }) {
  const { order } = useAppState(({ user }) => user.dashboardOrder)
  const { id_role } = useAppState(({ user }) => user.data)
  // The initialiser runs once, on mount: a later change of the stored order or the role does not
  // rearrange the rows under the user's finger.
  const [widgets, setWidgets] = useState(() => allInOrder(DashboardWidgets, { order, id_role }))
  // Shared by the scroll view and the grid, so that a row dragged to the edge can scroll the rest
  // into view.
  const list = useAnimatedRef<Animated.ScrollView>()
  return (
    <GestureHandlerRootView style={styles.screen}>
      <Animated.ScrollView ref={list} contentContainerStyle={styles.list}>
        <Sortable.Grid
          data={widgets}
          keyExtractor={({ id }) => id}
          rowGap={8}
          activeItemScale={1.05}
          inactiveItemOpacity={1}
          scrollableRef={list}
          onDragEnd={({ data }) => {
            setWidgets(data)
            // Cuts off "ov" and joins the rest: ov3, ov1, ov2 become '3,1,2', the form that
            // inOrder splits again. All the rows go in, since the dashboard does not show what the
            // order leaves out.
            onDrop(data.map(({ id }) => id.slice(2)).join(','))
          }}
          renderItem={({ item: { id, label }, index }) => (
            <Row icon={icons[id]} label={label} testID={`CustomDasboard-${index}`} />
          )}
        />
      </Animated.ScrollView>
      <GuideMark
        name="customize1"
        title="Customise your Dashboard"
        description="Drag and drop the widgets to easily reorder your dashboard."
        visible
        markSize={200}
        top={100}
        left="50%"
        onButtonPress={() => undefined}
        onMarkPress={() => go('SideMenu')}
      />
    </GestureHandlerRootView>
  )
}

/**
 * The grip is only a picture: no handle is set up for the grid, so the long press may land
 * anywhere on the row.
 */
const Row = ({ icon: Icon = Grid, label, testID }: { icon?: typeof Grid; label: string; testID: string }) => (
  <View testID={testID} style={styles.row}>
    <Icon size={22} color={theme.colors.primary} />
    <CustomText look="headH6" style={styles.label}>
      {label}
    </CustomText>
    <GripVertical size={22} color={theme.colors.lightGray2} />
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { padding: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    // All of them are in sight even on the smallest phone.
    height: 52,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.colors.lightGray2,
    borderRadius: 14,
    backgroundColor: theme.colors.white,
  },
  label: { flex: 1, ...getAppFont('Medium') },
})
