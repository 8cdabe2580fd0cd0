/*
 * Lays out the four bottom tabs: the overview is a single screen, the others each hold a stack.
 * The community stack changes its screens with the number of communities in the store, also while
 * it is open.
 */
import { Platform } from 'react-native'
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { enableScreens } from 'react-native-screens'
import { useAppState } from '@/core/store'
import { screenLayout, ScreenStack } from './ScreenStack'
import { useScreens } from './screens'
import { TabBar } from './TabBar'
import { useWithoutBills } from './useWithoutBills'

// In a browser the keyboard would wander through the tabs that are not shown.
if (Platform.OS === 'web') enableScreens()

/**
 * Made once, outside the component: a navigator created during rendering would be a new type each
 * time and lose its state.
 */
const Tabs = createBottomTabNavigator()

const FinanceStack = () => <ScreenStack of="Finance" without={useWithoutBills()} />
const MoreStack = () => <ScreenStack of="More" />

/** Whoever lives in one community finds it at once; others choose first. */
function CommunityStack() {
  const { communities = [] } = useAppState((state) => state.sessions.masterData)
  // With one community of id '12', the list and its grid drop out and the first screen left opens
  // with { id: '12' }. With none or several this is undefined, and the list stays.
  const only = communities.length === 1 ? communities[0] : undefined
  return only ? (
    <ScreenStack
      of="Community"
      without={['CommunityList', 'CommunityGrid']}
      params={{ id: only.id_community }}
    />
  ) : (
    <ScreenStack of="Community" without={['CommunityDirGrid']} />
  )
}

export function MainTabRoute() {
  const { Overview } = useScreens()
  return (
    <Tabs.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={screenLayout}
      tabBar={(props) => <TabBar {...props} />}
    >
      <Tabs.Screen name="Overview" component={Overview} />
      <Tabs.Screen name="Community" component={CommunityStack} />
      <Tabs.Screen name="Finance" component={FinanceStack} />
      <Tabs.Screen name="More" component={MoreStack} />
    </Tabs.Navigator>
  )
}
