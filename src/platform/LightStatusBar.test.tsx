/*
 * Nests tabs in a native stack, one tab with a stack of its own, and reads the statusBarStyle that
 * LightStatusBar sets on the native screens. Each step moves to another tab and looks at the
 * styles again.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { createNavigationContainerRef, NavigationContainer, useIsFocused } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { LightStatusBar } from './LightStatusBar'

const Stack = createNativeStackNavigator()
const Tabs = createBottomTabNavigator()

/**
 * A tab stays mounted after the user leaves it, so the focus decides: losing it unmounts the bar,
 * whose cleanup sets 'dark'.
 */
const Dark = () => useIsFocused() && <LightStatusBar />
const Bright = () => null
const DarkStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="Bills" component={Dark} />
  </Stack.Navigator>
)
const MainTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="DarkTab" component={Dark} />
    <Tabs.Screen name="DarkStack" component={DarkStack} />
    <Tabs.Screen name="BrightTab" component={Bright} />
  </Tabs.Navigator>
)

/** What the native screens would answer an iPhone, the outermost first. */
const answers = () =>
  screen.container
    .queryAll(({ props }) => props.statusBarStyle !== undefined)
    .map(({ props }) => props.statusBarStyle)

test('the native screens say that the bar is light, and only while a dark screen shows', async () => {
  const navigation = createNavigationContainerRef<Record<string, undefined>>()
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Main" component={MainTabs} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // DarkTab sits directly in the tabs, so the style goes to their parent's screen, Main.
  expect(answers()).toEqual(['light'])
  await act(async () => navigation.navigate('DarkStack'))
  // Main went back to 'dark' when DarkTab lost the focus; Bills, in its own stack, now says
  // 'light'.
  expect(answers()).toEqual(['dark', 'light'])
  await act(async () => navigation.navigate('BrightTab'))
  expect(answers()).not.toContain('light')
})
