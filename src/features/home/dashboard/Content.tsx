/*
 * Lays out the body of the dashboard: the welcome, the wall of widgets and a button to the screen
 * where they are arranged. The stored order and the user's role go into inOrder together with the
 * list of widgets, and what it returns is drawn in that sequence, one WidgetBoundary around each
 * Body, so that an error while drawing stays within its own widget.
 */
import { StyleSheet, View } from 'react-native'
import { useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { go } from '@/ui/navigation/go'
import { Touch } from '@/ui/Touch'
import { inOrder } from './order'
import { edge } from './Section'
import { Wall } from './wall'
import { Welcome } from './Welcome'
import { WidgetBoundary } from './WidgetBoundary'
import { DashboardWidgets } from './widgets'

/** The user's widgets in the user's order. Each loads, and is drawn anew, by itself. */
export function Content() {
  // dashboardOrder has to be an object, or taking order out of it would throw. The order itself is
  // passed on to inOrder unchecked.
  const { order } = useAppState(({ user }) => user.dashboardOrder)
  const id_role = useAppState(({ user }) => user.data.id_role)
  return (
    <View style={styles.content}>
      <Welcome />
      <Wall>
        {inOrder(DashboardWidgets, { order, id_role }).map(({ id, label, Body }) => (
          <WidgetBoundary key={id} title={label}>
            <Body />
          </WidgetBoundary>
        ))}
      </Wall>
      <Touch
        onPress={() => go('CustomDashboard', { rearrangeView: true })}
        testID="Dashboard-TAP CUSTOMIZE"
        style={styles.customize}
      >
        <CustomText look="body2" style={getAppFont('SemiBold')}>
          TAP TO CUSTOMIZE YOUR DASHBOARD
        </CustomText>
      </Touch>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: 26, paddingTop: 22, paddingBottom: 50 },
  customize: {
    alignItems: 'center',
    marginHorizontal: edge,
    paddingVertical: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.colors.black,
    borderRadius: 60,
  },
})
