import { AccessibilityInfo, type HostInstance } from 'react-native'

/** Has the phone's screen reader read this, and go on from there. */
export const moveReaderTo = (view: HostInstance) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
