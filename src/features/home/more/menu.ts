/*
 * Describes a menu as plain data: cards in order, each a list of entries with a label, an icon and
 * what a press does. All entries but the last ignore the `dispatch` they are handed and navigate
 * by route name; Log Out needs it to run the `signOut` thunk. An entry can also bring a component
 * of its own, as the inbox and the services do, so the list stays free of markup.
 */
import type { ComponentType } from 'react'
import BellRing from 'lucide-react-native/icons/bell-ring'
import CalendarCheck from 'lucide-react-native/icons/calendar-check'
import CirclePlay from 'lucide-react-native/icons/circle-play'
import ConciergeBell from 'lucide-react-native/icons/concierge-bell'
import LayoutDashboard from 'lucide-react-native/icons/layout-dashboard'
import LogOut from 'lucide-react-native/icons/log-out'
import Mail from 'lucide-react-native/icons/mail'
import MessageSquareHeart from 'lucide-react-native/icons/message-square-heart'
import OctagonAlert from 'lucide-react-native/icons/octagon-alert'
import type { Dispatch } from '@/core/store'
import { go } from '@/ui/navigation/go'
import { InboxCount } from './InboxCount'
import { ServicesMark } from './ServicesMark'
import { signOut } from './signOut'

export interface MenuEntry {
  name: string
  Icon: typeof Mail
  /**
   * Gets `dispatch` as an argument because the list is built once at module level, where no hook
   * can supply it. The result is `unknown`, so a handler may return nothing or, like Log Out, a
   * promise.
   */
  onPress: (dispatch: Dispatch) => unknown
  /** What the row holds besides its name. */
  Extra?: ComponentType
}

/** The entries of the menu, card by card. */
export const menu: readonly (readonly MenuEntry[])[] = [
  [
    { name: 'Report An Issue', Icon: OctagonAlert, onPress: () => go('ReportAnIssue') },
    { name: 'Pop-up Notifications', Icon: BellRing, onPress: () => go('EventNotificationsListing') },
    { name: 'My Inbox', Icon: Mail, onPress: () => go('Inbox'), Extra: InboxCount },
  ],
  [
    { name: 'My Services', Icon: ConciergeBell, onPress: () => go('ServiceRequest'), Extra: ServicesMark },
    { name: 'Tutorial Videos', Icon: CirclePlay, onPress: () => go('TutorialVideos') },
    { name: 'My Bookings', Icon: CalendarCheck, onPress: () => go('MyBookings') },
  ],
  [
    {
      name: 'Customize Dashboard',
      Icon: LayoutDashboard,
      // Goes to the route with a parameter, which the other entries do without.
      onPress: () => go('CustomDashboard', { rearrangeView: true }),
    },
    { name: 'App Feedback', Icon: MessageSquareHeart, onPress: () => go('AppFeedback') },
  ],
  [{ name: 'Log Out', Icon: LogOut, onPress: (dispatch) => dispatch(signOut()) }],
]
